// Minutes and seconds on a board.
#pragma once

#include "core/countdown.h"
#include "engine/pictures.h"

namespace game {

class BoardClock final : public Node {
public:
    BoardClock(Point minutes, Point seconds);
    void show(const TimeLeft& left);

private:
    Label* minutes_;
    Label* seconds_;
};

}  // namespace game
