// Ends a won stage: shows its coins and diamonds and leads back to the level screen, where they land. What was won is
// saved before it opens. Every fifth won stage in a row brings a free booster, and some stages bring bonus coins.
#pragma once

#include "core/boosters.h"
#include "popups/board.h"

namespace game {

class LevelDoneBoard final : public Board {
public:
    using Board::Board;
    void build() override;
    void poll() override;
    void closed() override { alert_.leaveFor(screens().levels); }

private:
    void addReward();
    void addDoubleCoinOffer();
    void showCoins();
    void showDoubledCoins();
    void payVideo();
    void goOn();

    // These boxes only show what has already been paid. `bonus` is 1, 2 or 3 for 500, 600 or 700 coins; 0 for none.
    void AddMistoryAlert(BoosterKind booster, int bonus);
    void AddBonusCoinAlert(int bonus, float delay);

    Label* coins_ = nullptr;
    bool boosterIsToCome_ = false;        // the coins that the double coin booster added are not shown yet
    Sprite* doubleCoinButton_ = nullptr;  // on every sixth won board
};

}  // namespace game
