// Buttons with a sound and an animation. While the animation of one runs, all are disabled.
#pragma once

#include "core/engine_names.h"
#include "engine/menu.h"

namespace game {

class TapButtons {
public:
    using Act = std::function<void()>;

    void add(Node* button, Act tapped);
    bool press(Point at) { return buttons_.press(at); }  // false if there is no button at this point
    void release(Point at) { buttons_.release(at); }
    void animate(
        Node* button, Act then = [] {});

private:
    engine::Buttons buttons_;
    const Node* animated_ = nullptr;
};

}  // namespace game
