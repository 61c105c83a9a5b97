/*
 * Describes the donut kitchen as data for the shared Kitchen. With four toppings it writes out its
 * own menu, and it also sets its own counters, steam and smoke. The donut is Main and there is no
 * Base, so a plain donut is a dish of one part.
 */
#include "restaurants/donut/donut.h"

#include "kitchens/kitchen.h"

namespace game {

// The looks function is stored in the record by address and is not called here, so asking for the
// record creates no pictures.
const KitchenRecord& Donut::record() {
    // The creams open at 3 and 6, fruit at 10 and sprinkles at 14, before the chips at 17. Dishes
    // with two toppings come in two forms: fruit goes with grape cream and sprinkles go with
    // chocolate cream.
    constexpr Food grapeCream = Topping1;
    constexpr Food chocolateCream = Topping2;
    constexpr Food fruit = Topping3;
    constexpr Food sprinkles = Topping4;
    // Each menu line must list as many foods as its picture name has numbers to fill in. Grape
    // cream with fruit has two numbers and lists Main and fruit, so the level of the cream does
    // not show in that picture. The dustbin has its picture place and its DustbinSpot as separate
    // values, (260, 92) and (253, 95), so move both together.
    static const KitchenRecord donutKitchen{
        .kitchenNo = 3,
        .background = "donut_table_bg.png",
        .counters = {51, 50, 49},
        .ingredients = {{Main, 18, 4},
                        {grapeCream, 12, 2},
                        {chocolateCream, 14, 2},
                        {fruit, 16, 2},
                        {sprinkles, 18, 2},
                        {Drink, 14, 4},
                        {Side, 18, 4}},
        .menu = {{Main, "do_ready_%d", {Main}},
                 {Drink, "do_drink_%d", {Drink}},
                 {Main | grapeCream, "do_ready_%d_deco_1_%d", {Main, grapeCream}},
                 {Main | chocolateCream, "do_ready_%d_deco_2_%d", {Main, chocolateCream}},
                 {Side, "do_tap_food_%d", {Side}},
                 {Main | fruit, "do_ready_%d_deco_3_%d", {Main, fruit}},
                 {Main | grapeCream | fruit, "do_ready_%d_deco_1_deco_3_%d", {Main, fruit}},
                 {Main | sprinkles, "do_ready_%d_deco_4_%d", {Main, sprinkles}},
                 {Main | chocolateCream | sprinkles, "do_ready_%d_deco_2_deco_4_%d", {Main, sprinkles}}},
        .toppings = {{grapeCream, 3, "do_deco_1_%d.png", {{603, 100}, 53, Fit::even}},
                     {chocolateCream, 6, "do_deco_2_%d.png", {{714, 100}, 52, Fit::even}},
                     {fruit, 10, "do_deco_3_%d.png", {{493, 84}, 51, Fit::even}},
                     {sprinkles, 14, "do_deco_4_%d.png", {{816, 86}, 51, Fit::even}}},
        .sideOpensAt = 17,
        .plateBoard = {{683, 268}, 51},
        .plates = {{{{68, -1}, 2}, {{244, -1}, 2}, {{58, 133}, 1, Fit::even, 0.9f}, {{220, 133}, 1, Fit::even, 0.9f}}},
        .rawTray = {{358, 4}, 51},
        .cookerBoard = {{342, 276}, 51},
        .cookers =
            {{{{89, 25}, 53}, {{241, 25}, 53}, {{110, 142}, 52, Fit::even, 0.85f}, {{238, 142}, 52, Fit::even, 0.85f}}},
        .steam = {80, 0.6f},
        .smoke = {110, 0.8f},
        .burntPicture = "do_donut_burn%d.png",
        .dustbin = {{260, 92}, 50, Fit::even},
        .DustbinSpot = {{253, 95}},
        .glasses = {{{{98, 180}, 53, Fit::even}},
                    {{{98, 180}, 53, Fit::even}, {{128, 265}, 52, Fit::even}},
                    {{{98, 180}, 53, Fit::even}, {{128, 265}, 52, Fit::even}, {{158, 335}, 51, Fit::even}}},
        .spout = {{93, 64}, 55, Fit::even},
        .sideSlots = {{{{930, 173}, 55},
                       {{900, 256}, 54, Fit::stretched, 0.9f},
                       {{880, 328}, 53, Fit::stretched, 0.8f}}},
        .sideFlyer = {{945, 86}, 56},
        .sideFlyerPicture = "do_tap_food_%d.png",
        .sideTimeByLevel = true,
        .hints = usualHints({.raw = "Tap on Donut.",
                             .cooker = "Tap on Fryer.",
                             .plate = "Tap on Plate.",
                             .drink = "Tap on Fruit Juice.",
                             .topping = "Tap on Grape Cream.",
                             .sideMachine = "Tap on Fryer.",
                             .side = "Tap on Chips."}),
        .cookSound = "fryer.mp3",
        .drinkSound = "juicer.mp3",
        .sideSound = "fryer_fries.mp3",
        .looks = looks,
    };
    return donutKitchen;
}

// Takes the record by reference, so the scene and other callers of record() work from the same
// data.
std::unique_ptr<Scene> Donut::createScene() { return Kitchen::createScene(record()); }

}  // namespace game
