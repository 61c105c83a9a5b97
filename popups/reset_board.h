// Opens when the player has all keys. It offers a new game, and asks again before it deletes all progress.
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
