/*
 * Keeps one table that ties each restaurant's kitchen record to the functions that make its
 * kitchen scene and its shop scene, and copies those functions into screens(). The kitchen number
 * in the record is the key for both scenes. No scene is made here; only the makers are stored, so
 * registerKitchens() has to run before a screen is looked up by its number.
 */
#include "restaurants/open_restaurants.h"

#include "restaurants/burger/burger.h"
#include "restaurants/burrito/burrito.h"
#include "restaurants/chuck_steak/chuck_steak.h"
#include "restaurants/donut/donut.h"
#include "restaurants/duck_confit/duck_confit.h"
#include "restaurants/fritters/fritters.h"
#include "restaurants/hotdog/hotdog.h"
#include "restaurants/nachos/nachos.h"
#include "restaurants/pancake/pancake.h"
#include "restaurants/pizza/pizza.h"
#include "restaurants/snail/snail.h"
#include "restaurants/steak/steak.h"
#include "restaurants/steak_tartare/steak_tartare.h"
#include "restaurants/taco/taco.h"
#include "restaurants/waffle/waffle.h"

namespace game {

const std::vector<OpenRestaurant>& openRestaurants() {
    // Filling the table on the first call also builds the record of each restaurant. The records
    // are static inside their record() functions, so the stored pointers stay valid.
    static const std::vector<OpenRestaurant> all{
        {&Burger::record(), Burger::createScene, Burger_Upgrade::createScene},
        {&Hotdog::record(), Hotdog::createScene, Hotdog_Upgrade::createScene},
        {&Donut::record(), Donut::createScene, Donut_Upgrade::createScene},
        {&Steak::record(), Steak::createScene, Steak_Upgrade::createScene},
        {&Waffle::record(), Waffle::createScene, Waffle_Upgrade::createScene},
        {&Nachos::record(), Nachos::createScene, Nachos_Upgrade::createScene},
        {&Taco::record(), Taco::createScene, Taco_Upgrade::createScene},
        {&Burrito::record(), Burrito::createScene, Burrito_Upgrade::createScene},
        {&Pizza::record(), Pizza::createScene, Pizza_Upgrade::createScene},
        {&Fritters::record(), Fritters::createScene, Fritters_Upgrade::createScene},
        {&Pancake::record(), Pancake::createScene, Pancake_Upgrade::createScene},
        {&ChuckSteak::record(), ChuckSteak::createScene, ChuckSteak_Upgrade::createScene},
        {&Snail::record(), Snail::createScene, Snail_Upgrade::createScene},
        {&SteakTartare::record(), SteakTartare::createScene, SteakTartare_Upgrade::createScene},
        {&DuckConfit::record(), DuckConfit::createScene, DuckConfit_Upgrade::createScene},
    };
    return all;
}

void registerKitchens() {
    for (const auto& [record, kitchen, shop] : openRestaurants()) {
        // The key comes from the record and not from the position in the table. Pizza, for
        // example, is entered under 9. If two records had the same number, the later one would
        // replace the scenes of the earlier one.
        screens().kitchen[record->kitchenNo] = kitchen;
        screens().shop[record->kitchenNo] = shop;
    }
}

}  // namespace game
