// Ends a lost stage: how far the player got, which condition broke, and the way to try again or to the shop. It costs a
// life.
#pragma once

#include "popups/board.h"

namespace game {

class LevelFailedBoard final : public Board {
public:
    using Board::Board;
    void build() override;
    void closed() override { alert_.leaveFor(screens().levels); }

private:
    void SetFailTareget();
    void addMark(Point icon, bool broken);
    void retry();
    void shop();
};

}  // namespace game
