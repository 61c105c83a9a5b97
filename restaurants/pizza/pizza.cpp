/*
 * Describes the pizza kitchen as data and gives it its own dish line and tutorial. The record
 * names pizzaLine, which makes the PizzaLine that moves pizzas from the tray to a plate and on to
 * an oven. PizzaLine reports the moments that the steps in pizzaHints() wait for, so a change to
 * the order of play has to be made in both places.
 */
#include "restaurants/pizza/pizza.h"

#include "kitchens/kitchen.h"
#include "restaurants/pizza/pizza_line.h"

namespace game {
namespace {

constexpr Food veggies = Topping1;
constexpr Food meat = Topping2;

std::unique_ptr<DishLine> pizzaLine(Kitchen& kitchen) { return std::make_unique<PizzaLine>(kitchen); }

// A pizza is topped before it is baked, so its tutorial has its own steps. Drink and side item use the usual ones.
std::vector<HintStep> pizzaHints() {
    using enum Moment;
    using enum HintShows;
    // In the main lesson, the tray is tapped first, then the plate, and last the oven. PizzaLine
    // reports DishOnPlate when the bread lands and RawInCooker when the pizza goes into the oven,
    // and it marks the lesson as learned once a pizza is served.
    std::vector<HintStep> steps{
        {Lesson::MainDish, StageStarts, RawTrayGate, Hidden, "raw_indication.png", "Tap on Pizza Bread."},
        {Lesson::MainDish, DishOnPlate, PlateGate, PictureAndNote, "ready_indication.png", "Tap on Pan."},
        {Lesson::MainDish, RawInCooker, NoGate, Picture, "cook_indication_1.png", ""},
        {Lesson::MainDish, Cooked, CookerGate, PictureAndNote, "cook_indication.png", ""},
        {Lesson::FirstTopping, StageStarts, RawTrayGate, Hidden, "deco_indication.png", "Tap on Veggies."},
        {Lesson::FirstTopping, DishOnPlate, ToppingGate, PictureAndNote, "", ""},
    };
    // Only the texts for the drink and the side item are set, because the loop below drops the
    // usual steps of the other lessons.
    const HintTexts usualTexts{
        .drink = "Tap on Corn Capsicum Soup.", .sideMachine = "Tap on Oven.", .side = "Tap on Dulce De Leche."};
    for (const HintStep& usual : usualHints(usualTexts)) {
        // Without this test the usual steps for the main dish and the first topping would be added
        // to the ones above.
        if (usual.lesson == Lesson::FirstDrink || usual.lesson == Lesson::SideItem) steps.push_back(usual);
    }
    return steps;
}

}  // namespace

const KitchenRecord& Pizza::record() {
    // Each ingredient has its coins at level 1 and the rise per level, so {Main, 18, 4} gives 18,
    // 22 and 26. The z values of the cookers work together with the oven pieces in
    // PizzaLooks::makeCooker: the lower two pizzas at z 1 lie behind all the pieces, and the upper
    // two at z 3 lie between them. Change both together.
    static const KitchenRecord pizzaKitchen{
        .kitchenNo = 9,
        .background = "pizza_table_bg.png",
        .ingredients = {{Main, 18, 4}, {veggies, 12, 2}, {meat, 14, 2}, {Drink, 14, 4}, {Side, 18, 4}},
        .menu = {{Main, "tp_ready", {}},
                 {Drink, "tp_drink_%d", {Drink}},
                 {Main | veggies, "tp_ready_deco_1_%d", {veggies}},
                 {Main | meat, "tp_ready_deco_2_%d", {meat}},
                 {Side, "tp_tap_food_%d", {Side}},
                 {Main | veggies | meat, "tp_ready_deco_1_%d_deco_2_%d", {veggies, meat}}},
        .toppings = {{veggies, 3, "tp_deco_1_%d.png", {{479, 66}, 53, Fit::even}},
                     {meat, 7, "tp_deco_2_%d.png", {{613, 66}, 52, Fit::even}}},
        .sideOpensAt = 11,
        .dishLine = pizzaLine,
        .plateBoard = {{494, 272}, 51},
        .plates = {{{{87, -6}, 2}, {{286, -6}, 2}, {{92, 135}, 1, Fit::even, 0.9f}, {{256, 135}, 1, Fit::even, 0.9f}}},
        .rawTray = {{297, 8}, 52},
        .cookerBoard = {{830, 275}, 50},
        .cookers = {{{{117, 50}, 1, Fit::even, 0.5f},
                     {{279, 50}, 1, Fit::even, 0.5f},
                     {{103, 157}, 3, Fit::even, 0.5f},
                     {{265, 157}, 3, Fit::even, 0.5f}}},
        .burntPicture = "",  // PizzaLine::burntPicture names it after the toppings
        .thrownSize = 0.6f,
        .dustbin = {{853, 40}, 50, Fit::even},
        .glasses = {{{{140, 254}, 53, Fit::even}},
                    {{{140, 254}, 53, Fit::even}, {{212, 304}, 52, Fit::even, 0.9f}},
                    {{{140, 254}, 53, Fit::even},
                     {{212, 304}, 52, Fit::even, 0.9f},
                     {{262, 360}, 51, Fit::even, 0.8f}}},
        .spout = {{117, 400}, 55},
        .sideSlots = {{{{50, 149}, 55, Fit::even}, {{150, 149}, 54, Fit::even}, {{250, 149}, 53, Fit::even}}},
        .sideFlyer = {{110, 88}, 56},
        .sideFlyerPicture = "tp_tap_food_%d.png",
        .sideMachineShrinks = true,
        .hints = pizzaHints(),
        .dropSound = "",
        .cookSound = "pizza_oven.mp3",
        .cookSoundAfter = 0,
        .drinkSound = "soup.mp3",
        .sideSound = "oven.mp3",
        .looks = looks,
    };
    return pizzaKitchen;
}

std::unique_ptr<Scene> Pizza::createScene() { return Kitchen::createScene(record()); }

}  // namespace game
