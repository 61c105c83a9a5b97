// Offers to continue a lost stage for diamonds or a video: with more customers, with more time, or after a broken
// condition. The kitchen reads the answer from the shared state.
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
