/*
 * Builds the hidden panel with the cook's looping animation and an empty label. The caller gets
 * both, fills in the text and makes the panel visible.
 */
#include "popups/cook_note.h"

#include "core/game_state.h"

namespace game {

CookNote addCookNote(Node* on, Point at, float textSize, CookMood mood) {
    Sprite* panel = on->addSprite("alert_note.png", onScreen(at));
    panel->scale = state().minscale;
    panel->visible = false;
    const char* cook = mood == CookMood::Sad ? "alert_note_sad" : "alert_invite_no";
    panel->addSkeleton(cook, {135, 26})->play("animation", true);
    panel->addSprite("alert_note_front.png", panel->centre());
    const TextStyle style{.size = textSize, .colour = {158, 48, 40}, .width = 300};
    return {panel, panel->addLabel("", style, {442, 165})};
}

}  // namespace game
