// The menu button under the header. A tap shows or hides its items.
#pragma once

#include <functional>
#include <string>
#include <vector>

#include "core/game_state.h"
#include "engine/node.h"
#include "screens/tap_buttons.h"

namespace game {

class HeaderMenu final : public Node {
public:
    explicit HeaderMenu(const std::function<void(AlertKind)>& open);
    bool press(Point at) { return buttons_.press(at); }  // false if there is no button at this point
    void release(Point at) { buttons_.release(at); }

private:
    Sprite* addButton(const std::string& file, Point at);
    void addItem(const std::string& file, float y, TapButtons::Act act);
    void toggle();

    TapButtons buttons_;
    std::vector<Sprite*> items_;
};

}  // namespace game
