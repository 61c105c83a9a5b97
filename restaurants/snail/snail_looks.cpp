/*
 * Chooses the attachments for the snail kitchen's pans, plates and cups, and builds its coffee
 * streams and oven. Where the usual looks nearly fit, the methods call the base class first and
 * then change its result.
 */
#include "engine/text_format.h"
#include "kitchens/kitchen.h"
#include "kitchens/machine_looks.h"
#include "restaurants/snail/snail.h"

namespace game {
namespace {

class SnailLooks final : public Looks {
public:
    explicit SnailLooks(const Equipment& equipment) : Looks(equipment, "sn") {}

    Attachments cooker(Cooking state, int) const override {
        Attachments batch;
        if (state == Cooking::Free) return batch;
        for (int snail = 1; snail <= 6; ++snail) {
            // The number of the cooking state is part of the name, so the order of the values in
            // Cooking must match the pictures. All six snails in a pan share one level and one
            // state.
            batch.push_back(format("sn_cook_%d_%d_%d", snail, equipment_.level(Main), static_cast<int>(state)));
        }
        return batch;
    }

    // The best garlic parsley has two attachments: the butter and the herbs on it.
    Attachments plate(Food food) const override {
        Attachments layers = Looks::plate(food);
        if (food & Topping2 && equipment_.level(Topping2) == 3) {
            // This relies on the base class adding Topping2 last: its single attachment is taken
            // off and the two parts are put in its place.
            layers.pop_back();
            add(layers, numbered("sn_ready_deco_2_3_", 2));
        }
        return layers;
    }

    Attachments glass(Filling state) const override {
        Attachments layers{format("sn_drink_cup_%d", equipment_.level(Drink))};
        // The pouring coffee is shown only while the cup is being filled; a full cup shows the
        // coffee instead.
        if (state == Filling::Running) layers.push_back("sn_drink_pour");
        if (state == Filling::Full) layers.push_back(format("sn_drink_coffee_%d", equipment_.level(Drink)));
        return layers;
    }

    // The coffee maker behind the cups is a single picture; each cup has its own stream of coffee.
    std::unique_ptr<MachineLook> glassMachine(Kitchen& kitchen, Skeleton* cup, int number) const override {
        auto look = Looks::glassMachine(kitchen, cup, number);
        // The assignment replaces any streams the base look may have had.
        look->streams = {addStream(kitchen, "CoffeeParticle.plist", cup, 123)};
        return look;
    }

    std::unique_ptr<MachineLook> sideMachine(Kitchen& kitchen) const override {
        return makeGrowingOven(kitchen, {{939, 92}, 49, Fit::even}, {22, 74});
    }
};

}  // namespace

std::unique_ptr<Looks> Snail::looks(const Equipment& equipment) { return std::make_unique<SnailLooks>(equipment); }

}  // namespace game
