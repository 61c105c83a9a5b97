/*
 * Describes the fritters kitchen in one constant table and starts its scene from it. createScene()
 * fetches the table through record() and gives it to Kitchen, which also receives the looks
 * function in it for pictures that change with the equipment.
 */
#include "restaurants/fritters/fritters.h"

#include "kitchens/kitchen.h"

namespace game {

const KitchenRecord& Fritters::record() {
    constexpr Food veggies = Topping1;
    constexpr Food ketchup = Topping2;
    // Created once and shared by later calls. An ingredient's two numbers are its first coin value
    // and the step per level: veggies with 18 and 2 make the 18, 20, 22 of the shop row. The sets
    // in glasses hold one, two and three places, and a larger set repeats those of the smaller
    // ones, so a glass keeps its place when another is added; a moved place has to be changed in
    // each set that holds it.
    static const KitchenRecord frittersKitchen{
        .kitchenNo = 10,
        .background = "fritters_table_bg.png",
        .ingredients = {{Main, 26, 4}, {veggies, 18, 2}, {ketchup, 20, 2}, {Drink, 22, 4}, {Side, 26, 4}},
        .menu = usualMenu("cf"),
        .toppings = {{veggies, 3, "cf_deco_1_%d.png", {{490, 81}, 53, Fit::even}},
                     {ketchup, 7, "cf_deco_2_%d.png", {{627, 83}, 52, Fit::even}}},
        .sideOpensAt = 11,
        .plateBoard = {{526, 280}, 51},
        .plates =
            {{{{80, -15}, 2}, {{265, -10}, 2}, {{94, 121}, 1, Fit::even, 0.9f}, {{256, 129}, 1, Fit::even, 0.9f}}},
        .rawTray = {{250, 44}, 52},
        .cookerBoard = {{190, 275}, 51},
        .cookers =
            {{{{118, 96}, 53}, {{249, 96}, 53}, {{156, 212}, 52, Fit::even, 0.9f}, {{274, 212}, 52, Fit::even, 0.9f}}},
        .burntPicture = "cf_Fritters_burn.png",
        .dustbin = {{140, 75}, 50, Fit::even},
        .glasses = {{{{803, 161}, 53}},
                    {{{803, 161}, 53}, {{784, 250}, 52, Fit::stretched, 0.9f}},
                    {{{803, 161}, 53}, {{784, 250}, 52, Fit::stretched, 0.9f}, {{763, 330}, 51, Fit::stretched, 0.8f}}},
        .spout = {{812, 120}, 55},
        .sideSlots = {{{{942, 152}, 55},
                       {{906, 250}, 54, Fit::stretched, 0.9f},
                       {{880, 338}, 53, Fit::stretched, 0.8f}}},
        .sideFlyer = {{969, 85}, 56},
        .sideFlyerPicture = "cf_tap_food_%d.png",
        .sideMachineShrinks = true,
        .hints = usualHints({.raw = "Tap on Fritters Batter.",
                             .cooker = "Tap on Pan.",
                             .plate = "Tap on Plate.",
                             .drink = "Tap on Sopa de lima.",
                             .topping = "Tap on Veggies.",
                             .sideMachine = "Tap on Fryers.",
                             .side = "Tap on Churros."}),
        .cookSound = "fryer.mp3",
        .drinkSound = "soup.mp3",
        .sideSound = "fryer_fries.mp3",
        .looks = looks,
    };
    return frittersKitchen;
}

std::unique_ptr<Scene> Fritters::createScene() { return Kitchen::createScene(record()); }

}  // namespace game
