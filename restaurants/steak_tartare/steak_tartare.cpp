/*
 * Describes the steak tartare kitchen as data, from which the common Kitchen builds the scene. It
 * takes the usual menu and hints, and adds its own places, pictures and sounds. The drawing rules
 * come in through the looks function in the last field.
 */
#include "restaurants/steak_tartare/steak_tartare.h"

#include "kitchens/kitchen.h"

namespace game {

const KitchenRecord& SteakTartare::record() {
    // Egg and fries are the two toppings here, and the numbers in their picture names, 1 and 2,
    // follow the flags.
    constexpr Food egg = Topping1;
    constexpr Food fries = Topping2;
    // The prefix given to usualMenu() must be the one SteakTartareLooks passes to its base, so
    // that orders and kitchen use the same set of pictures. Egg, {15, 2}, pays 15, 17 and 19 coins
    // at its three levels, as the shop shows. Egg opens at 3, fries at 7 and the salad side at 11.
    // The cookers are listed left, right, left, right, and SteakTartareLooks::cooker() picks the
    // knife's side by odd or even number, so keep that order.
    static const KitchenRecord tartareKitchen{
        .kitchenNo = 14,
        .background = "steak_tartare_bg.png",
        .ingredients = {{Main, 22, 4}, {egg, 15, 2}, {fries, 17, 2}, {Drink, 18, 4}, {Side, 22, 4}},
        .menu = usualMenu("se"),
        .toppings = {{egg, 3, "se_deco_1_%d.png", {{598, 106}, 53, Fit::even}},
                     {fries, 7, "se_deco_2_%d.png", {{781, 103}, 52, Fit::even}}},
        .sideOpensAt = 11,
        .plateBoard = {{668, 293}, 51},
        .plates =
            {{{{102, -22}, 2}, {{284, -14}, 2}, {{94, 126}, 1, Fit::even, 0.9f}, {{262, 130}, 1, Fit::even, 0.9f}}},
        .rawTray = {{414, 30}, 52},
        .cookerBoard = {{332, 296}, 51},
        .cookers =
            {{{{103, 55}, 53}, {{239, 55}, 53}, {{120, 164}, 52, Fit::even, 0.9f}, {{246, 164}, 52, Fit::even, 0.9f}}},
        .steam = {},  // no steam from a chopping board
        .smoke = {},
        .fire = {},
        .burntPicture = "se_SteakTartare_burn%d.png",
        .dustbin = {{237, 62}, 50, Fit::even},
        .glasses = {{{{83, 167}, 53, Fit::even}},
                    {{{83, 167}, 53, Fit::even}, {{114, 260}, 52, Fit::even, 0.9f}},
                    {{{83, 167}, 53, Fit::even}, {{114, 260}, 52, Fit::even, 0.9f}, {{140, 340}, 51, Fit::even, 0.8f}}},
        .spout = {{102, 95}, 55},
        .sideSlots = {{{{941, 177}, 55, Fit::even},
                       {{907, 267}, 54, Fit::even, 0.9f},
                       {{881, 350}, 53, Fit::even, 0.8f}}},
        .sideFlyer = {{932, 10}, 56},
        .sideFlyerPicture = "se_tap_food_%d.png",
        .hints = usualHints({.raw = "Tap on Meat.",
                             .cooker = "Tap on Pan.",
                             .plate = "Tap on Plate.",
                             .drink = "Tap on Soup.",
                             .topping = "Tap on Egg.",
                             .sideMachine = "Tap on Salad Container.",
                             .side = "Tap on Salad Cone."}),
        .dropSound = "",
        .cookSound = "fry.mp3",
        .drinkSound = "soup.mp3",
        .sideSound = "veg_cutter.mp3",
        .looks = looks,
    };
    return tartareKitchen;
}

std::unique_ptr<Scene> SteakTartare::createScene() { return Kitchen::createScene(record()); }

}  // namespace game
