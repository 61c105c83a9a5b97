/*
 * Describes the hot dog kitchen in one constant table and starts its scene from it. Here a dish
 * begins with a bun, so the table has a base tray and its own menu, where the other kitchens
 * nearby call usualMenu(). record() supplies the table, and createScene() passes it to Kitchen.
 */
#include "restaurants/hotdog/hotdog.h"

#include "kitchens/kitchen.h"

namespace game {

const KitchenRecord& Hotdog::record() {
    // Foods are bits that add up: a plain hot dog is bun and sausage together, and hotdog |
    // lettuce adds one more bit.
    constexpr Food hotdog = Base | Main;
    constexpr Food lettuce = Topping1;
    constexpr Food mustard = Topping2;
    // A menu picture has as many %d as the list after it has foods: the full hot dog has three,
    // for Base, lettuce and mustard. The sausage is in none of these lists. Lettuce opens at 3,
    // mustard at 7 and the side at 11, the same numbers as lockLevels in the shop, so keep them
    // equal. Unlike in the fritters kitchen, glasses move when one is added: a single one stands
    // at x 785, two stand 50 to either side of it.
    static const KitchenRecord hotdogKitchen{
        .kitchenNo = 2,
        .background = "hotdog_table_bg.png",
        .ingredients = {{Base, 7, 2}, {Main, 7, 2}, {lettuce, 6, 2}, {mustard, 8, 2}, {Drink, 11, 4}, {Side, 14, 4}},
        .menu = {{hotdog, "ho_ready_%d", {Base}},
                 {Drink, "ho_drink_%d", {Drink}},
                 {hotdog | lettuce, "ho_ready_%d_deco_1_%d", {Base, lettuce}},
                 {hotdog | mustard, "ho_ready_%d_deco_2_%d", {Base, mustard}},
                 {Side, "ho_tap_food_%d", {Side}},
                 {hotdog | lettuce | mustard, "ho_ready_%d_deco1_%d_deco2_%d", {Base, lettuce, mustard}}},
        .toppings = {{lettuce, 3, "ho_deco_1_%d.png", {{578, 268}, 51, Fit::even}},
                     {mustard, 7, "ho_deco_2_%d.png", {{574, 369}, 53, Fit::even}}},
        .sideOpensAt = 11,
        .plateBoard = {{810, 283}, 51},
        .plates = {{{{78, -3}, 2}, {{236, -3}, 2}, {{66, 125}, 1, Fit::even, 0.9f}, {{211, 129}, 1, Fit::even, 0.9f}}},
        .rawTray = {{332, -7}, 51},
        .rawTrayTapped = "raw_a_%d",
        .baseTray = {{574, 58}, 51},
        .cookerBoard = {{342, 272}, 51},
        .cookers =
            {{{{117, 60}, 53}, {{257, 60}, 53}, {{139, 180}, 52, Fit::even, 0.9f}, {{270, 180}, 52, Fit::even, 0.9f}}},
        .smoke = {40, 0.8f},
        .fire = {40, 0},  // size 0: no fire on a grill
        .burntPicture = "ho_tikki_burn%d.png",
        .barePicture = "ho_ready_n%d.png",
        .dustbin = {{638, 44}, 50, Fit::even},
        .DustbinSpot = {{635, 63}},
        .glasses = {{{{785, 30}, 53, Fit::even}},
                    {{{735, 30}, 53, Fit::even}, {{835, 30}, 52, Fit::even}},
                    {{{707, 30}, 53, Fit::even}, {{784, 30}, 52, Fit::even}, {{866, 30}, 51, Fit::even}}},
        .spout = {{920, 80}, 55, Fit::even},
        .sideSlots = {{{{98, 159}, 55, Fit::even},
                       {{126, 250}, 54, Fit::even, 0.9f},
                       {{150, 330}, 53, Fit::even, 0.8f}}},
        .sideFlyer = {{78, 123}, 56, Fit::even},
        .sideFlyerPicture = "ho_tap_food_%d.png",
        .hints = usualHints({.base = "Tap on Hotdog Bun.",
                             .raw = "Tap on Sausage.",
                             .cooker = "Tap on Fryer.",
                             .plate = "Tap on Plate.",
                             .drink = "Tap on Coffee.",
                             .topping = "Tap on Lettuce.",
                             .sideMachine = "Tap on Fryer.",
                             .side = "Tap on Fries.",
                             .basePicture = "bun_indication.png"}),
        .cookSound = "grill.mp3",
        .drinkSound = "drink.mp3",
        .drinkSoundLoops = false,
        .sideSound = "fryer_fries.mp3",
        .looks = looks,
    };
    return hotdogKitchen;
}

std::unique_ptr<Scene> Hotdog::createScene() { return Kitchen::createScene(record()); }

}  // namespace game
