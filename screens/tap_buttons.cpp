#include "screens/tap_buttons.h"

#include <algorithm>

#include "engine/audio.h"
#include "popups/board_parts.h"

namespace game {

bool TapButtons::tap(Point at) {
    const auto hit =
        std::ranges::find_if(buttons_, [at](const Button& b) { return b.node->visible && b.node->hit(at); });
    if (hit == buttons_.end()) return false;
    if (pressed_ && pressed_->busy()) return true;
    audio().play("button.mp3");
    hit->tapped();
    return true;
}

void TapButtons::press(Node* button, Act then) {
    pressed_ = button;
    button->run(sequence(squash(button->scale), call(std::move(then))));
}

}  // namespace game
