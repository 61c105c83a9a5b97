/*
 * Describes the chuck steak kitchen as data for the shared Kitchen: the steak is Main, two side
 * vegetables take the place of toppings, and soup is served as the drink. Fields that are not
 * named here, such as baseTray, keep the defaults of KitchenRecord.
 */
#include "restaurants/chuck_steak/chuck_steak.h"

#include "kitchens/kitchen.h"

namespace game {

const KitchenRecord& ChuckSteak::record() {
    // Beans open at 3, potato at 7 and the ice cream at 11. As the usual menu knows toppings by
    // number, swapping these two names would exchange prices and pictures but leave the menu as it
    // is.
    constexpr Food beans = Topping1;
    constexpr Food potato = Topping2;
    // Prices rise by the second number: the steak earns 14, 18, 22 and the beans 9, 11, 13, as the
    // shop also states. In the layouts for several glasses the second is drawn at 0.9 and the
    // third at 0.8 of full size.
    static const KitchenRecord chuckSteakKitchen{
        .kitchenNo = 12,
        .background = "chuck_steak_bg.png",
        .ingredients = {{Main, 14, 4}, {beans, 9, 2}, {potato, 11, 2}, {Drink, 11, 4}, {Side, 14, 4}},
        .menu = usualMenu("cs"),
        .toppings = {{beans, 3, "cs_deco_1_%d.png", {{562, 274}, 53, Fit::even}},
                     {potato, 7, "cs_deco_2_%d.png", {{562, 365}, 52, Fit::even}}},
        .sideOpensAt = 11,
        .plateBoard = {{804, 284}, 51},
        .plates = {{{{94, -12}, 2},
                    {{278, -12}, 2},
                    {{80, 128}, 1, Fit::stretched, 0.9f},
                    {{242, 128}, 1, Fit::stretched, 0.9f}}},
        .rawTray = {{271, 52}, 52},
        .cookerBoard = {{331, 294}, 51},
        .cookers = {{{{101, 55}, 53},
                     {{254, 55}, 53},
                     {{123, 157}, 52, Fit::stretched, 0.9f},
                     {{258, 157}, 52, Fit::stretched, 0.9f}}},
        .burntPicture = "cs_ChuckSteak_burn%d.png",
        .dustbin = {{405, 112}, 50, Fit::even},
        .glasses = {{{{93, 167}, 53, Fit::even}},
                    {{{93, 167}, 53, Fit::even}, {{124, 260}, 52, Fit::even, 0.9f}},
                    {{{93, 167}, 53, Fit::even}, {{124, 260}, 52, Fit::even, 0.9f}, {{150, 340}, 51, Fit::even, 0.8f}}},
        .spout = {{102, 95}, 55},
        .sideSlots = {{{{720, 47}, 55, Fit::even}, {{834, 47}, 54, Fit::even}, {{949, 47}, 53, Fit::even}}},
        .sideFlyer = {{565, 110}, 56},
        .sideFlyerPicture = "cs_tap_food_%d.png",
        .hints = usualHints({.raw = "Tap on Meat.",
                             .cooker = "Tap on Pan.",
                             .plate = "Tap on Plate.",
                             .drink = "Tap on Soup.",
                             .topping = "Tap on French Beans.",
                             .sideMachine = "Tap on Icecream Container.",
                             .side = "Tap on Icecream Cone."}),
        .cookSound = "fryer.mp3",
        .drinkSound = "soup.mp3",
        .sideSound = "freezer.mp3",
        .looks = looks,
    };
    return chuckSteakKitchen;
}

std::unique_ptr<Scene> ChuckSteak::createScene() { return Kitchen::createScene(record()); }

}  // namespace game
