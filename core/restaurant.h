// The names and saved keys of the fifteen restaurants. The keys must not change, because saved games contain them.
// What a restaurant sells and how its kitchen looks is in restaurants/.
#pragma once

#include <array>
#include <string>
#include <vector>

namespace game {

struct Restaurant {
    int kitchenNo;              // 1..15
    std::string className;      // also the prefix of its saved keys: "Burger_NoOfPlate"
    std::string picturePrefix;  // of its picture files: "bu"
    std::string folder;         // of its pictures in the downloaded archive; empty in world 1
    std::string sideMachine;    // "CakeNo" in the key "Burger_CakeNo", which holds the side machine's level
    // "Bun" in the key "Burger_BunValue", which holds an ingredient's level. In this order: base (if the dish has one),
    // main ingredient, toppings, side item.
    std::vector<std::string> ingredients;
    std::array<std::string, 3> counters;  // keys that count served main dishes, drinks and side items
    std::array<std::string, 4> hints;     // keys of finished tutorials: main dish, drink, topping, side item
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

// The path of a picture of the current restaurant. Pictures of worlds 2 and 3 are in the downloaded archive.
std::string kitchenFile(const std::string& picture);
std::string shopFile(const std::string& picture);

}  // namespace game
