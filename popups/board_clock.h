// Minutes and seconds that are left, on a board or in the header.
#pragma once

#include "core/countdown.h"
#include "engine/pictures.h"

namespace game {

class BoardClock final : public Node {
public:
    BoardClock(const TextStyle& style, Point minutes, Point seconds);
    void show(const TimeLeft& left);

private:
    Label* minutes_;
    Label* seconds_;
};

}  // namespace game
