/*
 * Chooses the pictures for plates, pans and the two machines of the fritters kitchen.
 * Fritters::looks() creates the object, and its methods build lists of picture names from the food
 * or cooking state and the equipment levels.
 */
#include "engine/text_format.h"
#include "kitchens/kitchen.h"
#include "kitchens/machine_looks.h"
#include "restaurants/fritters/fritters.h"

namespace game {
namespace {

class FrittersLooks final : public Looks {
public:
    explicit FrittersLooks(const Equipment& equipment) : Looks(equipment, "cf") {}

    // The fritters lie between the back and the front of the veggies, so the order matters. With
    // fritters on level 3 and veggies on level 2, the list is cf_ready_deco_1_2_back, the four
    // cf_ready_cook_1_ pictures, cf_ready_cook_2, cf_ready_cook_3 and cf_ready_deco_1_2_front.
    // Ketchup comes last.
    Attachments plate(Food food) const override {
        if (food == Nothing) return {};
        const int fritters = equipment_.level(Main);
        const std::string veggies = format("cf_ready_deco_1_%d_", equipment_.level(Topping1));
        Attachments layers;
        if (food & Topping1) layers.push_back(veggies + "back");
        add(layers, numbered("cf_ready_cook_1_", 4));
        for (int more = 2; more <= fritters; ++more) layers.push_back(format("cf_ready_cook_%d", more));
        if (food & Topping1) layers.push_back(veggies + "front");
        if (food & Topping2) layers.push_back(format("cf_ready_deco_2_%d", equipment_.level(Topping2)));
        return layers;
    }

    Attachments cooker(Cooking state, int) const override {
        if (state == Cooking::Free) return {};
        return {"cf_cook_oil", format("cf_cook_%d", static_cast<int>(state))};
    }

    std::unique_ptr<MachineLook> drinkMachine(Kitchen& kitchen) const override {
        const int soup = equipment_.level(Drink);
        // Better soup has more pictures: level 2 asks for three. The pot itself follows a separate
        // upgrade and is added after them.
        Attachments pot = numbered(format("cf_drink_food_%d_", soup), soup + 1);
        pot.push_back(format("cf_drink_machine_%d", equipment_.GlassMachineValue));
        return std::make_unique<FigureMachine>(kitchen, "drink_machine", Place{{826, 18}, 50}, Point{8, 70}, pot);
    }

    std::unique_ptr<MachineLook> sideMachine(Kitchen& kitchen) const override {
        return std::make_unique<MovingMachine>(kitchen, Place{{960, 7}, 50}, Point{10, 50},
                                               Attachments{format("cf_tap_machine_%d", equipment_.sideSlots)},
                                               halves("cf_tap_food_", 4));
    }
};

}  // namespace

std::unique_ptr<Looks> Fritters::looks(const Equipment& equipment) {
    return std::make_unique<FrittersLooks>(equipment);
}

}  // namespace game
