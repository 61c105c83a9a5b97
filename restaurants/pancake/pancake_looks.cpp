#include "engine/text_format.h"
#include "kitchens/kitchen.h"
#include "kitchens/machine_looks.h"
#include "restaurants/pancake/pancake.h"

namespace game {
namespace {

class PancakeLooks final : public Looks {
public:
    explicit PancakeLooks(const Equipment& equipment) : Looks(equipment, "pc") {}

    Attachments plate(Food food) const override {
        if (food == Nothing) return {};
        Attachments layers = numbered("pc_ready_cook_", 2);
        int number = 0;
        for (const Food topping : {Topping1, Topping2, Topping3, Topping4}) {
            ++number;
            if (food & topping) layers.push_back(format("pc_ready_deco_%d_%d", number, equipment_.level(topping)));
        }
        return layers;
    }

    // The batter drips and bubbles until it is done; what it turns into lies on it.
    Attachments cooker(Cooking state, int) const override {
        if (state == Cooking::Free) return {};
        Attachments layers{format("pc_cook_%d_1", equipment_.level(Main))};
        if (state == Cooking::Raw) add(layers, numbered("pc_cook_fall_", 6));
        if (state != Cooking::Raw) layers.push_back("pc_cook_2");
        if (state == Cooking::Burnt) layers.push_back("pc_cook_3");
        return layers;
    }

    Attachments glass(Filling state) const override {
        const std::string glass = format("pc_drink_%d", equipment_.level(Drink));
        Attachments layers{glass + "_back", glass + "_front"};
        if (state != Filling::Empty) layers.push_back(glass + "_half");
        if (state == Filling::Full) layers.push_back(glass);
        return layers;
    }

    // The wine runs from the tap of the barrel behind the glass.
    std::unique_ptr<MachineLook> glassMachine(Kitchen& kitchen, Skeleton* glass, int number) const override {
        constexpr float tap = 410;
        const Place& place = kitchen.record.glasses[equipment_.GlassMachineValue - 1][number - 1];
        auto look = std::make_unique<FigureMachine>(glass, Point{5, 40});
        look->streams = {kitchen.addParticles("red_juice.plist", {})};
        Kitchen::place(look->streams[0], {{place.at.x, tap}, place.z});
        look->streams[0]->scale = {1, 0.6f * state().scaleY};
        return look;
    }

    std::unique_ptr<MachineLook> sideMachine(Kitchen& kitchen) const override {
        return makeGrowingOven(kitchen, {{900, 114}, 49, Fit::even}, {95, 32});
    }
};

}  // namespace

std::unique_ptr<Looks> Pancake::looks(const Equipment& equipment) { return std::make_unique<PancakeLooks>(equipment); }

}  // namespace game
