/*
 * Looks up dishes by their set of parts and supplies a menu and tutorial steps that restaurants
 * can share. usualMenu builds picture names from a prefix, and usualHints ties texts and pictures
 * to lessons, moments and gates.
 */
#include "kitchens/kitchen_record.h"

#include <algorithm>

namespace game {

// The set must match exactly: Main | Topping1 is 6 and doesn't find the dish for Main, which is 2.
// The pointer leads into menu and may dangle once menu changes.
const Dish* KitchenRecord::dish(Food food) const {
    const auto found = std::ranges::find(menu, food, &Dish::food);
    return found == menu.end() ? nullptr : &*found;
}

// Each dish lists its parts in the order of the numbers in its picture name, as Equipment::fill
// needs them.
std::vector<Dish> usualMenu(const std::string& prefix) {
    return {{Main, prefix + "_ready_%d", {Main}},
            {Drink, prefix + "_drink_%d", {Drink}},
            {Main | Topping1, prefix + "_ready_%d_deco_1_%d", {Main, Topping1}},
            {Main | Topping2, prefix + "_ready_%d_deco_2_%d", {Main, Topping2}},
            {Side, prefix + "_tap_food_%d", {Side}},
            {Main | Topping1 | Topping2, prefix + "_ready_%d_deco_1_%d_deco_2_%d", {Main, Topping1, Topping2}}};
}

std::vector<HintStep> usualHints(const HintTexts& texts) {
    using enum Moment;
    using enum HintShows;
    // In the topping lesson the raw tray is left out once food is cooking and comes back after
    // burnt food is gone, so that the player can start over.
    const Gates cooking = BaseTrayGate | RawTrayGate | CookerGate;
    std::vector<HintStep> steps{
        {Lesson::MainDish, BaseOnPlate, RawTrayGate, PictureAndNote, "raw_indication.png", texts.raw},
        {Lesson::MainDish, RawInCooker, NoGate, Picture, "cook_indication_1.png", texts.cooker},
        {Lesson::MainDish, Cooked, CookerGate, PictureAndNote, "cook_indication.png", ""},
        {Lesson::MainDish, DishOnPlate, PlateGate, PictureAndNote, "ready_indication.png", texts.plate},
        {Lesson::FirstDrink, StageStarts, GlassGate, PictureAndNote, "drink_indication.png", texts.drink},
        {Lesson::FirstTopping, StageStarts, cooking, Hidden, "deco_indication.png", texts.topping},
        {Lesson::FirstTopping, RawInCooker, BaseTrayGate | CookerGate, Hidden, "", ""},
        {Lesson::FirstTopping, BurntFoodGone, cooking, Hidden, "", ""},
        {Lesson::FirstTopping, DishOnPlate, BaseTrayGate | ToppingGate, PictureAndNote, "", ""},
        {Lesson::SideItem, StageStarts, SideMachineGate, Hidden, "tap_machine_indication.png", texts.sideMachine},
        {Lesson::SideItem, SideStarted, NoGate, Picture, "tap_machine_indication_1.png", texts.side},
        {Lesson::SideItem, SideMade, SideSlotGate, PictureAndNote, "tap_food_indication.png", ""},
    };
    // Without a base text, the main dish lesson starts at the raw tray instead of the base tray.
    steps.push_back(texts.base.empty()
                        ? HintStep{Lesson::MainDish, StageStarts, RawTrayGate, Hidden, "raw_indication.png", texts.raw}
                        : HintStep{Lesson::MainDish, StageStarts, BaseTrayGate, Hidden, texts.basePicture, texts.base});
    return steps;
}

}  // namespace game
