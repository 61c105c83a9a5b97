/*
 * Chooses the attachments for the waffle kitchen, extending what Looks returns for the cooker and
 * the side slots and replacing it for the plate and glasses. The waffle itself looks the same at
 * each level, so levels show in the toppings, the milkshake and the waffle maker.
 */
#include "engine/text_format.h"
#include "kitchens/kitchen.h"
#include "kitchens/machine_looks.h"
#include "restaurants/waffle/waffle.h"

namespace game {
namespace {

class WaffleLooks final : public Looks {
public:
    explicit WaffleLooks(const Equipment& equipment) : Looks(equipment, "wa") {}

    Attachments plate(Food food) const override {
        if (food == Nothing) return {};
        Attachments layers{"wa_ready_cook"};
        if (food & Topping1) layers.push_back("wa_ready_deco_1");  // drawn below the syrup's own attachment
        if (food & Topping2) layers.push_back("wa_ready_deco_2");
        add(layers, toppings("wa_ready_deco_", food));
        return layers;
    }

    // The waffle maker is closed and its lamps blink while it bakes.
    Attachments cooker(Cooking state, int number) const override {
        Attachments layers = Looks::cooker(state, number);
        // The maker is added in each state, also when no waffle is in it. While baking, its name
        // carries the cooker upgrade less one, so a value of 2 gives wa_cook_machine_2_1.
        layers.push_back(state == Cooking::Raw ? format("wa_cook_machine_2_%d", equipment_.NoOfFrayer - 1)
                                               : "wa_cook_machine_2");
        return layers;
    }

    // The empty list for the other states leaves no lamps to blink.
    Attachments inTurn(Cooking state) const override {
        return state == Cooking::Raw ? numbered("wa_light_", 3) : Attachments{};
    }

    Attachments glass(Filling state) const override {
        if (state == Filling::Empty) return {};
        if (state == Filling::Running) return {"wa_drink_half"};
        // Indexed by level less one, so the level must be 1 to 3: level 1 has no decoration, level
        // 2 has one and level 3 has three.
        constexpr int decorations[] = {0, 1, 3};
        Attachments layers = numbered("wa_drink_deco", decorations[equipment_.level(Drink) - 1]);
        layers.push_back("wa_drink_full");
        return layers;
    }

    Attachments sideSlot(bool full) const override {
        Attachments layers = Looks::sideSlot(full);
        // The pie's plate comes and goes with the pie.
        if (full) layers.push_back("wa_tap_food_plate");
        return layers;
    }

    std::unique_ptr<MachineLook> sideMachine(Kitchen& kitchen) const override {
        return makeOven(kitchen, {{892, 74}, 49, Fit::even}, {22, 74});
    }
};

}  // namespace

std::unique_ptr<Looks> Waffle::looks(const Equipment& equipment) { return std::make_unique<WaffleLooks>(equipment); }

}  // namespace game
