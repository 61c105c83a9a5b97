/*
 * Builds the note hidden and with an empty label; its figure, front and text are children of the
 * panel, so that a caller can show them all through the panel alone.
 */
#include "kitchens/note.h"

#include "core/game_state.h"

namespace game {

Note addNote(Node& kitchen, float y, float textSize) {
    Note note;
    note.panel = kitchen.addSprite("alert_note.png", onScreen(512, y));
    note.panel->scale = state().minscale;
    note.panel->globalZ = 3;
    note.panel->visible = false;
    note.panel->addSkeleton("alert_invite_no", {135, 26})->play("animation", true);
    note.panel->addSprite("alert_note_front.png", note.panel->centre());
    const TextStyle style{.size = textSize, .colour = {158, 48, 40}, .width = 300};
    note.text = note.panel->addLabel("", style, {442, 165});
    return note;
}

}  // namespace game
