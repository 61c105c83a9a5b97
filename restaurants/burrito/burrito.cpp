/*
 * Describes the burrito kitchen as data for the shared Kitchen. There is no Base here: the
 * tortilla is Main, so a burrito starts on the cooker and neither a base price nor a base tray is
 * given.
 */
#include "restaurants/burrito/burrito.h"

#include "kitchens/kitchen.h"

namespace game {

const KitchenRecord& Burrito::record() {
    // The dips must stay Topping1 and Topping2, because usualMenu() gets just the picture prefix
    // and cannot see these local names. The hint for toppings names this dip, which opens first,
    // at 3 against 7.
    constexpr Food onionDip = Topping1;
    constexpr Food salsaDip = Topping2;
    // The glasses are three complete layouts, for one, two and three glasses. A glass keeps its
    // place when another is added, so moving the first one means changing it in all three layouts.
    static const KitchenRecord burritoKitchen{
        .kitchenNo = 8,
        .background = "burrito_table_bg.png",
        .ingredients = {{Main, 18, 4}, {onionDip, 12, 2}, {salsaDip, 14, 2}, {Drink, 14, 4}, {Side, 18, 4}},
        .menu = usualMenu("br"),
        .toppings = {{onionDip, 3, "br_deco_1_%d.png", {{559, 280}, 53, Fit::even}},
                     {salsaDip, 7, "br_deco_2_%d.png", {{559, 375}, 52, Fit::even}}},
        .sideOpensAt = 11,
        .plateBoard = {{831, 284}, 51},
        .plates =
            {{{{97, -14}, 2}, {{280, -14}, 2}, {{76, 116}, 1, Fit::even, 0.9f}, {{240, 120}, 1, Fit::even, 0.9f}}},
        .rawTray = {{320, 5}, 52},
        .cookerBoard = {{322, 280}, 51},
        .cookers =
            {{{{97, 49}, 53}, {{244, 46}, 53}, {{114, 158}, 52, Fit::even, 0.9f}, {{244, 160}, 52, Fit::even, 0.9f}}},
        .burntPicture = "br_Burrito_burn%d.png",
        .dustbin = {{184, 73}, 50, Fit::even},
        .glasses = {{{{70, 172}, 53, Fit::even}},
                    {{{70, 172}, 53, Fit::even}, {{96, 258}, 52, Fit::even}},
                    {{{70, 172}, 53, Fit::even}, {{96, 258}, 52, Fit::even}, {{130, 340}, 51, Fit::even}}},
        .spout = {{66, 80}, 55, Fit::even},
        .sideSlots = {{{{725, 30}, 55, Fit::even}, {{839, 30}, 54, Fit::even}, {{953, 30}, 53, Fit::even}}},
        .sideFlyer = {{565, 110}, 56},
        .sideFlyerPicture = "br_tap_food_%d.png",
        .hints = usualHints({.raw = "Tap on Tortilla.",
                             .cooker = "Tap on Pan.",
                             .plate = "Tap on Plate.",
                             .drink = "Tap on Guava Juice.",
                             .topping = "Tap on Onion Dip.",
                             .sideMachine = "Tap on Icecream Maker.",
                             .side = "Tap on Icecream Roll."}),
        .cookSound = "fryer.mp3",
        .drinkSound = "juicer.mp3",
        .sideSound = "freezer.mp3",
        .looks = looks,
    };
    // Returns the same object on each call, so the record is shared and constant.
    return burritoKitchen;
}

std::unique_ptr<Scene> Burrito::createScene() { return Kitchen::createScene(record()); }

}  // namespace game
