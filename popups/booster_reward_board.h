// The way to the next mystery box: five won stages in a row. The won board brings the box; here the player sees how far
// it is and can go straight on to the next level.
#pragma once

#include "popups/board.h"

namespace game {

class BoosterRewardBoard final : public Board {
public:
    using Board::Board;
    void build() override;
};

}  // namespace game
