/*
 * Chooses the attachments for the steak tartare kitchen and supplies its two machines, the soup
 * pan and the chopper. Names are built from equipment levels, while the chopper also changes its
 * attachments as it starts and comes to rest. What is not overridden here keeps the behaviour of
 * Looks.
 */
#include "engine/text_format.h"
#include "kitchens/kitchen.h"
#include "kitchens/machine_looks.h"
#include "restaurants/steak_tartare/steak_tartare.h"

namespace game {
namespace {

// The side machine: salad whirls in it while it runs.
class Chopper final : public MovingMachine {
public:
    Chopper(Kitchen& kitchen, const Looks::Attachments& always, Looks::Attachments cuts)
        : MovingMachine(kitchen, Place{{932, 10}, 51}, Point{5, 50}, always), cuts_(std::move(cuts)) {}

    // The common machine starts first, then the cuts are shown in turn on its figure.
    void starts(float seconds) override {
        MovingMachine::starts(seconds);
        wearInTurn(figure_, cuts_);
    }

    // Undoes starts() in reverse order: an empty list takes the cuts off before the common machine
    // comes to rest.
    void rests() override {
        wearInTurn(figure_, {});
        MovingMachine::rests();
    }

private:
    Looks::Attachments cuts_;
};

class SteakTartareLooks final : public Looks {
public:
    explicit SteakTartareLooks(const Equipment& equipment) : Looks(equipment, "se") {}

    Attachments rawTray() const override { return rawPieces({2, 2, 4}); }

    // The knife lies on the right or the left side of the board, depending on the board's number.
    Attachments cooker(Cooking state, int number) const override {
        if (state == Cooking::Free) return {};
        const std::string meat = format("se_cook_%d_", equipment_.level(Main));
        Attachments layers{"se_cook_1"};
        // The count of numbered pieces depends on the state: 4 while raw, 5 when cooked and 6 in
        // the remaining state. A free board has already returned with nothing.
        add(layers, numbered(meat, state == Cooking::Raw ? 4 : state == Cooking::Cooked ? 5 : 6));
        if (state == Cooking::Raw) layers.push_back(number % 2 == 1 ? "se_cook_board_1" : "se_cook_board_2");
        return layers;
    }

    std::unique_ptr<MachineLook> drinkMachine(Kitchen& kitchen) const override {
        const int soup = equipment_.level(Drink);
        // The pan's picture follows the pan's own upgrade, and its contents follow the soup's
        // level. The contents add up: level 1 has the pan alone, level 2 adds two pieces, and
        // level 3 adds four more, seven attachments in all.
        Attachments pan{format("se_drink_machine_%d", equipment_.GlassMachineValue)};
        if (soup >= 2) add(pan, numbered("se_drink_food_2_", 2));
        if (soup >= 3) add(pan, numbered("se_drink_food_3_", 4));
        return std::make_unique<FigureMachine>(kitchen, "drink_machine", Place{{91, 7}, 51}, Point{0, 60}, pan);
    }

    std::unique_ptr<MachineLook> sideMachine(Kitchen& kitchen) const override {
        // The number of side slots picks the machine's picture; the salad's level picks the three
        // cuts.
        return std::make_unique<Chopper>(kitchen, Attachments{format("se_tap_machine_%d", equipment_.sideSlots)},
                                         numbered(format("se_tap_food_%d_", equipment_.level(Side)), 3));
    }
};

}  // namespace

std::unique_ptr<Looks> SteakTartare::looks(const Equipment& equipment) {
    return std::make_unique<SteakTartareLooks>(equipment);
}

}  // namespace game
