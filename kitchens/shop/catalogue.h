// The goods of a restaurant's kitchenware shop. A purchase raises a saved level, which the restaurant's kitchen reads
// when it is created.
#pragma once

#include <array>
#include <string>
#include <vector>

#include "core/engine_names.h"
#include "engine/geometry.h"

namespace game {

// The coins per serving that the shop's boards show for an ingredient: before and after the first upgrade, before and
// after the second one, and at the top level. A few differ from what the kitchen pays.
struct ShownCoins {
    std::array<std::array<int, 2>, 2> nowAndNext{};
    int top = 0;

    ShownCoins() = default;
    ShownCoins(int first, int second, int third) : nowAndNext{{{first, second}, {second, third}}}, top(third) {}
    ShownCoins(std::array<int, 2> first, std::array<int, 2> second, int atTop)
        : nowAndNext{first, second}, top(atTop) {}
};

struct ShopItem {
    enum Kind { Plates, Cooker, DrinkMachine, SideMachine, Earning };

    Kind kind;
    std::string name;
    std::string level;          // saved key of its level, without the restaurant's name
    std::array<int, 2> prices;  // of the first and the second upgrade
    ShownCoins coins;
    Point place;                         // on the shelves
    Point badge;                         // position of the "recommended" badge on its picture
    std::array<int, 2> recommendedFrom;  // levels of the restaurant from which the two upgrades are recommended
    int lock = 0;                        // index into lockLevels, from 1; 0: never locked
    Point box{};                         // position of the box that is shown while it is locked
    float titleSize = 35;
    float topTitleSize = titleSize;  // on the board for the top level

    bool machine() const { return kind == Cooker || kind == DrinkMachine || kind == SideMachine; }
    int firstLevel() const { return kind == Plates || kind == Cooker ? 2 : 1; }
    int topLevel() const { return firstLevel() + 2; }
};

struct ShopCatalogue {
    int kitchenNo;
    std::vector<int>
        lockLevels;           // levels of the restaurant at which locks 1, 2... open; the last is the side machine's
    int sideMachineFrom = 0;  // level at which the player gets the side machine for free; 0: when its lock opens
    bool pointer;             // at level 3, a hand points at the drink machine until it is upgraded
    std::vector<ShopItem> items;  // in the order of the numbers in their picture names
    // Items that the player can't afford when entering the shop can't be bought during that visit, not even with
    // diamonds.
    bool onlyAffordableAtEntry = false;
};

}  // namespace game
