/*
 * Chooses the burrito kitchen's pictures by equipment level and builds its juice and ice cream
 * machines. The cooker needs its own layers here, because a raw burrito is an open tortilla with
 * fillings while a finished one is a single picture.
 */
#include "engine/text_format.h"
#include "kitchens/kitchen.h"
#include "kitchens/machine_looks.h"
#include "restaurants/burrito/burrito.h"

namespace game {
namespace {

class BurritoLooks final : public Looks {
public:
    explicit BurritoLooks(const Equipment& equipment) : Looks(equipment, "br") {}

    Attachments rawTray() const override { return rawPieces({7, 7, 8}); }

    // The cooker shows an open tortilla with its fillings; the finished burrito is rolled up.
    Attachments cooker(Cooking state, int) const override {
        if (state == Cooking::Free) return {};
        // With Main at level 2 the prefix is br_cook_2_, so the cooked burrito is br_cook_2_5 and
        // the burnt one br_cook_2_6. The raw fillings use the same prefix.
        const std::string piece = format("br_cook_%d_", equipment_.level(Main));
        Attachments layers{"br_cook_oil"};
        if (state == Cooking::Cooked) layers.push_back(piece + "5");
        if (state == Cooking::Burnt) layers.push_back(piece + "6");
        if (state == Cooking::Raw) {
            // The tortilla goes in before the fillings so that they lie on top of it.
            layers.push_back("br_cook_tort");
            add(layers, numbered(piece, 4));
        }
        return layers;
    }

    std::unique_ptr<MachineLook> drinkMachine(Kitchen& kitchen) const override {
        // The machine's upgrade changes just the back picture; the front has one name for all
        // values.
        const std::string back = kitchen.own(format("drink_machine_%d_back.png", equipment_.GlassMachineValue));
        return std::make_unique<SpoutMachine>(kitchen, kitchen.addPicture(back, {{58, 88}, 50}), Point{80, 52},
                                              "drink_machine.png", Point{52, 110});
    }

    std::unique_ptr<MachineLook> sideMachine(Kitchen& kitchen) const override {
        Attachments rolling = numbered("br_tap_food_", 15);
        rolling.push_back("br_tap_spoon");
        // The moving parts are the same at each level. The fixed machine picture is passed as a
        // separate list and follows the number of side slots.
        add(rolling, halves("br_tap_roll_", 3));
        return std::make_unique<MovingMachine>(kitchen, Place{{563, -20}, 51}, Point{10, 50},
                                               Attachments{format("br_tap_machine_%d", equipment_.sideSlots)}, rolling);
    }
};

}  // namespace

std::unique_ptr<Looks> Burrito::looks(const Equipment& equipment) { return std::make_unique<BurritoLooks>(equipment); }

}  // namespace game
