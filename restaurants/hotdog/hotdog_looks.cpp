/*
 * Chooses the pictures for hot dogs and trays and builds the coffee maker and the fryer.
 * Hotdog::looks() creates a HotdogLooks, whose methods read the equipment levels and test the food
 * bits. The coffee maker takes two separate levels, one for the machine and one for the coffee,
 * and both affect how it looks.
 */
#include "engine/text_format.h"
#include "kitchens/kitchen.h"
#include "kitchens/machine_looks.h"
#include "restaurants/hotdog/hotdog.h"

namespace game {
namespace {

// The coffee machine: the cup under the spout fills and steams. The lights of the best machine blink.
class CoffeeMaker final : public MachineLook {
public:
    // face() reads kitchen_ and level_ during initialisation, so these two must stay declared
    // before the sprites. The coffee level picks the cup and the particles: on level 2 the cup is
    // drink_glass_2_1.png.
    CoffeeMaker(Kitchen& kitchen, int level, int coffee)
        : kitchen_(kitchen),
          level_(level),
          machine_(kitchen.addPicture(kitchen.own("drink_machine.png"), {{968, 122}, 51})),
          cup_(machine_->addSprite(kitchen.own(format("drink_glass_%d_1.png", coffee)), {58, 55})),
          coffee_(cup_->addSprite(kitchen.own(format("drink_glass_%d_2.png", coffee)), cup_->centre())),
          face_(machine_->addSprite(face(), machine_->centre())) {
        if (coffee == 2) cup_->scale = {0.9f, 0.75f};
        coffee_->opacity = 0;
        streams = {machine_->addParticles(coffee == 1 ? "CoffeeParticle.plist" : "CoffeeParticle1.plist", {64, 90})};
        streams[0]->scale = {1, 0.6f};
    }

    Node* node() const override { return machine_; }
    Node* clockHolder() const override { return face_; }
    Point clockPlace() const override { return {109, 50}; }

    void starts(float seconds) override {
        coffee_->run(fadeTo(seconds, 255));
        // Level 3 swaps drink_machine_3.png and drink_machine_3_2.png every 0.2 seconds until
        // rests() stops it.
        if (level_ == 3) face_->run(framesForever({face(), kitchen_.own("drink_machine_3_2.png")}, 0.2f));
    }

    void rests() override {
        coffee_->opacity = 0;
        face_->stopActions();
        // The blinking may have stopped on the second picture, so the first one is put back.
        face_->setPicture(face());
    }

private:
    std::string face() const { return kitchen_.own(format("drink_machine_%d.png", level_)); }

    Kitchen& kitchen_;
    int level_;
    Sprite* machine_;
    Sprite* cup_;
    Sprite* coffee_;
    Sprite* face_;
};

class HotdogLooks final : public Looks {
public:
    explicit HotdogLooks(const Equipment& equipment) : Looks(equipment, "ho") {}

    Attachments rawTray() const override { return rawPieces({3, 5, 5}); }

    Attachments baseTray() const override { return numbered(format("ho_base_%d_", equipment_.level(Base)), 3); }

    // The bun is split so that the filling lies between its halves. Bun, sausage and mustard, with
    // the bun on level 1 and mustard on level 3, give ho_ready_back, ho_ready_cook,
    // ho_ready_deco_2_3 and ho_ready_front_1. A bun alone gives just back and front.
    Attachments plate(Food food) const override {
        if (food == Nothing) return {};
        Attachments layers{"ho_ready_back"};
        if (food & Main) layers.push_back("ho_ready_cook");
        if (food & Topping1) layers.push_back(format("ho_ready_deco_1_%d", equipment_.level(Topping1)));
        if (food & Topping2) layers.push_back(format("ho_ready_deco_2_%d", equipment_.level(Topping2)));
        layers.push_back(format("ho_ready_front_%d", equipment_.level(Base)));
        return layers;
    }

    std::unique_ptr<MachineLook> drinkMachine(Kitchen& kitchen) const override {
        return std::make_unique<CoffeeMaker>(kitchen, equipment_.GlassMachineValue, equipment_.level(Drink));
    }

    std::unique_ptr<MachineLook> sideMachine(Kitchen& kitchen) const override {
        // Machine and handle follow the number of side slots, not the level of the fries.
        const int level = equipment_.sideSlots;
        Attachments frying{"ho_tap_oil"};  // while it works, the basket shows oil and fries
        add(frying, halves("ho_tap_food_", 6));
        return std::make_unique<MovingMachine>(
            kitchen, Place{{78, 27}, 51, Fit::even}, Point{80, 38},
            Attachments{format("ho_tap_machine_%d", level), format("ho_tap_handle_%d", level)}, frying);
    }
};

}  // namespace

std::unique_ptr<Looks> Hotdog::looks(const Equipment& equipment) { return std::make_unique<HotdogLooks>(equipment); }

}  // namespace game
