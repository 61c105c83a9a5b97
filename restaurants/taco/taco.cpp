/*
 * Describes the taco kitchen as data for the common Kitchen to build its scene from. Unlike a dish
 * with meat alone, a taco needs two parts, a base and a filling, so the record has a second tray
 * and a hint for it. The looks function in the last field supplies the drawing rules.
 */
#include "restaurants/taco/taco.h"

#include "kitchens/kitchen.h"

namespace game {

const KitchenRecord& Taco::record() {
    // Both flags together make a plain taco, and the menu adds the dips to this pair.
    constexpr Food taco = Base | Main;
    constexpr Food tomatoDip = Topping1;
    constexpr Food greenSalsa = Topping2;
    // A menu picture takes one level for each %d, in the order of the foods in braces: Base at 1,
    // Main at 2 and tomato dip at 3 give ta_base_1_ready_2_deco_1_3. The opening levels 3, 7 and
    // 11 are repeated as lockLevels in the shop and must change with them. Tomato dip, {6, 2},
    // pays 6, 8 and 10 coins, and green salsa, {8, 2}, pays 8, 10 and 12.
    static const KitchenRecord tacoKitchen{
        .kitchenNo = 7,
        .background = "taco_table_bg.png",
        .ingredients =
            {{Base, 7, 2}, {Main, 7, 2}, {tomatoDip, 6, 2}, {greenSalsa, 8, 2}, {Drink, 11, 4}, {Side, 14, 4}},
        .menu = {{taco, "ta_base_%d_ready_%d", {Base, Main}},
                 {Drink, "ta_drink_%d", {Drink}},
                 {taco | tomatoDip, "ta_base_%d_ready_%d_deco_1_%d", {Base, Main, tomatoDip}},
                 {taco | greenSalsa, "ta_base_%d_ready_%d_deco_2_%d", {Base, Main, greenSalsa}},
                 {Side, "ta_tap_food_%d", {Side}},
                 {taco | tomatoDip | greenSalsa,
                  "ta_base_%d_ready_%d_deco_1_%d_deco_2_%d",
                  {Base, Main, tomatoDip, greenSalsa}}},
        .toppings = {{tomatoDip, 3, "ta_deco_1_%d.png", {{647, 98}, 51, Fit::even}},
                     {greenSalsa, 7, "ta_deco_2_%d.png", {{796, 98}, 53, Fit::even}}},
        .sideOpensAt = 11,
        .plateBoard = {{662, 278}, 51},
        .plates = {{{{83, -11}, 2}, {{268, -8}, 2}, {{80, 124}, 1, Fit::even, 0.9f}, {{246, 124}, 1, Fit::even, 0.9f}}},
        .rawTray = {{332, 8}, 50},
        .rawTrayTapped = "raw_a_%d",
        .baseTray = {{487, 8}, 50},
        .cookerBoard = {{311, 279}, 51},
        .cookers =
            {{{{100, 38}, 53}, {{236, 43}, 53}, {{112, 156}, 52, Fit::even, 0.9f}, {{240, 156}, 52, Fit::even, 0.9f}}},
        .steam = {80, 0.8f},
        .fire = {80, 0},  // size 0: no fire
        .burntPicture = "ta_beef_burn%d.png",
        .barePicture = "ta_ready_n%d.png",
        .dustbin = {{200, 74}, 50, Fit::even},
        .glasses = {{{{86, 168}, 53, Fit::even}},
                    {{{86, 168}, 53, Fit::even}, {{114, 240}, 52, Fit::even}},
                    {{{86, 168}, 53, Fit::even}, {{114, 240}, 52, Fit::even}, {{137, 316}, 51, Fit::even}}},
        .spout = {{67, 115}, 55, Fit::even},
        .sideSlots = {{{{932, 187}, 55},
                       {{906, 272}, 54, Fit::stretched, 0.85f},
                       {{884, 342}, 53, Fit::stretched, 0.8f}}},
        .sideFlyer = {{958, 105}, 56},
        .sideFlyerPicture = "ta_tap_food_%d.png",
        .hints = usualHints({.base = "Tap on Corn Tortilla.",
                             .raw = "Tap on Sea Food.",
                             .cooker = "Tap on Pan.",
                             .plate = "Tap on Plate.",
                             .drink = "Tap on Soup Bowl.",
                             .topping = "Tap on Chilli Tomato Dip.",
                             .sideMachine = "Tap on Pot.",
                             .side = "Tap on Arroz Con Leche."}),
        .cookSound = "fryer.mp3",
        .drinkSound = "soup.mp3",
        .sideSound = "soup.mp3",
        .looks = looks,
    };
    return tacoKitchen;
}

std::unique_ptr<Scene> Taco::createScene() { return Kitchen::createScene(record()); }

}  // namespace game
