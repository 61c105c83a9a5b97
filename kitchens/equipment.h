// What the shop has made of a restaurant so far: how many plates and pans there are, how quick the machines are, and
// what each ingredient pays. A kitchen reads it once, while it is built.
#pragma once

#include <map>

#include "kitchens/kitchen_record.h"

namespace game {

struct Equipment {
    explicit Equipment(const KitchenRecord& record);

    int NoOfPlate;
    int NoOfFrayer;         // number of cookers, 2 to 4; each one more also makes all of them quicker
    int GlassMachineValue;  // level of the drink machine, 1 to 3: sets its speed and the number of glasses
    int DecorationNo;       // topping trays that are unlocked
    int sideSlots;          // 0: no side machine yet

    int level(Food part) const;
    int coins(Food food) const;
    std::string fill(const std::string& picture, const std::vector<Food>& parts) const;  // with their levels

private:
    struct Item {
        int level;
        int coins;
    };
    std::map<Food, Item> items_;
};

// Under which an ingredient's level is saved.
std::string levelKey(const KitchenRecord& record, Food part);

// Toppings and the side machine come with the restaurant's levels, not from the shop.
void unlockForLevel(const KitchenRecord& record, int level);

}  // namespace game
