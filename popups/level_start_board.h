// Opens before every stage. It shows the target and the rules, lets the player choose a booster, and leads to the shop
// or the kitchen.
#pragma once

#include <vector>

#include "core/boosters.h"
#include "popups/board.h"

namespace game {

class LevelStartBoard final : public Board {
public:
    using Board::Board;
    void build() override;
    void tap(Point at) override;

private:
    struct BoosterButton {
        BoosterKind kind;
        Sprite* picture = nullptr;
        Label* stock = nullptr;
        Sprite* tick = nullptr;
        Sprite* note = nullptr;  // stays visible until another booster is tapped
    };
    struct Explained {
        Sprite* icon;
        Sprite* note;
    };

    void addStars();
    void addBooster(BoosterKind kind);
    void SetAllTareget();
    void explain(const std::string& icon, const std::string& words, float x);
    void addUpgradeHint();

    void tapBooster(BoosterKind kind);
    void choose(BoosterKind kind);
    void showChosen();
    void showNote(BoosterKind kind);
    void play();
    void shop();

    std::vector<BoosterButton> boosterButtons_;
    std::vector<Explained> explained_;  // the target, then the conditions
    bool onlyShopIsOpen_ = false;       // all other buttons are disabled until the player has visited the shop once
};

}  // namespace game
