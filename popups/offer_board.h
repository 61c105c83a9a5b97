// Offers to save a stage for diamonds or a video: more customers, more time, or another chance after a broken
// condition. The kitchen carries out what was bought, and ends the stage when the offer was declined.
#pragma once

#include "popups/board.h"

namespace game {

class OfferBoard final : public Board {
public:
    using Board::Board;
    void build() override;
    void closed() override;

private:
    void buy();

    Sprite* shortageNote_ = nullptr;
    bool condition1Failed_ = false;
    bool condition2Failed_ = false;
};

}  // namespace game
