// The tapped level has nothing left to play; leads on to one that has.
#pragma once

#include "popups/board.h"

namespace game {

class NoMoreJobBoard final : public Board {
public:
    using Board::Board;
    void build() override;
};

}  // namespace game
