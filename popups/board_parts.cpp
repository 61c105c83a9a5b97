/*
 * Holds the text styles, animations and small parts that the boards would otherwise repeat. The
 * animation functions return an action for the caller to run, while the others change or add nodes
 * directly. Scales are relative to the full size passed in or to state().minscale, so the
 * movements look alike on every screen.
 */
#include "popups/board_parts.h"

#include <algorithm>

#include "core/game_state.h"
#include "engine/audio.h"
#include "engine/text_format.h"
#include "popups/all_alert.h"

namespace game {

TextStyle brownText(float size) { return {.size = size, .colour = {145, 77, 44}}; }
TextStyle purpleText(float size) { return {.size = size, .colour = {116, 48, 204}}; }

Sprite* addDimmer(Node* on, int opacity, int zOrder) {
    Sprite* dimmer = on->addSprite("black_screen.png", onScreen(512, 384), zOrder);
    dimmer->scale = screenScale();
    dimmer->opacity = opacity;
    return dimmer;
}

// Stretches upwards, then sideways, then returns to `full`. A button with scale 1 goes through
// 0.85 x 1.15 and 1.15 x 0.85 within 0.3 seconds.
Action squash(Scale full) {
    return sequence(scaleTo(0.1f, 0.85f * full.x, 1.15f * full.y), scaleTo(0.1f, 1.15f * full.x, 0.85f * full.y),
                    scaleTo(0.1f, full));
}

Action bounceOpen() {
    const float full = state().minscale;
    return sequence(scaleTo(0.2f, 1.1f * full), scaleTo(0.2f, 0.9f * full), scaleTo(0.2f, full));
}

Action bounceShut() { return sequence(scaleTo(0.2f, 1.1f * state().minscale), scaleTo(0.2f, 0)); }

void fadeInLate(Sprite* glow) {
    glow->opacity = 0;
    glow->run(sequence(wait(0.6f), fadeTo(0.5f, 255)));
}

void burstLate(Particles* burst) {
    // Stopped at once, so that the burst starts after 1.1 seconds, just when fadeInLate() has
    // finished: 0.6 seconds of waiting and 0.5 of fading.
    burst->stop();
    burst->run(sequence(wait(1.1f), call([burst] { burst->restart(); })));
}

void celebrate(Node* on, Point at) {
    on->addParticles("Level1_Particle.plist", at);
    audio().play("particle.mp3");
}

void switchButton(Sprite* button, bool on, const std::string& onPicture, const std::string& offPicture) {
    // The tag holds the current state. Nothing happens if it already fits, so repeated calls don't
    // set the picture again.
    if (on == (button->tag != AllAlert::disabledTag)) return;
    button->tag = on ? Node::noTag : AllAlert::disabledTag;
    button->setPicture(on ? onPicture : offPicture);
}

void addLevelTitle(Node* board, float y) {
    const TextStyle style{.size = 50, .outline = 2, .outlineColour = {191, 36, 69}, .bold = true};
    const int level = state().Getno;
    board->addLabel(format("Level %d - ", level), style, {250, y});
    // From level 10 on, the first label is a digit longer, so the second one moves 18 pixels to
    // the right.
    board->addLabel(format("%d", state().SubLevelNumber), style, {level < 10 ? 370.0f : 388.0f, y});
}

Sprite* addNote(Node* on, const std::string& words, float textSize, Point at, int zOrder) {
    Sprite* note = on->addSprite("alert_start_note_board.png", at, zOrder);
    note->scale = 0;
    TextStyle style = purpleText(textSize);
    style.width = 200;
    note->addLabel(words, style, {104, 70});
    return note;
}

void popUp(Sprite* note) {
    // A note that is still moving or waiting isn't started again.
    if (!note->busy()) note->run(sequence(scaleTo(0.2f, 1), wait(2), scaleTo(0.1f, 0)));
}

// Stages above 3 share the picture of stage 3.
std::string taskPicture(int task, int stage) { return format("alert_achievement%d_%d.png", task, std::min(stage, 3)); }

void ProgressText::show(int numberReached, int numberOfGoal) const {
    reached->text = format("%d", numberReached);
    goal->text = format("%d", numberOfGoal);
    // The distance between two centres: half of both widths plus a gap of 1 pixel. A slash 10 wide
    // and a number 40 wide give 26.
    const auto distance = [this](const Label* number) {
        return Point{(slash->size().width + number->size().width) / 2 + 1, 0};
    };
    reached->position = slash->position - distance(reached);
    goal->position = slash->position + distance(goal);
}

ProgressText addProgressText(Node* on, int reached, int goal, const TextStyle& style, Point slashAt, int zOrder) {
    const ProgressText progress{on->addLabel("", style, {}, zOrder), on->addLabel("/", style, slashAt, zOrder),
                                on->addLabel("", style, {}, zOrder)};
    progress.show(reached, goal);
    return progress;
}

}  // namespace game
