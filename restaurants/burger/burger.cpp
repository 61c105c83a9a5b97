/*
 * Describes the burger kitchen as one constant record of prices, menu, places, pictures and
 * sounds, from which the shared Kitchen builds the scene. The record also carries the function
 * that creates the looks, so the choice of pictures by equipment stays apart from this data.
 */
#include "restaurants/burger/burger.h"

#include "kitchens/kitchen.h"

namespace game {

// The record is built on the first call and lives until the program ends, so the returned
// reference stays valid. Its fields must keep the order in which KitchenRecord declares them, as
// designated initialisers require.
const KitchenRecord& Burger::record() {
    // Foods are bits, and a dish is the union of its parts: a cheeseburger is Base | Main |
    // Topping1. The menu has each pair of toppings but no burger with all three.
    constexpr Food burger = Base | Main;
    // The first topping to open, at 3, which is why the topping hint names cheese. The numbers 3,
    // 7 and 11 of the toppings and 15 of the side appear again as lockLevels in the shop and must
    // agree with them.
    constexpr Food cheese = Topping1;
    constexpr Food tomato = Topping2;
    constexpr Food lettuce = Topping3;
    // The two numbers of an ingredient are its first price and the step per level: cheese with 6
    // and 2 gives 6, 8, 10, the same coins that the shop lists. Change both places together.
    static const KitchenRecord burgerKitchen{
        .kitchenNo = 1,
        .background = "burger_table_bg.png",
        .ingredients = {{Base, 5, 2},
                        {Main, 5, 2},
                        {cheese, 6, 2},
                        {tomato, 8, 2},
                        {lettuce, 10, 2},
                        {Drink, 8, 4},
                        {Side, 10, 4}},
        .menu = {{burger, "bu_ready_%d", {Base}},
                 {Drink, "bu_drink_%d", {Drink}},
                 {burger | cheese, "bu_ready_%d_deco_1", {Base}},
                 {burger | tomato, "bu_ready_%d_deco_2", {Base}},
                 {Side, "bu_tap_food_%d", {Side}},
                 {burger | lettuce, "bu_ready_%d_deco_3", {Base}},
                 {burger | cheese | tomato, "bu_ready_%d_deco_1_deco_2", {Base}},
                 {burger | tomato | lettuce, "bu_ready_%d_deco_2_deco_3", {Base}},
                 {burger | cheese | lettuce, "bu_ready_%d_deco_1_deco_3", {Base}}},
        .toppings = {{cheese, 3, "bu_deco_1_%d.png", {{512, 180}, 53, Fit::even}},
                     {tomato, 7, "bu_deco_2_%d.png", {{512, 272}, 52, Fit::even}},
                     {lettuce, 11, "bu_deco_3_%d.png", {{512, 365}, 51, Fit::even}}},
        .sideOpensAt = 15,
        .plateBoard = {{715, 300}, 51},
        .plates = {{{{78, -1}, 2}, {{224, -1}, 2}, {{68, 128}, 1, Fit::even, 0.9f}, {{199, 131}, 1, Fit::even, 0.9f}}},
        .rawTray = {{302, 66}, 50},
        .baseTray = {{720, 92}, 50},
        .cookerBoard = {{300, 282}, 51},
        .cookers =
            {{{{106, 76}, 53}, {{222, 76}, 53}, {{126, 163}, 52, Fit::even, 0.9f}, {{231, 163}, 52, Fit::even, 0.9f}}},
        .burntPicture = "bu_tikki_burn%d.png",
        .barePicture = "bu_ready_n%d.png",
        .dustbin = {{512, 16}, 50, Fit::even},
        .DustbinSpot = {{512, 40}},
        .glasses = {{{{78, 172}, 53, Fit::even}},
                    {{{78, 172}, 53, Fit::even}, {{106, 250}, 52, Fit::even}},
                    {{{78, 172}, 53, Fit::even}, {{106, 250}, 52, Fit::even}, {{140, 325}, 51, Fit::even}}},
        .spout = {{93, 64}, 55, Fit::even},
        .sideSlots = {{{{958, 167}, 55, Fit::even},
                       {{919, 267}, 54, Fit::even, 0.9f},
                       {{885, 356}, 53, Fit::even, 0.8f}}},
        .sideFlyer = {{945, 86}, 56},
        .sideFlyerPicture = "bu_tap_food_oven_%d.png",
        .sideMachineShrinks = true,
        .hints = usualHints({.base = "Tap on Burger Bun.",
                             .raw = "Tap on Burger Patty.",
                             .cooker = "Tap on Frying Pan.",
                             .plate = "Tap on Plate.",
                             .drink = "Tap on Cola.",
                             .topping = "Tap on Cheese.",
                             .sideMachine = "Tap on Oven.",
                             .side = "Tap on Pastry."}),
        .cookSound = "fryer.mp3",
        .drinkSound = "juicer.mp3",
        .sideSound = "oven.mp3",
        .looks = looks,
    };
    return burgerKitchen;
}

std::unique_ptr<Scene> Burger::createScene() { return Kitchen::createScene(record()); }

}  // namespace game
