/*
 * Wraps a button's action so that a tap is dropped, without a sound, while the node last given to
 * animate is still busy.
 */
#include "screens/tap_buttons.h"

#include "engine/audio.h"
#include "popups/board_parts.h"

namespace game {

void TapButtons::add(Node* button, Act tapped) {
    buttons_.add(button, [this, tapped = std::move(tapped)] {
        if (animated_ && animated_->busy()) return;
        audio().play("button.mp3");
        tapped();
    });
}

void TapButtons::animate(Node* button, Act then) {
    animated_ = button;
    button->run(sequence(squash(button->scale), call(std::move(then))));
}

}  // namespace game
