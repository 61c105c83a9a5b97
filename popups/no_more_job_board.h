// Opens if all stages of the tapped level are won, and leads to a level with an unfinished stage.
#pragma once

#include "popups/board.h"

namespace game {

class NoMoreJobBoard final : public Board {
public:
    using Board::Board;
    void build() override;
};

}  // namespace game
