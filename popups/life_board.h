// Shows the time until the next life and a heart that fills up meanwhile; sells five lives for diamonds and one for a
// video. It closes by itself when no life is missing any more. While it is open, it gives the player the due lives
// instead of the header.
#pragma once

#include "popups/board.h"

namespace game {

class LifeBoard final : public Board {
public:
    using Board::Board;
    void build() override;
    void poll() override;

private:
    void countDown();
    void showNewLives(int count);
    void buyLives();

    int lives_ = 0;
    bool showsNewLives_ = false;  // for three seconds, in place of the countdown
    ProgressBar* heart_ = nullptr;
    Label* clock_ = nullptr;
    Sprite* videoButton_ = nullptr;
    Sprite* refillButton_ = nullptr;
};

}  // namespace game
