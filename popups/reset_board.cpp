/*
 * Offers a new game and asks a second time before it deletes anything. ask() opens and closes the
 * question, and only ResetAction() resets the progress and leaves for the map.
 */
#include "popups/reset_board.h"

#include "core/fresh_start.h"
#include "engine/text_format.h"
#include "popups/board_parts.h"

namespace game {

void ResetBoard::build() {
    board_.addSkeleton("alert_reset", {250, 159}, 1)->play("animation", true);
    alert_.addButton("alert_reset_button1.png", {144, 70}, [this] { ask(true); });
    alert_.addButton("alert_reset_button2.png", {364, 70}, [this] { alert_.remove(); });

    questionDimmer_ = addDimmer(&alert_, 150, 11);
    question_ = alert_.addSprite("alert_reset2.png", onScreen(512, 386), 11);
    question_->addLabel(format("Your diamonds go back to %d.", diamondsAtStart), brownText(22), {275, 138});
    alert_.addButton(question_, "alert_reset_button1.png", {160, 70}, [this] { ResetAction(); });
    alert_.addButton(question_, "alert_reset_button2.png", {390, 70}, [this] { ask(false); });
    ask(false);
}

void ResetBoard::ask(bool asked) {
    questionDimmer_->visible = asked;
    // Scale 0 shrinks the question to nothing, together with its two buttons.
    question_->scale = asked ? state().minscale : 0;
    // Null lifts the restriction, so the board's own buttons answer again.
    alert_.answerOnly(asked ? question_ : nullptr);
}

void ResetBoard::ResetAction() {
    resetProgress();
    alert_.leaveFor(screens().map.at(1));
}

}  // namespace game
