/*
 * Names the pictures of the burger kitchen according to the equipment levels, and builds its two
 * machines. Most of the work is stacking layers, such as a burger on a plate from the lower bun up
 * to the top one. The cola machine comes in two classes, and the better one adds an animation to
 * what SpoutMachine does.
 */
#include <bit>

#include "engine/text_format.h"
#include "kitchens/kitchen.h"
#include "kitchens/machine_looks.h"
#include "restaurants/burger/burger.h"

namespace game {
namespace {

// The best cola machine, which shakes while it runs.
class ShakingMachine final : public SpoutMachine {
public:
    using SpoutMachine::SpoutMachine;

    void starts(float seconds) override {
        SpoutMachine::starts(seconds);
        // This animation has no end of its own, so it runs until rests() stops it.
        front_->run(framesForever({kitchen_.own("drink_machine_3.png"), kitchen_.own("drink_machine_3_1.png")}, 0.2f));
    }

    void rests() override {
        SpoutMachine::rests();
        // Stop first, then set the picture: a running animation would replace it again, and
        // stopping alone could leave the shaken frame.
        front_->stopActions();
        front_->setPicture(kitchen_.own("drink_machine_3.png"));
    }
};

class BurgerLooks final : public Looks {
public:
    explicit BurgerLooks(const Equipment& equipment) : Looks(equipment, "bu") {}

    Attachments rawTray() const override { return rawPieces({6, 6, 6}); }

    Attachments baseTray() const override {
        return {format("bu_base_1_%d", equipment_.level(Base)), format("bu_base_2_%d", equipment_.level(Base))};
    }

    Attachments plate(Food food) const override {
        if (food == Nothing) return {};
        // Layers go from bottom to top. The lower bun is added for food of any kind, without a
        // test for Base.
        Attachments layers{"bu_ready_base"};
        if (food & Main) layers.push_back("bu_ready_cook");
        if (food & Topping1) layers.push_back("bu_ready_deco_1");
        if (food & Topping2) layers.push_back("bu_ready_deco_2");
        if (food & Topping3) layers.push_back(format("bu_ready_deco_3_%d", equipment_.level(Topping3)));
        // A bun alone gives 1, with a patty 2, with one topping 3. Two toppings would give 4,
        // which is cut to 3, the highest top bun picture asked for.
        const int height = std::min(std::popcount(food), 3);  // the top bun lies higher on more ingredients
        layers.push_back(format("bu_ready_top_%d_%d", height, equipment_.level(Base)));
        return layers;
    }

    Attachments inTurn(Cooking state) const override {
        return state == Cooking::Free ? Attachments{} : numbered("bu_cook_oil_", 3);
    }

    std::unique_ptr<MachineLook> drinkMachine(Kitchen& kitchen) const override {
        Sprite* back = kitchen.addPicture(kitchen.own("drink_machine.png"), {{71, 84}, 54});
        const Point glass{90, 86};
        const Point clock{32, 42};
        // Values 1 and 2 get the still machine; from 3 on it shakes. Places and the front picture
        // are the same for both.
        if (equipment_.GlassMachineValue < 3) {
            return std::make_unique<SpoutMachine>(kitchen, back, glass, "drink_machine_1.png", clock);
        }
        return std::make_unique<ShakingMachine>(kitchen, back, glass, "drink_machine_1.png", clock);
    }

    std::unique_ptr<MachineLook> sideMachine(Kitchen& kitchen) const override {
        return makeOven(kitchen, {{948, 94}, 50, Fit::even}, {80, 38});
    }
};

}  // namespace

std::unique_ptr<Looks> Burger::looks(const Equipment& equipment) { return std::make_unique<BurgerLooks>(equipment); }

}  // namespace game
