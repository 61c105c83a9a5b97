/*
 * Builds a scrolling list of the tasks and pays the diamonds of a completed stage when its button
 * is tapped. showRow() fills a row from taskStage(), both at the start and after a claim. onTask()
 * saves the reward first and animates afterwards.
 */
#include "popups/task_list_board.h"

#include "engine/audio.h"
#include "engine/saved_values.h"
#include "engine/text_format.h"
#include "popups/reward.h"

namespace game {
namespace {

constexpr float rowHeight = 140;
constexpr float listHeight = rowHeight * TaskCount + 51;  // with a margin above and below
constexpr int tasksOfRestaurant = 3;

}  // namespace

void TaskListBoard::build() {
    const Size view{board_.size().width, board_.size().height - 150};
    TaskListView = board_.add(
        std::make_unique<ScrollView>(view, Size{view.width, listHeight}, ScrollView::Direction::vertical), 15);
    TaskListView->position = {0, 50};
    for (int number = 1; number <= TaskCount; ++number) addRow(number);
    SetScrollAtClaimPoint();
}

void TaskListBoard::addRow(int number) {
    // y grows upwards, so task 1 is at the top, 71 below the edge, and the last task ends up at
    // 120.
    const float y = listHeight - 71 - rowHeight * static_cast<float>(number - 1);
    Row& row = rows_.at(number - 1);
    row.base = TaskListView->content()->addSprite("alert_achievement_base.png", {345, y});
    row.base->scale = 0.95f;
    row.icon = row.base->addSprite(taskPicture(number, 1), row.base->centre() - Point{42, 0});
    row.bar = row.base->addProgressBar("alert_achievement_progressBar.png", Fill::fromLeft, {281, 23});
    row.stars = row.base->addSprite("alert_achievement_star1.png", {246, 64}, 2);
    row.reward = row.base->addLabel("", {.size = 30, .colour = {170, 90, 51}}, {528, 100});
    row.claimButton = TaskListView->addButton(row.base, "alert_achievement_button.png", {504, 37},
                                              [this, number] { onTask(number); });
    row.progress = addProgressText(row.base, 0, 0, {.size = 22}, {271, 26}, 5);
    showRow(number);
}

void TaskListBoard::showRow(int number) {
    const Row& row = rows_.at(number - 1);
    const TaskStage stage = taskStage(number);
    row.base->setPicture(stage.finished() ? "alert_achievement_base1.png" : "alert_achievement_base.png");
    row.icon->setPicture(taskPicture(number, stage.claimed + 1));
    row.bar->setPercentage(static_cast<float>(stage.percent()));
    row.stars->setPicture(format("alert_achievement_star%d.png", stage.claimed));
    row.stars->visible = stage.claimed > 0;
    row.reward->text = format("%d", stage.diamonds());
    row.reward->visible = !stage.finished();
    row.claimButton->visible = stage.claimable();
    row.progress.show(stage.reached, stage.size);
}

// Scrolls to the restaurant of the task that was announced last.
void TaskListBoard::SetScrollAtClaimPoint() {
    // Read and cleared in one step, so the list scrolls only once for each announcement.
    const int number = std::exchange(state().ScrollPositionGetNo, 0);
    if (number <= tasksOfRestaurant) return;
    // Integer division rounds down to whole restaurants: task 5 gives 4 / 3 * 3 = 3 rows above.
    const int rowsAbove = (number - 1) / tasksOfRestaurant * tasksOfRestaurant;
    // The percentage refers to the distance the list can scroll, not to its full height.
    const float way = listHeight - TaskListView->size().height;
    TaskListView->scrollToPercent(100 * rowHeight * static_cast<float>(rowsAbove) / way, 1);
    // Keeps the list busy while it scrolls, so onTask() ignores taps during that second.
    TaskListView->run(wait(1));
}

void TaskListBoard::onTask(int number) {
    audio().play("booster.mp3");
    if (TaskListView->busy() || board_.busy()) return;
    // Lasts longer than the 0.5 seconds until showRow() below, so no second claim can start before
    // the row is up to date.
    TaskListView->run(wait(0.6f));

    const Row& row = rows_.at(number - 1);
    saved().transaction([number] {
        // The amount has to be read before markClaimed(), which changes what taskStage() returns.
        diamonds(taskStage(number).diamonds()).give();
        markClaimed(number);
    });
    // Has to come after the transaction, because give() sets it to 1.
    state().Delay_Value = 0;  // the header shows them at once
    flyDiamonds(row.claimButton);
    row.claimButton->visible = row.reward->visible = false;
    row.stars->setPicture(format("alert_achievement_star%d.png", taskStage(number).claimed));
    row.stars->visible = true;
    // The look of a finished task serves for half a second, until showRow() chooses the right
    // picture.
    row.base->setPicture("alert_achievement_base1.png");
    row.base->run(sequence(wait(0.5f), call([this, number] { showRow(number); })));
}

void TaskListBoard::flyDiamonds(const Sprite* from) {
    // The swarm belongs to the alert and not to the scrolling list, so the button's centre is
    // converted to world coordinates.
    Particles* swarm = alert_.addParticles("CoinMoveParticle.plist", from->toWorld(from->centre()), 50);
    swarm->setPicture("diamond_particle.png");
    // The amount 0 doesn't matter; the reward is only made to ask for the place of the diamond
    // counter.
    swarm->run(sequence(moveTo(0.2f, diamonds(0).place()), hide(), playSound("score_coin_star.mp3")));
}

}  // namespace game
