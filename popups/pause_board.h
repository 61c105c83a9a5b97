// Pauses a stage. Quitting costs a life and has to be confirmed. Because the game's clock stands still, the board and
// its buttons have no animations.
#pragma once

#include "popups/board.h"

namespace game {

class PauseBoard final : public Board {
public:
    using Board::Board;
    void build() override;
    void tap(Point at) override;

private:
    void askToQuit(bool asked);
    void goOn();
    void quit();

    Sprite* quitButton_ = nullptr;
    Sprite* resumeButton_ = nullptr;
    Sprite* questionDimmer_ = nullptr;
    Sprite* question_ = nullptr;
    Sprite* confirmButton_ = nullptr;
    Sprite* backButton_ = nullptr;
};

}  // namespace game
