// Opens before every stage. It shows the target and the rules, lets the player choose a booster, and leads to the shop
// or the kitchen.
#pragma once

#include <array>
#include <vector>

#include "popups/board.h"

namespace game {

class LevelStartBoard final : public Board {
public:
    using Board::Board;
    void build() override;
    void tap(Point at) override;

private:
    struct Booster {
        Sprite* picture;
        Label* stock;
        Sprite* tick;
        Sprite* note;  // stays visible until another booster is tapped
    };
    struct Explained {
        Sprite* icon;
        Sprite* note;
    };

    void addStars();
    void addBooster(int number);
    void SetAllTareget();
    void explain(const std::string& icon, const std::string& words, float x);
    void addUpgradeHint();

    void tapBooster(int number);
    void choose(int booster);
    void showChosen();
    void showNote(int booster);
    void play();
    void shop();

    std::array<Booster, 3> boosters_{};
    std::vector<Explained> explained_;  // the target, then the conditions
    bool onlyShopIsOpen_ = false;       // all other buttons are disabled until the player has visited the shop once
};

}  // namespace game
