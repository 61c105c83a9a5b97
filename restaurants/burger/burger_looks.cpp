#include <bit>

#include "engine/text_format.h"
#include "kitchens/kitchen.h"
#include "restaurants/burger/burger.h"

namespace game {
namespace {

// A glass stands under the spout and fills; the best machine shakes while it works.
class ColaMachine final : public MachineLook {
public:
    ColaMachine(Kitchen& kitchen, bool shakes)
        : machine_(kitchen.place(kitchen.addSprite("bu_drink_machine.png", {}), {{71, 84}, 54})),
          glass_(machine_->addSprite("bu_drink_glass_1.png", {90, 86})),
          face_(machine_->addSprite("bu_drink_machine_1.png", machine_->centre())),
          shakes_(shakes) {
        glass_->addSprite("bu_drink_glass_front.png", glass_->centre());
    }

    Node* node() const override { return machine_; }
    Node* clockHolder() const override { return face_; }
    Point clockPlace() const override { return {58, 190}; }

    void starts(float seconds) override {
        const auto fillTo = [this](const char* picture) {
            return call([this, picture] { glass_->setPicture(picture); });
        };
        glass_->run(
            sequence(wait(0.1f), fillTo("bu_drink_glass_2.png"), wait(seconds - 0.1f), fillTo("bu_drink_glass_3.png")));
        if (shakes_) face_->run(framesForever({"bu_drink_machine_3.png", "bu_drink_machine_3_1.png"}, 0.2f));
    }

    void rests() override {
        glass_->stopActions();
        glass_->setPicture("bu_drink_glass_1.png");
        face_->stopActions();
        if (shakes_) face_->setPicture("bu_drink_machine_3.png");
    }

private:
    Sprite* machine_;
    Sprite* glass_;
    Sprite* face_;
    bool shakes_;
};

class BurgerLooks final : public Looks {
public:
    explicit BurgerLooks(const Equipment& equipment) : Looks(equipment, "bu") {}

    Attachments rawTray() const override { return numbered(format("bu_raw_%d_", equipment_.level(Main)), 6); }

    Attachments baseTray() const override {
        return {format("bu_base_1_%d", equipment_.level(Base)), format("bu_base_2_%d", equipment_.level(Base))};
    }

    Attachments plate(Food food) const override {
        if (food == Nothing) return {};
        Attachments layers{"bu_ready_base"};
        if (food & Main) layers.push_back("bu_ready_cook");
        if (food & Topping1) layers.push_back("bu_ready_deco_1");
        if (food & Topping2) layers.push_back("bu_ready_deco_2");
        if (food & Topping3) layers.push_back(format("bu_ready_deco_3_%d", equipment_.level(Topping3)));
        const int height = std::min(std::popcount(food), 3);  // the top bun rises with what lies under it
        layers.push_back(format("bu_ready_top_%d_%d", height, equipment_.level(Base)));
        return layers;
    }

    std::unique_ptr<MachineLook> drinkMachine(Kitchen& kitchen) const override {
        return std::make_unique<ColaMachine>(kitchen, equipment_.GlassMachineValue == 3);
    }

    std::unique_ptr<MachineLook> sideMachine(Kitchen& kitchen) const override {
        Sprite* oven = kitchen.place(kitchen.addSprite("bu_food_machine_1.png", {}), {{948, 94}, 50, Fit::even});
        return std::make_unique<PictureMachine>(
            oven, Point{80, 38}, std::vector<std::string>{"bu_food_machine_2.png", "bu_food_machine_3.png"});
    }
};

}  // namespace

std::unique_ptr<Looks> Burger::looks(const Equipment& equipment) { return std::make_unique<BurgerLooks>(equipment); }

}  // namespace game
