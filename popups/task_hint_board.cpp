/*
 * Presents a completed task and leaves its number in ScrollPositionGetNo for the task list.
 */
#include "popups/task_hint_board.h"

#include "core/tasks.h"
#include "engine/text_format.h"
#include "popups/board_parts.h"

namespace game {
void TaskHintBoard::build() {
    const int number = completedTask();
    // The completed stage follows the claimed ones: 1 claimed gives 2. Without a completed task,
    // the board shows task 1 with star 3.
    const int stage = number > 0 ? taskStage(number).claimed + 1 : 3;
    if (number > 0) {
        markAnnounced(number);
        state().ScrollPositionGetNo = number;
    }
    Sprite* icon = board_.addSprite(number > 0 ? taskPicture(number, stage) : taskPicture(1, 1), {285, 224});
    icon->addProgressBar("alert_achievement_progressBar.png", Fill::fromLeft, {273, 24})->setPercentage(100);
    board_.addSprite(format("alert_achievement_star%d.png", stage), {281, 224});
    alert_.addButton("alert_achievement_hint_button.png", {board_.centre().x, 70}, [this] { alert_.close(); });
}

}  // namespace game
