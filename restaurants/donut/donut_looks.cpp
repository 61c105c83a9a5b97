/*
 * Chooses the pictures for the donut kitchen: the layers of the raw tray, a plate and a cooker,
 * and the look of the juice and chips machines. Donut::looks() builds a DonutLooks from the
 * equipment, and its methods turn equipment levels into picture names when they are called. The
 * juicer defined here keeps its own sprites, which starts() sets moving and rests() puts back to
 * idle.
 */
#include "engine/text_format.h"
#include "kitchens/kitchen.h"
#include "kitchens/machine_looks.h"
#include "restaurants/donut/donut.h"

namespace game {
namespace {

// The juice machine: juice pours into a jar, which fills up.
class Juicer final : public MachineLook {
public:
    // kitchen_ and level_ must stay declared before the sprites, because layer() reads both while
    // the sprites are being initialised. On level 2, layer(4) stands for drink_machine_2_4.png.
    Juicer(Kitchen& kitchen, int level)
        : kitchen_(kitchen),
          level_(level),
          machine_(kitchen.addPicture(layer(1), {{71, 84}, 50})),
          pouring_(machine_->addSprite(layer(2), machine_->centre())),
          jar_(machine_->addSprite(layer(4), machine_->centre())),
          front_(machine_->addSprite(layer(5), machine_->centre())) {
        // Hides the juice and empties the jar, so a new machine begins idle.
        rests();
    }

    Node* node() const override { return machine_; }
    Node* clockHolder() const override { return front_; }
    Point clockPlace() const override { return {58, 120}; }

    void starts(float seconds) override {
        pouring_->visible = true;
        pouring_->run(framesForever({layer(2), layer(3)}, 0.2f));
        // Counts on the jar being at opacity 0, as rests() leaves it; the fade then fills it over
        // the whole run.
        jar_->run(fadeTo(seconds, 255));
    }

    void rests() override {
        pouring_->stopActions();
        pouring_->visible = false;
        // The fade has to stop before the opacity is reset, or a fade still running would raise it
        // again.
        jar_->stopActions();
        jar_->opacity = 0;
    }

private:
    std::string layer(int number) const { return kitchen_.own(format("drink_machine_%d_%d.png", level_, number)); }

    Kitchen& kitchen_;
    int level_;
    Sprite* machine_;
    Sprite* pouring_;
    Sprite* jar_;
    Sprite* front_;
};

class DonutLooks final : public Looks {
public:
    explicit DonutLooks(const Equipment& equipment) : Looks(equipment, "do") {}

    Attachments rawTray() const override {
        Attachments donuts;
        for (int piece = 1; piece <= 6; ++piece)
            donuts.push_back(format("do_raw_%d_%d", piece, equipment_.level(Main)));
        return donuts;
    }

    Attachments plate(Food food) const override {
        // An empty plate gets no layers; otherwise the donut comes first and its toppings after
        // it, in pictures made for that donut level.
        if (food == Nothing) return {};
        const int donut = equipment_.level(Main);
        Attachments layers{format("do_ready_cook_%d", donut)};
        add(layers, toppings(format("do_ready_deco_%d_", donut), food));
        return layers;
    }

    Attachments cooker(Cooking state, int number) const override {
        Attachments layers = Looks::cooker(state, number);
        if (state != Cooking::Free) add(layers, numbered("do_cook_oil_", 2));
        return layers;
    }

    Attachments inTurn(Cooking state) const override {
        return state == Cooking::Free ? Attachments{} : numbered("do_cook_ani_", 2);
    }

    std::unique_ptr<MachineLook> drinkMachine(Kitchen& kitchen) const override {
        return std::make_unique<Juicer>(kitchen, equipment_.GlassMachineValue);
    }

    std::unique_ptr<MachineLook> sideMachine(Kitchen& kitchen) const override {
        const int chips = equipment_.level(Side);
        // Level 1 chips have their own food pictures and higher levels share set 2, while the
        // machine picture below follows the exact level.
        Attachments frying = numbered(format("do_tap_food_%d_", chips == 1 ? 1 : 2), 8);
        frying.push_back("do_tap_oil");
        return std::make_unique<MovingMachine>(kitchen, Place{{956, 10}, 49}, Point{15, 43},
                                               Attachments{format("do_tap_machine_%d", chips)}, frying);
    }
};

}  // namespace

std::unique_ptr<Looks> Donut::looks(const Equipment& equipment) { return std::make_unique<DonutLooks>(equipment); }

}  // namespace game
