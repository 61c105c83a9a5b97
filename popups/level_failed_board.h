// Opens after a lost stage, which costs a life. It shows how far the player got and which rule was broken, and leads to
// another try or to the shop.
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
