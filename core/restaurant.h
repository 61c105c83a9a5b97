// Who the fifteen restaurants are: names, saved keys and counters. First-run values, reset, tasks, shops and kitchens
// all read this one record.
#pragma once

#include <array>
#include <string>
#include <vector>

namespace game {

struct Restaurant {
    int kitchenNo;              // 1..15
    std::string className;      // also the prefix of its saved keys
    std::string picturePrefix;  // "bu"
    std::string folder;         // of its pictures in its world's archive; empty in world 1
    std::string sideMachine;    // item of the key of its level: "CakeNo"
    // Items of the level keys, as in "Burger_BunValue": the base where there is one, main dish, toppings, side item.
    std::vector<std::string> ingredients;
    std::array<std::string, 3> counters;  // whole keys: main dish, drink, side item
    std::array<std::string, 4> hints;     // whole keys: main dish, drink, topping, side item
    bool fourToppings;

    int world() const { return (kitchenNo - 1) / 5 + 1; }
    int number() const { return (kitchenNo - 1) % 5 + 1; }  // within its world
    std::string key(const std::string& item) const { return className + "_" + item; }
    std::string sideKey() const { return key(sideMachine); }
    std::string ingredientKey(const std::string& item) const { return key(item + "Value"); }
};

const std::array<Restaurant, 15>& restaurants();
const Restaurant& restaurant(int kitchenNo);  // 1..15
const Restaurant& currentRestaurant();

// Where a picture of the current restaurant is loaded from: worlds 2 and 3 have theirs in the unpacked archive.
std::string kitchenFile(const std::string& picture);
std::string shopFile(const std::string& picture);

}  // namespace game
