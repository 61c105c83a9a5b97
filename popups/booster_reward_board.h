// Shows how many of the five stages in a row the player has won that earn a mystery box. The won board hands out the
// box.
#pragma once

#include "popups/board.h"

namespace game {

class BoosterRewardBoard final : public Board {
public:
    using Board::Board;
    void build() override;
};

}  // namespace game
