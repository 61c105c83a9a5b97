// The upgrades that the player has bought for a restaurant: the number of plates and cookers, the speed of the
// machines, and the coins for each ingredient. A kitchen reads them once, when it is created.
#pragma once

#include <map>

#include "kitchens/kitchen_record.h"

namespace game {

struct Equipment {
    explicit Equipment(const KitchenRecord& record);

    int NoOfPlate;
    int NoOfFrayer;         // number of cookers, 2 to 4; each additional one makes all of them faster
    int GlassMachineValue;  // level of the drink machine, 1 to 3: sets its speed and the number of glasses
    int DecorationNo;       // topping trays that are unlocked
    int sideSlots;          // 0: no side machine yet

    int level(Food part) const;
    int coins(Food food) const;
    std::string fill(const std::string& picture, const std::vector<Food>& parts) const;  // fills each %d with a level

private:
    struct Item {
        int level;
        int coins;
    };
    std::map<Food, Item> items_;
};

// The saved key of an ingredient's level.
std::string levelKey(const KitchenRecord& record, Food part);

// Unlocks the toppings and the side machine that the player gets at this level of the restaurant.
void unlockForLevel(const KitchenRecord& record, int level);

}  // namespace game
