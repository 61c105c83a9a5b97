// Rewards for watching videos: five bunches of five, one video after another, with a pause after each bunch. The series
// continues where the player left off and starts again after the last bunch.
#pragma once

#include <array>

#include "popups/board.h"

namespace game {

class WatchVideoBoard final : public Board {
public:
    using Board::Board;
    void build() override;
    void poll() override;

private:
    void addColumns();
    void addBar();
    void showBunch();
    void showProgress();
    void reveal();
    void goOn();
    void showPause();

    int BunchNo = 1;
    int RewardAdNo = 1;      // the next video of the bunch
    bool revealed_ = false;  // its reward is shown, but not collected yet
    Sprite* bunch_ = nullptr;
    std::array<Sprite*, 5> covers_{};  // over the rewards that have been paid
    ProgressBar* bar_ = nullptr;
    Sprite* barMarker_ = nullptr;
    Sprite* clockBox_ = nullptr;
    Label* clock_ = nullptr;
    Sprite* videoButton_ = nullptr;
};

}  // namespace game
