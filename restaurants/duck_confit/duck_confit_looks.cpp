/*
 * Chooses the pictures for the duck confit pans and builds the milkshake machine and the oven.
 * DuckConfit::looks() creates the DuckConfitLooks, which passes equipment levels on to the
 * pictures and machines. The milkshake machine nests its sprites so that the glass stands between
 * back and front, and it goes through starts() and rests() for each round of drinks.
 */
#include "engine/text_format.h"
#include "kitchens/kitchen.h"
#include "kitchens/machine_looks.h"
#include "restaurants/duck_confit/duck_confit.h"

namespace game {
namespace {

// The milkshake machine. A glass between its back and its front fills up; it is empty again when the finished glasses
// appear.
class MilkshakeMachine final : public MachineLook {
public:
    // The kitchen is not kept, so both milkshake picture names are worked out here for later use
    // in starts().
    MilkshakeMachine(Kitchen& kitchen, int level)
        : filling_(kitchen.own("drink_glass_2.png")),
          full_(kitchen.own("drink_glass_3.png")),
          back_(kitchen.addPicture(kitchen.own(format("drink_machine_%d_back.png", level)), {{956, 112}, 50})) {
        Sprite* glass = back_->addSprite(kitchen.own("drink_glass_1.png"), {78, 73});
        milkshake_ = glass->addSprite(filling_, glass->centre());
        milkshake_->visible = false;
        streams = {glass->addParticles("red_juice.plist", {33, 86})};
        streams[0]->scale = {1, 0.6f};
        glass->addSprite(kitchen.own("drink_glass_front.png"), glass->centre());
        // Added after the glass, so that it covers the glass.
        front_ = back_->addSprite(kitchen.own(format("drink_machine_%d_front.png", level)), back_->centre());
    }

    Node* node() const override { return back_; }
    Node* clockHolder() const override { return front_; }
    Point clockPlace() const override { return {28, 60}; }  // beside the glass

    void starts(float seconds) override {
        // The last round left the full picture in place, and rests() does not change it back.
        milkshake_->setPicture(filling_);
        // With seconds at 5, the milkshake appears after 0.1 and turns into the full glass at 5.
        milkshake_->run(
            sequence(wait(0.1f), show(), wait(seconds - 0.1f), call([this] { milkshake_->setPicture(full_); })));
    }

    void rests() override {
        // Also cancels a pending change to the full picture.
        milkshake_->stopActions();
        milkshake_->visible = false;
    }

private:
    std::string filling_;
    std::string full_;
    Sprite* back_;
    Sprite* milkshake_;
    Sprite* front_;
};

class DuckConfitLooks final : public Looks {
public:
    explicit DuckConfitLooks(const Equipment& equipment) : Looks(equipment, "dc") {}

    Attachments cooker(Cooking state, int) const override {
        if (state == Cooking::Free) return {};
        Attachments layers{"dc_cook"};
        // The value of the state is the number of pictures asked for, so the order of the Cooking
        // states matters here.
        add(layers, numbered(format("dc_cook_%d_", equipment_.level(Main)), static_cast<int>(state)));
        return layers;
    }

    std::unique_ptr<MachineLook> drinkMachine(Kitchen& kitchen) const override {
        return std::make_unique<MilkshakeMachine>(kitchen, equipment_.GlassMachineValue);
    }

    std::unique_ptr<MachineLook> sideMachine(Kitchen& kitchen) const override {
        return makeGrowingOven(kitchen, {{819, 92}, 50, Fit::even}, {60, 50});
    }
};

}  // namespace

std::unique_ptr<Looks> DuckConfit::looks(const Equipment& equipment) {
    return std::make_unique<DuckConfitLooks>(equipment);
}

}  // namespace game
