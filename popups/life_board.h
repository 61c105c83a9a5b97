// How long until the next life, with a heart that fills up meanwhile; sells five lives for diamonds and one for a
// video. The header leaves the clock to this board while it is up.
#pragma once

#include "popups/board.h"
#include "popups/board_clock.h"

namespace game {

class LifeBoard final : public Board {
public:
    using Board::Board;
    void build() override;
    void poll() override;

private:
    void countDown();
    void lifeIsDue();
    void buyLives();

    bool heartIsFull_ = false;  // for a moment, so that it is seen
    ProgressBar* heart_ = nullptr;
    BoardClock* clock_ = nullptr;
    Sprite* videoButton_ = nullptr;
    Sprite* refillButton_ = nullptr;
};

}  // namespace game
