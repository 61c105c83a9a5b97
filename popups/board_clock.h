// Minutes and seconds on a board that run down to nothing.
#pragma once

#include <functional>

#include "core/countdown.h"
#include "engine/pictures.h"

namespace game {

class BoardClock final : public Node {
public:
    BoardClock(Point minutes, Point seconds);
    void start(TimeLeft left, std::function<void()> over);

private:
    void show();
    void tick();

    TimeLeft left_;
    std::function<void()> over_;
    Label* minutes_;
    Label* seconds_;
};

}  // namespace game
