/*
 * Moves a pizza from the tray to a plate, from there to an oven, and then to a guest or the
 * dustbin. Each step gives up without changing anything when there is no room for the pizza.
 */
#include "restaurants/pizza/pizza_line.h"

#include <algorithm>

#include "kitchens/kitchen.h"
#include "restaurants/pizza/oven.h"

namespace game {

void PizzaLine::takeRaw() {
    Plate* empty = firstPlate(Nothing);
    if (!empty) return;
    fill(*empty, Main);
    kitchen_.tutorial.happened(Moment::DishOnPlate);
}

bool PizzaLine::FoodAction(Plate& plate, Point) {
    Cooker* oven = freeCooker();
    if (!oven) return false;
    // Cook first: emptying the plate would lose the food that goes into the oven.
    cook(*oven, plate.food);
    fill(plate, Nothing);
    kitchen_.tutorial.happened(Moment::RawInCooker);
    return true;
}

bool PizzaLine::takeOut(Cooker& oven, Point at) {
    if (kitchen_.serving.serve(oven.food, at)) {
        kitchen_.tutorial.learned(Lesson::MainDish);
        return true;
    }
    // If no guest takes the pizza, the first tap leaves it in place and a second tap throws it
    // away.
    if (!isSecondTap(oven.figure)) return false;
    DustbinAction(oven.food, at);
    return true;
}

std::string PizzaLine::burntPicture(Food pizza) const { return pizzaPicture(kitchen_.equipment, "tp_burn", pizza); }

bool PizzaLine::cookingIsHeard() const {
    return std::ranges::any_of(cookers(), [](const Cooker& oven) { return oven.state != Cooking::Free; });
}

}  // namespace game
