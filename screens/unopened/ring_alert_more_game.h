// Lists up to sixteen other games of the publisher, with links to the store. The list is downloaded only once. Nothing
// in the game opens this pop-up.
#pragma once

#include "screens/unopened/web_pop_up.h"

namespace game {

class RingAlert_MoreGame final : public WebPopUp {
public:
    RingAlert_MoreGame();

private:
    void request();
    void fetchIcon(std::size_t number);  // then fetches the following icons, one after another
    void open();
    void addBoxes(Sprite* board);
    void showIcon(std::size_t number);

    std::vector<WebEntry> games_;
    std::vector<Sprite*> icons_;  // one for each game
    Node* connecting_ = nullptr;  // covers the screen while the list is being downloaded
};

}  // namespace game
