/*
 * Describes the steak kitchen as data and lets the common Kitchen build the scene from it. The
 * record holds the foods, the menu, the places of everything on the table, the hints and the
 * sounds. Its last field is the function that creates the drawing rules for a given set of
 * equipment, so the common kitchen needs no knowledge of steaks.
 */
#include "restaurants/steak/steak.h"

#include "kitchens/kitchen.h"

namespace game {

const KitchenRecord& Steak::record() {
    // These names stand for the four topping flags of this kitchen. SteakLooks::plate() tests the
    // bare flags, so giving a sauce another flag means changing the attachments there too.
    constexpr Food almondSauce = Topping1;
    constexpr Food chimichurri = Topping2;
    constexpr Food lettuce = Topping3;
    constexpr Food asparagus = Topping4;
    // An ingredient's two numbers are its coins at level 1 and the rise per level: {Main, 22, 4}
    // pays 22, 26 and 30, the same figures the shop lists for Beef. Each menu picture takes the
    // levels of the foods in its braces, in the order of its %d marks: Main at level 2 with almond
    // sauce and lettuce at level 3 gives st_ready_2_deco_1_deco_3_3. Sauces have no mark there and
    // so are missing from the braces. The three glass lists are for one, two and three glasses.
    static const KitchenRecord steakKitchen{
        .kitchenNo = 4,
        .background = "steak_table_bg.png",
        .counters = {50, 48},
        .ingredients = {{Main, 22, 4},
                        {almondSauce, 15, 2},
                        {chimichurri, 17, 2},
                        {lettuce, 19, 2},
                        {asparagus, 21, 2},
                        {Drink, 18, 4},
                        {Side, 22, 4}},
        .menu = {{Main, "st_ready_%d", {Main}},
                 {Drink, "st_drink_%d", {Drink}},
                 {Main | almondSauce, "st_ready_%d_deco_1", {Main}},
                 {Main | chimichurri, "st_ready_%d_deco_2", {Main}},
                 {Side, "st_tap_food_%d", {Side}},
                 {Main | almondSauce | lettuce, "st_ready_%d_deco_1_deco_3_%d", {Main, lettuce}},
                 {Main | lettuce, "st_ready_%d_deco_3_%d", {Main, lettuce}},
                 {Main | asparagus, "st_ready_%d_deco_4_%d", {Main, asparagus}},
                 {Main | chimichurri | asparagus, "st_ready_%d_deco_2_deco_4_%d", {Main, asparagus}}},
        .toppings = {{almondSauce, 3, "st_deco_1_%d.png", {{480, 111}, 53, Fit::even}},
                     {chimichurri, 6, "st_deco_2_%d.png", {{605, 111}, 52, Fit::even}},
                     {lettuce, 10, "st_deco_3_%d.png", {{345, 101}, 51, Fit::even}},
                     {asparagus, 14, "st_deco_4_%d.png", {{752, 101}, 51, Fit::even}}},
        .sideOpensAt = 17,
        .plateBoard = {{530, 300}, 51},
        .plates =
            {{{{88, -20}, 2}, {{276, -21}, 2}, {{102, 116}, 1, Fit::even, 0.9f}, {{264, 116}, 1, Fit::even, 0.9f}}},
        .rawTray = {{94, 10}, 51},
        .rawTrayTapped = "raw_a_%d",
        .cookerBoard = {{190, 257}, 51},
        .cookers = {{{{124, 84}, 53},
                     {{238, 84}, 53},
                     {{156, 196}, 52, Fit::even, 0.95f},
                     {{263, 192}, 52, Fit::even, 0.95f}}},
        .steam = {80, 0.6f},
        .burntPicture = "st_steak_burn%d.png",
        .dustbin = {{234, 51}, 49, Fit::even},
        .machineForEachGlass = true,
        .glasses = {{{{905, 157}, 53, Fit::even, 0.95f}},
                    {{{905, 157}, 53, Fit::even, 0.95f}, {{878, 231}, 52, Fit::even, 0.9f}},
                    {{{905, 157}, 53, Fit::even, 0.95f},
                     {{878, 231}, 52, Fit::even, 0.9f},
                     {{856, 308}, 51, Fit::even, 0.85f}}},
        .sideSlots = {{{{790, 164}, 55},
                       {{771, 246}, 54, Fit::stretched, 0.9f},
                       {{753, 320}, 53, Fit::stretched, 0.8f}}},
        .sideFlyer = {{918, 114}, 56},
        .sideFlyerPicture = "st_tap_food_%d.png",
        .hints = usualHints({.raw = "Tap on Beef.",
                             .cooker = "Tap on Griller.",
                             .plate = "Tap on Plate.",
                             .drink = "Tap on Beer.",
                             .topping = "Tap on Smoky almond sauce.",
                             .sideMachine = "Tap on Oven.",
                             .side = "Tap on Cupcake."}),
        .dropSound = "",
        .cookSound = "grill.mp3",
        .drinkSound = "drink.mp3",
        .drinkSoundLoops = false,
        .sideSound = "oven.mp3",
        .looks = looks,
    };
    return steakKitchen;
}

// The record is a function's static object, so the reference handed to the kitchen stays valid
// after this call returns.
std::unique_ptr<Scene> Steak::createScene() { return Kitchen::createScene(record()); }

}  // namespace game
