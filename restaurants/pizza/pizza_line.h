// The dish line of the pizza restaurant. Other dishes are cooked and then topped; a pizza is topped on a plate first, a
// tap on the plate moves it into an oven, and a tap on the oven serves it.
#pragma once

#include "kitchens/dish_line.h"

namespace game {

class PizzaLine final : public DishLine {
public:
    using DishLine::DishLine;

private:
    void takeRaw() override;
    bool FoodAction(Plate& plate, Point at) override;
    bool takeOut(Cooker& oven, Point at) override;
    std::string burntPicture(Food pizza) const override;
    bool cookingIsHeard() const override;
};

}  // namespace game
