/*
 * Chooses the pictures of the chuck steak kitchen and builds its soup pot and ice cream container.
 * Higher levels mostly add layers to those of the lower ones instead of replacing them, so the
 * order in which layers are added matters.
 */
#include "engine/text_format.h"
#include "kitchens/kitchen.h"
#include "kitchens/machine_looks.h"
#include "restaurants/chuck_steak/chuck_steak.h"

namespace game {
namespace {

class ChuckSteakLooks final : public Looks {
public:
    explicit ChuckSteakLooks(const Equipment& equipment) : Looks(equipment, "cs") {}

    Attachments rawTray() const override { return rawPieces({4, 5, 9}); }

    // The raw steak remains visible below the finished one, and that below the burnt one.
    Attachments cooker(Cooking state, int) const override {
        if (state == Cooking::Free) return {};
        const std::string steak = format("cs_cook_%d_", equipment_.level(Main));
        Attachments layers{"cs_cook_1"};
        if (state != Cooking::Raw) layers.push_back("cs_cook_2");
        // The count comes from the value of the state, so each later state shows one picture more.
        // This depends on the order of the values in Cooking; reordering them would break the
        // steak.
        add(layers, numbered(steak, static_cast<int>(state) + 1));
        return layers;
    }

    Attachments sideSlot(bool full) const override {
        if (!full) return {};
        return {format("cs_tap_food_%d", equipment_.level(Side)), "cs_tap_food_plate"};
    }

    std::unique_ptr<MachineLook> drinkMachine(Kitchen& kitchen) const override {
        const int soup = equipment_.level(Drink);
        // The pot follows the machine's upgrade and its contents follow the soup's level, so the
        // two can be bought independently. Soup at level 3 has the pot, five pieces from level 2
        // and one more, seven pictures in all.
        Attachments pot{format("cs_drink_machine_%d", equipment_.GlassMachineValue)};
        if (soup >= 2) add(pot, numbered("cs_drink_food_2_", 5));
        if (soup >= 3) pot.push_back("cs_drink_food_3_1");
        return std::make_unique<FigureMachine>(kitchen, "drink_machine", Place{{103, -8}, 51}, Point{0, 60}, pot);
    }

    std::unique_ptr<MachineLook> sideMachine(Kitchen& kitchen) const override {
        const int cone = equipment_.level(Side);
        Attachments container{format("cs_tap_machine_%d", equipment_.sideSlots), format("cs_tap_food_%d", cone)};
        // A cone at level 3 also keeps the extra of level 2, which makes four pictures with the
        // container and the cone.
        if (cone >= 2) container.push_back("cs_tap_food_2_1");
        if (cone >= 3) container.push_back("cs_tap_food_3_1");
        return std::make_unique<MovingMachine>(kitchen, Place{{558, 26}, 50}, Point{0, 50}, container);
    }
};

}  // namespace

std::unique_ptr<Looks> ChuckSteak::looks(const Equipment& equipment) {
    return std::make_unique<ChuckSteakLooks>(equipment);
}

}  // namespace game
