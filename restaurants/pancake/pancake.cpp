/*
 * Describes the pancake kitchen as data: places, pictures, prices, menu, tutorial texts and
 * sounds, all in one static record. Kitchen::createScene() builds the scene from that record, and
 * the table of restaurants keeps a pointer to it. What changes during play, such as the layers of
 * a plate or a cooker, comes from the looks function named in the record's last field.
 */
#include "restaurants/pancake/pancake.h"

#include "kitchens/kitchen.h"

namespace game {

const KitchenRecord& Pancake::record() {
    // These names belong to this kitchen only. The picture numbers follow the same order, so
    // Topping3 is drawn with the deco_3 pictures, and swapping two constants would swap their
    // pictures and prices too.
    constexpr Food chocolate = Topping1;
    constexpr Food strawberrySauce = Topping2;
    constexpr Food berries = Topping3;
    constexpr Food banana = Topping4;
    // Each ingredient has its coins at level 1 and the rise per level: {Main, 10, 4} gives 10, 14
    // and 18, the same as in the shop's list. In the menu, the last braces name one food for each
    // %d of the picture, in the same order. The glasses have z 53 so that they stand between the
    // back of the drink machine at 52 and its front at 54. Plates and cookers 3 and 4 are smaller
    // and have a lower z, so the first two are drawn over them.
    static const KitchenRecord pancakeKitchen{
        .kitchenNo = 11,
        .background = "pancake_bg.png",
        .counters = {50, 48},
        .drinkMachineParts = {{"drink_machine_%d_back.png", {{836, 372}, 52}},
                              {"drink_machine_%d_front.png", {{836, 372}, 54}}},
        .ingredients = {{Main, 10, 4},
                        {chocolate, 6, 2},
                        {strawberrySauce, 8, 2},
                        {berries, 10, 2},
                        {banana, 12, 2},
                        {Drink, 8, 4},
                        {Side, 10, 4}},
        .menu = {{Main, "pc_ready", {}},
                 {Drink, "pc_drink_%d", {Drink}},
                 {Main | chocolate, "pc_ready_deco_1_%d", {chocolate}},
                 {Main | strawberrySauce, "pc_ready_deco_2_%d", {strawberrySauce}},
                 {Side, "pc_tap_food_%d", {Side}},
                 {Main | berries, "pc_ready_deco_3_%d", {berries}},
                 {Main | chocolate | berries, "pc_ready_deco_1_%d_deco_3_%d", {chocolate, berries}},
                 {Main | banana, "pc_ready_deco_4_%d", {banana}},
                 {Main | strawberrySauce | banana, "pc_ready_deco_2_%d_deco_4_%d", {strawberrySauce, banana}}},
        .toppings = {{chocolate, 3, "pc_deco_1_%d.png", {{460, 97}, 53, Fit::even}},
                     {strawberrySauce, 6, "pc_deco_2_%d.png", {{591, 97}, 52, Fit::even}},
                     {berries, 10, "pc_deco_3_%d.png", {{331, 103}, 51, Fit::even}},
                     {banana, 14, "pc_deco_4_%d.png", {{722, 103}, 51, Fit::even}}},
        .sideOpensAt = 17,
        .plateBoard = {{537, 282}, 51},
        .plateBoardStays = true,
        .plates =
            {{{{78, -15}, 2}, {{263, -13}, 2}, {{96, 125}, 1, Fit::even, 0.9f}, {{260, 127}, 1, Fit::even, 0.9f}}},
        .rawTray = {{98, 25}, 49},
        .cookerBoard = {{194, 290}, 51},
        .cookers = {{{{122, 68}, 53},
                     {{250, 68}, 53},
                     {{162, 164}, 52, Fit::even, 0.95f},
                     {{274, 162}, 52, Fit::even, 0.95f}}},
        .steam = {40, 0.6f},
        .smoke = {40, 0.8f},
        .fire = {40, 0.4f},
        .burntPicture = "pc_Pancake_burn.png",
        .dustbin = {{246, 100}, 49, Fit::even},
        .machineForEachGlass = true,
        .glasses = {{{{835, 285}, 53, Fit::even}},
                    {{{792, 285}, 53, Fit::even}, {{883, 285}, 53, Fit::even}},
                    {{{757, 285}, 53, Fit::even}, {{835, 285}, 53, Fit::even}, {{914, 285}, 53, Fit::even}}},
        .sideSlots = {{{{910, 199}, 53, Fit::even}, {{807, 194}, 54, Fit::even}, {{866, 147}, 55, Fit::even}}},
        .sideFlyer = {{918, 114}, 56},
        .sideFlyerPicture = "pc_tap_food_%d.png",
        .hints = usualHints({.raw = "Tap on Pancake Better.",
                             .cooker = "Tap on Stove.",
                             .plate = "Tap on Plate.",
                             .drink = "Tap on Wine.",
                             .topping = "Tap on Chocolate Sauce.",
                             .sideMachine = "Tap on Oven.",
                             .side = "Tap on Quiche Lorraine."}),
        .dropSound = "",
        .cookSound = "fryer.mp3",
        .cookSoundAfter = 0,
        .drinkSound = "drink.mp3",
        .drinkSoundLoops = false,
        .sideSound = "oven.mp3",
        .looks = looks,
    };
    return pancakeKitchen;
}

std::unique_ptr<Scene> Pancake::createScene() { return Kitchen::createScene(record()); }

}  // namespace game
