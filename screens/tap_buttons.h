// Buttons that answer as soon as they are touched. While one of them gives way under a tap, no other answers.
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
    bool tap(Point at);  // the first one that is hit answers; false when none is
    void press(
        Node* button, Act then = [] {});  // it gives way, then acts

private:
    struct Button {
        Node* node;
        Act tapped;
    };
    std::vector<Button> buttons_;
    const Node* pressed_ = nullptr;
};

}  // namespace game
