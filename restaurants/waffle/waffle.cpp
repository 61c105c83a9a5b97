/*
 * Describes the waffle kitchen as data and has the common Kitchen build the scene from it. The
 * record brings together the foods, menu, places, hints and sounds, and the looks function that
 * creates the drawing rules for the equipment. The drink machine is given here as two pictures,
 * not by a method of the looks.
 */
#include "restaurants/waffle/waffle.h"

#include "kitchens/kitchen.h"

namespace game {

const KitchenRecord& Waffle::record() {
    // The number in each topping's picture names follows its flag, and WaffleLooks::plate() relies
    // on the same order.
    constexpr Food chocolate = Topping1;
    constexpr Food strawberry = Topping2;
    constexpr Food banana = Topping3;
    constexpr Food cream = Topping4;
    // The waffle's own level appears in no menu picture, so Main is missing from the braces:
    // chocolate at level 2 with banana at level 3 gives wa_ready_deco_1_2_deco_3_3. Main still
    // pays by level, {26, 4} making 26, 30 and 34 coins. The menu pairs chocolate with banana and
    // strawberry with cream, and has no other pair. Both parts of the drink machine share one
    // point, at 52 and 54, and the glasses' 53 falls between them. Each glass count has its own
    // full list, because the first glass moves from 840 to 798 to 776 as more are added.
    static const KitchenRecord waffleKitchen{
        .kitchenNo = 5,
        .background = "waffle_table_bg.png",
        .counters = {50, 48},
        .drinkMachineParts = {{"drink_machine_%d.png", {{836, 372}, 52}}, {"drink_machine_top.png", {{836, 372}, 54}}},
        .ingredients = {{Main, 26, 4},
                        {chocolate, 18, 2},
                        {strawberry, 20, 2},
                        {banana, 22, 2},
                        {cream, 24, 2},
                        {Drink, 22, 4},
                        {Side, 26, 4}},
        .menu = {{Main, "wa_ready", {}},
                 {Drink, "wa_drink_%d", {Drink}},
                 {Main | chocolate, "wa_ready_deco_1_%d", {chocolate}},
                 {Main | strawberry, "wa_ready_deco_2_%d", {strawberry}},
                 {Side, "wa_tap_food_%d", {Side}},
                 {Main | banana, "wa_ready_deco_3_%d", {banana}},
                 {Main | chocolate | banana, "wa_ready_deco_1_%d_deco_3_%d", {chocolate, banana}},
                 {Main | cream, "wa_ready_deco_4_%d", {cream}},
                 {Main | strawberry | cream, "wa_ready_deco_2_%d_deco_4_%d", {strawberry, cream}}},
        .toppings = {{chocolate, 3, "wa_deco_1_%d.png", {{460, 105}, 53, Fit::even}},
                     {strawberry, 6, "wa_deco_2_%d.png", {{591, 105}, 52, Fit::even}},
                     {banana, 10, "wa_deco_3_%d.png", {{331, 111}, 51, Fit::even}},
                     {cream, 14, "wa_deco_4_%d.png", {{722, 111}, 51, Fit::even}}},
        .sideOpensAt = 17,
        .plateBoard = {{547, 276}, 51},
        .plates =
            {{{{102, -15}, 2}, {{299, -14}, 2}, {{114, 110}, 1, Fit::even, 0.9f}, {{292, 112}, 1, Fit::even, 0.9f}}},
        .rawTray = {{160, 8}, 49},
        .cookerBoard = {{190, 257}, 51},
        .cookers = {{{{103, 47}, 53},
                     {{240, 48}, 53},
                     {{137, 172}, 52, Fit::even, 0.95f},
                     {{268, 170}, 52, Fit::even, 0.95f}}},
        .steam = {80, 0.6f},
        .burntPicture = "wa_Waffle_burn%d.png",
        .dustbin = {{37, 74}, 49, Fit::even},
        .machineForEachGlass = true,
        .glasses = {{{{840, 310}, 53, Fit::even}},
                    {{{798, 310}, 53, Fit::even}, {{872, 310}, 53, Fit::even}},
                    {{{776, 310}, 53, Fit::even}, {{840, 312}, 53, Fit::even}, {{902, 314}, 53, Fit::even}}},
        .sideSlots = {{{{926, 200}, 53, Fit::even}, {{812, 190}, 54, Fit::even}, {{883, 120}, 55, Fit::even}}},
        .sideFlyer = {{918, 114}, 56, Fit::even},
        .sideFlyerPicture = "wa_tap_food_%d.png",
        .hints = usualHints({.raw = "Tap on Waffle Better.",
                             .cooker = "Tap on Waffle Maker.",
                             .plate = "Tap on Plate.",
                             .drink = "Tap on Milk Shake.",
                             .topping = "Tap on Chocolate Syrup.",
                             .sideMachine = "Tap on Oven.",
                             .side = "Tap on Key Lime Pie."}),
        .dropSound = "",
        .cookSound = "fryer.mp3",
        .drinkSound = "drink.mp3",
        .drinkSoundLoops = false,
        .sideSound = "oven.mp3",
        .looks = looks,
    };
    return waffleKitchen;
}

// The kitchen gets a reference to a static record, built on the first call and valid for the rest
// of the run.
std::unique_ptr<Scene> Waffle::createScene() { return Kitchen::createScene(record()); }

}  // namespace game
