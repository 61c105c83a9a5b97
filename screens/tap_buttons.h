// Buttons that react as soon as they are touched. While the animation of one runs, all are disabled.
#pragma once

#include <functional>
#include <vector>

#include "core/engine_names.h"
#include "engine/node.h"

namespace game {

class TapButtons {
public:
    using Act = std::function<void()>;

    void add(Node* button, Act tapped) { buttons_.push_back({button, std::move(tapped)}); }
    bool tap(Point at);  // calls the button at this point; false if there is none
    void press(
        Node* button, Act then = [] {});  // plays the button's animation, then calls `then`

private:
    struct Button {
        Node* node;
        Act tapped;
    };
    std::vector<Button> buttons_;
    const Node* pressed_ = nullptr;
};

}  // namespace game
