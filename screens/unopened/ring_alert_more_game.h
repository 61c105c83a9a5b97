// The maker's other games, up to sixteen, each a box that leads to the store. They are fetched once; later it opens at
// once. Nothing in the game opens it.
#pragma once

#include "screens/unopened/web_pop_up.h"

namespace game {

class RingAlert_MoreGame final : public WebPopUp {
public:
    RingAlert_MoreGame();

private:
    void request();
    void fetchIcon(std::size_t number);  // and those after it, one by one
    void open();
    void addBoxes(Sprite* board);
    void showIcon(std::size_t number);

    std::vector<WebEntry> games_;
    std::vector<Sprite*> icons_;  // of the boxes
    Node* connecting_ = nullptr;  // covers the screen until there is something to show
};

}  // namespace game
