/*
 * Shows an animation above the button that takes the player to the next unfinished stage.
 */
#include "popups/no_more_job_board.h"

#include "popups/next_job.h"

namespace game {

void NoMoreJobBoard::build() {
    board_.addSkeleton("alert_invite_no", {251, 151}, 1)->play("animation", true);
    addNextJobButton(alert_, "alert_no_more_job_button", {board_.centre().x, 71});
}

}  // namespace game
