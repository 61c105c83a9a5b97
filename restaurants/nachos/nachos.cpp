/*
 * Describes the nachos kitchen in one constant table and starts its scene from it. The table
 * carries the places, sounds and hints, and the looks function that later supplies the pictures
 * for the current equipment. createScene() gets it through record(), the same way as other callers
 * can.
 */
#include "restaurants/nachos/nachos.h"

#include "kitchens/kitchen.h"

namespace game {

const KitchenRecord& Nachos::record() {
    // Topping1 is the mint dip and Topping2 the chilli one; the digit in their picture names,
    // na_deco_1_ and na_deco_2_, goes with them.
    constexpr Food mint = Topping1;
    constexpr Food chilli = Topping2;
    // The same object is returned on later calls, so callers may keep the reference. Fields that
    // are not named, such as baseTray, take their defaults. Side slots follow a pattern: as y goes
    // from 184 to 348, the number after the point falls from 55 to 53 and the closing factor
    // shrinks from 0.9 to 0.8. A new place should keep to it.
    static const KitchenRecord nachosKitchen{
        .kitchenNo = 6,
        .background = "nachos_table_bg.png",
        .ingredients = {{Main, 10, 4}, {mint, 6, 2}, {chilli, 8, 2}, {Drink, 8, 4}, {Side, 10, 4}},
        .menu = usualMenu("na"),
        .toppings = {{mint, 3, "na_deco_1_%d.png", {{384, 100}, 53, Fit::even}},
                     {chilli, 7, "na_deco_2_%d.png", {{544, 100}, 52, Fit::even}}},
        .sideOpensAt = 11,
        .plateBoard = {{508, 287}, 51},
        .plates =
            {{{{82, -18}, 2}, {{265, -18}, 2}, {{92, 124}, 1, Fit::even, 0.9f}, {{262, 116}, 1, Fit::even, 0.9f}}},
        .rawTray = {{841, 42}, 50},
        .rawTrayTapped = "raw_a_%d",
        .cookerBoard = {{844, 277}, 51},
        .cookers =
            {{{{90, 49}, 53}, {{234, 50}, 53}, {{78, 166}, 52, Fit::even, 0.9f}, {{207, 168}, 52, Fit::even, 0.9f}}},
        .burntPicture = "na_nachos_burn.png",
        .dustbin = {{658, 44}, 50, Fit::even},
        .glasses = {{{{78, 172}, 53, Fit::even}},
                    {{{78, 172}, 53, Fit::even}, {{106, 250}, 52, Fit::even}},
                    {{{78, 172}, 53, Fit::even}, {{106, 250}, 52, Fit::even}, {{140, 325}, 51, Fit::even}}},
        .spout = {{93, 64}, 55, Fit::even},
        .sideSlots = {{{{232, 184}, 55, Fit::even},
                       {{244, 270}, 54, Fit::even, 0.9f},
                       {{259, 348}, 53, Fit::even, 0.8f}}},
        .sideFlyer = {{211, 118}, 56, Fit::even},
        .sideFlyerPicture = "na_tap_food_ready_%d.png",
        .sideMachineShrinks = true,
        .hints = usualHints({.raw = "Tap on Tortilla Chips.",
                             .cooker = "Tap on Nachos Fryer.",
                             .plate = "Tap on Plate.",
                             .drink = "Tap on Aguas Frescas.",
                             .topping = "Tap on Mint Dip.",
                             .sideMachine = "Tap on Elote Griller.",
                             .side = "Tap on Elote."}),
        .cookSound = "fryer_fries.mp3",
        .drinkSound = "juicer.mp3",
        .sideSound = "grill.mp3",
        .looks = looks,
    };
    return nachosKitchen;
}

std::unique_ptr<Scene> Nachos::createScene() { return Kitchen::createScene(record()); }

}  // namespace game
