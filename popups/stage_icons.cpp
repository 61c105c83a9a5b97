/*
 * Finds the pictures and texts for the stage's target and for a condition, and draws the player's
 * result on a board. If nothing matches, a lookup returns a StageIcon with empty strings, and
 * addResult() relies on that.
 */
#include "popups/stage_icons.h"

#include "core/game_state.h"
#include "engine/text_format.h"
#include "popups/board_parts.h"

namespace game {

StageIcon targetIcon() {
    const int world = state().WorldNo;
    const int target = currentLevelTarget();
    switch (currentStageRule().target) {
        // Coins look different in each world, so the file names contain its number: world 3 gives
        // "start_icon2_3.png".
        case TargetKind::Coins:
            return {format("start_icon2_%d.png", world), format("alert_start_icon2_%d.png", world),
                    format("alert_failed_coin_%d.png", world), format("Earn %d coins to complete this level.", target)};
        case TargetKind::Items:
            return {"start_icon3.png", "alert_start_icon3.png", "alert_failed_plate.png",
                    format("Serve %d dishes to complete this level.", target)};
        case TargetKind::Likes:
            return {"start_icon4.png", "alert_start_icon4.png", "alert_failed_like.png",
                    format("Collect %d Likes to complete this level.", target)};
        case TargetKind::None: break;
    }
    return {};
}

StageIcon conditionIcon(LevelCondition condition) {
    // Without a default, compilers can warn when a new condition has no case here.
    switch (condition) {
        case LevelCondition::Timer:
            return {"start_icon1.png", "alert_start_icon1.png", "alert_failed_clock.png", "Maximun Time of this level.",
                    "Beat the clock"};
        case LevelCondition::Dustbin:
            return {"start_icon5.png", "alert_start_icon5.png", "alert_failed_dustbin.png", "Don't throw away food.",
                    "Don't throw food away"};
        case LevelCondition::Burn:
            return {"start_icon6.png", "alert_start_icon6.png", "alert_failed_burn.png", "Don't burn out food.",
                    "Don't burn food"};
        case LevelCondition::Angry:
            return {"start_icon7.png", "alert_start_icon7.png", "alert_failed_angry.png",
                    "Don’t angry any customers and let nobody leaves.", "Keep everyone happy"};
    }
    return {};
}

void addResult(Node* board, Point icon, Point slash) {
    // A stage without a target has no picture, and an empty name must not reach addSprite().
    if (const std::string picture = targetIcon().failed; !picture.empty()) board->addSprite(picture, icon, 2);
    const int reached = state().DoneTargetValue;
    const int goal = currentLevelTarget();
    // Goals of four digits get a smaller text: 999 uses 30, 1000 uses 27.
    const ProgressText progress = addProgressText(board, reached, goal, brownText(goal > 999 ? 27 : 30), slash, 2);
    // Only a missed target turns red: 20 of 24 does, 24 of 24 keeps its colour.
    if (reached < goal) progress.reached->style.colour = {255, 0, 0, 255};
}

}  // namespace game
