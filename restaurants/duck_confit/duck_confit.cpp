/*
 * Holds the fixed data of the duck confit kitchen and opens its scene. record() fills one table
 * with places, picture names, sounds and hints, and createScene() hands that table to the shared
 * Kitchen code. Pictures that depend on the equipment are left to looks, which the table carries
 * as its last field.
 */
#include "restaurants/duck_confit/duck_confit.h"

#include "kitchens/kitchen.h"

namespace game {

const KitchenRecord& DuckConfit::record() {
    constexpr Food friedPotato = Topping1;
    constexpr Food redCabbage = Topping2;
    // Built on the first call and kept until the program ends, so the returned reference stays
    // valid. The named fields must follow their order in KitchenRecord. The pairs in ingredients
    // agree with the coins in the shop: Main has 26 and 4, and the Duck Confit row has 26, 30, 34;
    // change both together. The point of sideFlyer, {819, 92}, is also where DuckConfitLooks puts
    // the oven.
    static const KitchenRecord duckConfitKitchen{
        .kitchenNo = 15,
        .background = "duck_confit_bg.png",
        .ingredients = {{Main, 26, 4}, {friedPotato, 18, 2}, {redCabbage, 20, 2}, {Drink, 22, 4}, {Side, 26, 4}},
        .menu = usualMenu("dc"),
        .toppings = {{friedPotato, 3, "dc_deco_1_%d.png", {{451, 125}, 53, Fit::even}},
                     {redCabbage, 7, "dc_deco_2_%d.png", {{635, 125}, 52, Fit::even}}},
        .sideOpensAt = 11,
        .plateBoard = {{544, 286}, 51},
        .plates = {{{{84, 0}, 2}, {{254, 0}, 2}, {{94, 120}, 1, Fit::even, 0.9f}, {{250, 118}, 1, Fit::even, 0.9f}}},
        .rawTray = {{132, 28}, 51},
        .cookerBoard = {{187, 284}, 51},
        .cookers =
            {{{{126, 56}, 53}, {{267, 58}, 53}, {{165, 174}, 52, Fit::even, 0.9f}, {{294, 176}, 52, Fit::even, 0.9f}}},
        .burntPicture = "dc_DuckConfit_burn%d.png",
        .dustbin = {{268, 70}, 50, Fit::even},
        .glasses = {{{{934, 172}, 53, Fit::even}},
                    {{{934, 172}, 53, Fit::even}, {{910, 250}, 52, Fit::even}},
                    {{{934, 172}, 53, Fit::even}, {{910, 250}, 52, Fit::even}, {{883, 325}, 51, Fit::even}}},
        .spout = {{969, 90}, 55, Fit::even},
        .sideSlots = {{{{797, 154}, 55},
                       {{778, 250}, 54, Fit::stretched, 0.9f},
                       {{767, 338}, 53, Fit::stretched, 0.8f}}},
        .sideFlyer = {{819, 92}, 56},
        .sideFlyerPicture = "dc_tap_food_%d.png",
        .sideMachineShrinks = true,
        .hints = usualHints({.raw = "Tap on Duck Confit.",
                             .cooker = "Tap on Pan.",
                             .plate = "Tap on Plate.",
                             .drink = "Tap on Milkshake.",
                             .topping = "Tap on Fried Potato.",
                             .sideMachine = "Tap on Oven.",
                             .side = "Tap on Croissant."}),
        .cookSound = "fry.mp3",
        .drinkSound = "juicer.mp3",
        .sideSound = "oven.mp3",
        .looks = looks,
    };
    return duckConfitKitchen;
}

std::unique_ptr<Scene> DuckConfit::createScene() { return Kitchen::createScene(record()); }

}  // namespace game
