/*
 * Saves the loss, then shows the target reached and a mark under each condition of the stage, and
 * pauses the director once the board has had time to open. The two buttons try the stage again or
 * open the shop; where that is not possible, the player ends up on the level screen.
 */
#include "popups/level_failed_board.h"

#include <array>

#include "core/admob_helper.h"
#include "core/economy.h"
#include "core/progress.h"
#include "engine/director.h"
#include "popups/board_parts.h"
#include "popups/stage_icons.h"

namespace game {

void LevelFailedBoard::build() {
    saveLostStage();
    addLevelTitle(&board_, 570);
    board_.addSkeleton("alert_sad", {260, 150})->play("animation", true);
    SetFailTareget();
    alert_.addButton("alert_failed_button2.png", {140, 71}, [this] { shop(); });
    alert_.addButton("alert_failed_button1.png", {359, 71}, [this] { retry(); });
    // The kitchen pauses after the board has opened.
    alert_.run(sequence(wait(0.5f), playSound("level_failed.mp3"), wait(0.1f), call([] { director().pause(); })));
}

void LevelFailedBoard::SetFailTareget() {
    struct Layout {  // by the number of listed conditions
        float y;
        float target;
        float slash;
        std::array<float, 2> conditions;
    };
    // The number of conditions is the index, so at() throws for more than two. With two, the
    // result stands at x 92, its slash at 210 and the icons at 330 and 405.
    constexpr std::array<Layout, 3> layouts = {
        {{190, 170, 288, {}}, {198, 122, 240, {353}}, {198, 92, 210, {330, 405}}}};

    const std::vector<LevelCondition>& conditions = currentStageRule().conditions;
    const Layout& layout = layouts.at(conditions.size());
    addResult(&board_, {layout.target, layout.y}, {layout.slash, layout.y});

    // The flags go by position: the first listed condition belongs to isCondition1Fail, the second
    // to isCondition2Fail.
    const std::array broken = {state().isCondition1Fail, state().isCondition2Fail};
    for (std::size_t i = 0; i < conditions.size(); ++i) {
        const Point at = {layout.conditions.at(i), layout.y};
        board_.addSprite(conditionIcon(conditions[i]).failed, at, 2);
        addMark(at, broken.at(i));
    }
}

void LevelFailedBoard::addMark(Point icon, bool broken) {
    Sprite* mark =
        board_.addSprite(broken ? "alert_failed_sign2.png" : "alert_failed_sign1.png", icon - Point{3, 43}, 2);
    // Only the mark of a broken condition pulses, which draws the eye to the reason for the loss.
    if (broken) mark->run(forever(sequence(scaleTo(0.3f, 0.9f), scaleTo(0.3f, 1))));
}

void LevelFailedBoard::retry() {
    if (!mayPlay()) {
        state().isOpenLifeAlert = true;  // the header of the level screen offers lives
        alert_.leaveFor(screens().levels);
        return;
    }
    state().isOneTime = false;
    AdmobHelper::loadAdmob();
    if (!openKitchen()) alert_.close();
}

void LevelFailedBoard::shop() {
    if (!openShop()) alert_.close();
}

}  // namespace game
