#include "popups/no_more_job_board.h"

#include "core/progress.h"
#include "engine/saved_values.h"

namespace game {

namespace {

bool restaurantFinished() {
    for (int level = 1; level <= lastLevel; ++level)
        if (saved().getInt(format("LevelStarValue%d_%d_%d", state().WorldNo, state().MainLevelNumber, level)) < 3)
            return false;
    return true;
}

}  // namespace

void NoMoreJobBoard::build() {
    board_.addSkeleton("alert_invite_no", {251, 151}, 1)->play("animation", true);
    Sprite* next = alert_.addButton("alert_no_more_job_button.png", {board_.centre().x, 71}, [this] {
        state().isFindNewJob = true;
        state().isAlertOpen1 = false;
        alert_.remove();
    });
    if (restaurantFinished()) {
        next->setPicture("alert_no_more_job_button_1.png");
        next->tag = AllAlert::usedTag;
    }
}

}  // namespace game
