// Holds a stage: go on, or quit, which is asked again because it costs a life. Time stands still while it is up, so it
// is there at once and its buttons act at once.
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
