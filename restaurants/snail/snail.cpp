/*
 * Describes the snail kitchen as data: places, pictures, prices, tutorial texts and sounds in one
 * static record, from which Kitchen::createScene() builds the scene. The menu is the usual one for
 * two toppings, with the picture prefix "sn" that SnailLooks uses too.
 */
#include "restaurants/snail/snail.h"

#include "kitchens/kitchen.h"

namespace game {

const KitchenRecord& Snail::record() {
    // The order sets the picture numbers: bread is drawn with the sn_deco_1 pictures and garlic
    // parsley with sn_deco_2.
    constexpr Food bread = Topping1;
    constexpr Food garlicParsley = Topping2;
    // Each ingredient has its coins at level 1 and the rise per level, so {Drink, 14, 4} gives 14,
    // 18 and 22. The glasses have one row for each number of glasses, from one to three, with the
    // places spread out anew in each row. They have z 53 and the coffee maker 49, so the cups
    // stand in front of it. The side slots get smaller and lower in z from the first to the third.
    static const KitchenRecord snailKitchen{
        .kitchenNo = 13,
        .background = "snail_bg.png",
        .counters = {50, 48},
        .drinkMachineParts = {{"drink_machine_%d.png", {{673, 100}, 49}}},
        .ingredients = {{Main, 18, 4}, {bread, 12, 2}, {garlicParsley, 14, 2}, {Drink, 14, 4}, {Side, 18, 4}},
        .menu = usualMenu("sn"),
        .toppings = {{bread, 3, "sn_deco_1_%d.png", {{435, 288}, 53, Fit::even}},
                     {garlicParsley, 7, "sn_deco_2_%d.png", {{447, 398}, 52, Fit::even}}},
        .sideOpensAt = 11,
        .plateBoard = {{662, 301}, 51},
        .plates = {{{{90, -6}, 2}, {{270, -4}, 2}, {{92, 120}, 1, Fit::even, 0.9f}, {{256, 124}, 1, Fit::even, 0.9f}}},
        .rawTray = {{204, 12}, 51},
        .cookerBoard = {{210, 292}, 51},
        .cookers =
            {{{{118, 69}, 53}, {{270, 69}, 53}, {{166, 176}, 52, Fit::even, 0.9f}, {{294, 176}, 52, Fit::even, 0.9f}}},
        .steam = {60, 0.6f},
        .smoke = {60, 0.8f},
        .fire = {60, 0.4f},
        .burntPicture = "sn_snail_burn_%d.png",
        .dustbin = {{398, 93}, 49, Fit::even},
        .machineForEachGlass = true,
        .glasses = {{{{670, 14}, 53, Fit::even}},
                    {{{615, 14}, 53, Fit::even}, {{735, 14}, 53, Fit::even}},
                    {{{570, 14}, 53, Fit::even}, {{670, 14}, 53, Fit::even}, {{770, 14}, 53, Fit::even}}},
        .sideSlots = {{{{930, 166}, 55, Fit::even},
                       {{902, 254}, 54, Fit::even, 0.9f},
                       {{876, 336}, 53, Fit::even, 0.8f}}},
        .sideFlyer = {{944, 90}, 56},
        .sideFlyerPicture = "sn_tap_food_%d.png",
        .hints = usualHints({.raw = "Tap on Escargot.",
                             .cooker = "Tap on Pan.",
                             .plate = "Tap on Plate.",
                             .drink = "Tap on Coffee.",
                             .topping = "Tap on Bread.",
                             .sideMachine = "Tap on Oven.",
                             .side = "Tap on Creme Brulee."}),
        .dropSound = "",
        .cookSound = "fryer.mp3",
        .cookSoundAfter = 0,
        .drinkSound = "drink.mp3",
        .drinkSoundLoops = false,
        .sideSound = "oven.mp3",
        .looks = looks,
    };
    return snailKitchen;
}

std::unique_ptr<Scene> Snail::createScene() { return Kitchen::createScene(record()); }

}  // namespace game
