// What a kitchenware shop sells: one record for each restaurant. What is bought raises a saved level, which the
// restaurant's kitchen reads when it is built.
#pragma once

#include <array>
#include <string>
#include <vector>

#include "core/engine_names.h"
#include "engine/geometry.h"

namespace game {

// The coins for one serving, as the boards tell them: now and after the upgrade, at the first and at the second level,
// and at the top. They usually are the kitchen's own, each step following from the one before.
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
    std::string level;          // its saved value, without the restaurant's name
    std::array<int, 2> prices;  // of the two levels above the first, which is 2 of plates and cookers
    ShownCoins coins;
    Point place;                         // on the shelves
    Point badge;                         // on its picture
    std::array<int, 2> recommendedFrom;  // the open level from which its first and its second upgrade are recommended
    int lock = 0;                        // 0: always open
    Point box{};                         // stands in its place while it is locked
    float titleSize = 35;
    float topTitleSize = titleSize;  // on the board that tells of its top level

    bool machine() const { return kind == Cooker || kind == DrinkMachine || kind == SideMachine; }
    int firstLevel() const { return kind == Plates || kind == Cooker ? 2 : 1; }
    int topLevel() const { return firstLevel() + 2; }
};

struct ShopCatalogue {
    int kitchenNo;
    std::vector<int> lockLevels;  // the open level at which lock 1, 2... opens; the last is the side machine's
    int sideMachineFrom = 0;      // the open level at which it is given; 0: with its lock
    bool pointer;                 // a hand shows the way to the first drink machine
    std::vector<ShopItem> items;  // in the order of their pictures' numbers
    // What is too dear when the player comes in can't be bought in that visit, not with diamonds either.
    bool onlyAffordableAtEntry = false;
};

}  // namespace game
