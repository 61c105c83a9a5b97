// Every star is won: offers to begin the whole game again, and asks once more before all progress goes.
#pragma once

#include "popups/board.h"

namespace game {

class ResetBoard final : public Board {
public:
    using Board::Board;
    void build() override;

private:
    void ask(bool asked);
    void ResetAction();

    Sprite* questionDimmer_ = nullptr;
    Sprite* question_ = nullptr;
};

}  // namespace game
