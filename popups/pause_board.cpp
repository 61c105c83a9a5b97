/*
 * Builds the pause board with a hidden question and handles its taps by testing the sprites
 * directly. The quit button only shows the question; its confirm button leads to quit(), which
 * saves the loss and leaves for the level screen. goOn() resumes the stage instead.
 */
#include "popups/pause_board.h"

#include "core/machine_sounds.h"
#include "core/progress.h"
#include "core/stage_rules.h"
#include "engine/audio.h"
#include "engine/director.h"
#include "popups/board_parts.h"

namespace game {

void PauseBoard::build() {
    addLevelTitle(&board_, 506);
    // Stages with the Dustbin condition forbid throwing food away, so they don't get this hint.
    if (!currentStageRule().place(LevelCondition::Dustbin)) {
        board_.addLabel("Unwanted food? Tap its plate twice.", {.size = 22, .colour = {181, 113, 63}}, {250, 152});
    }
    quitButton_ = board_.addSprite("alert_pause_button1.png", {141, 71});
    resumeButton_ = board_.addSprite("alert_pause_button2.png", {360, 71});

    questionDimmer_ = addDimmer(&alert_, 150, 11);
    question_ = alert_.addSprite("alert_life_lost.png", onScreen(512, 386), 11);
    question_->scale = state().minscale;
    backButton_ = question_->addSprite("alert_close.png", {446, 359});
    confirmButton_ = question_->addSprite("alert_life_lost_button.png", {question_->centre().x, 71});
    askToQuit(false);
}

void PauseBoard::tap(Point at) {
    const auto taps = [at](const Sprite* button) {
        if (!button->hit(at)) return false;
        audio().play("button.mp3");
        return true;
    };
    // While the question is visible, the buttons of the board below it are not tested.
    if (question_->visible) {
        if (taps(confirmButton_)) return quit();
        if (taps(backButton_)) askToQuit(false);
    } else {
        if (taps(quitButton_)) return askToQuit(true);
        if (taps(resumeButton_)) goOn();
    }
}

void PauseBoard::askToQuit(bool asked) { questionDimmer_->visible = question_->visible = asked; }

void PauseBoard::goOn() {
    director().resume();
    ResumeSound();
    alert_.remove();
}

void PauseBoard::quit() {
    saveLostStage();
    state().isKeyAnimation = false;
    // Drops the alert's scheduled calls before the clock runs again, so that none fires on the way
    // out.
    alert_.unscheduleAll();
    director().resume();
    alert_.leaveFor(screens().levels);
}

}  // namespace game
