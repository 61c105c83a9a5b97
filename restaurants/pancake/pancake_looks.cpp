/*
 * Chooses the attachments and machines that show the state of the pancake kitchen. Each method
 * works out the full list of layers from the state and the equipment levels, and keeps nothing
 * between calls.
 */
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
        add(layers, toppings("pc_ready_deco_", food));
        return layers;
    }

    // The batter drips and bubbles until it is done; the finished or burnt pancake is drawn over it.
    Attachments cooker(Cooking state, int) const override {
        if (state == Cooking::Free) return {};
        // The layers depend on the state: a burnt pancake at level 2 gets pc_cook_2_1, pc_cook_2
        // and pc_cook_3, while a raw one gets pc_cook_2_1 and the falling batter.
        Attachments layers{format("pc_cook_%d_1", equipment_.level(Main))};
        if (state == Cooking::Raw) add(layers, numbered("pc_cook_fall_", 6));
        if (state != Cooking::Raw) layers.push_back("pc_cook_2");
        if (state == Cooking::Burnt) layers.push_back("pc_cook_3");
        return layers;
    }

    Attachments glass(Filling state) const override {
        const std::string glass = format("pc_drink_%d", equipment_.level(Drink));
        Attachments layers{glass + "_back", glass + "_front"};
        // A full glass keeps the half layer and adds the full one to it.
        if (state != Filling::Empty) layers.push_back(glass + "_half");
        if (state == Filling::Full) layers.push_back(glass);
        return layers;
    }

    // The wine pours from the tap of the barrel behind the glass.
    std::unique_ptr<MachineLook> glassMachine(Kitchen& kitchen, Skeleton* glass, int) const override {
        // The machine is built on the glass's own skeleton, and the stream is attached to that
        // glass too, so each glass pours by itself.
        auto look = std::make_unique<FigureMachine>(glass, Point{5, 40});
        look->streams = {addStream(kitchen, "red_juice.plist", glass, 410)};
        return look;
    }

    std::unique_ptr<MachineLook> sideMachine(Kitchen& kitchen) const override {
        return makeGrowingOven(kitchen, {{900, 114}, 49, Fit::even}, {95, 32});
    }
};

}  // namespace

std::unique_ptr<Looks> Pancake::looks(const Equipment& equipment) { return std::make_unique<PancakeLooks>(equipment); }

}  // namespace game
