// Shows how many stages in a row the player has won. Five of them earn a mystery box, which the won board hands out.
#pragma once

#include "popups/board.h"

namespace game {

class BoosterRewardBoard final : public Board {
public:
    using Board::Board;
    void build() override;
};

}  // namespace game
