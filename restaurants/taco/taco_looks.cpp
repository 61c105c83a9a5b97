/*
 * Chooses the attachments for the taco kitchen and supplies its soup pan and its side machine.
 * Levels of the base, filling, dips and soup are put into the names, so an upgrade shows on the
 * table without other changes. The raw filling and the soup also change how many pieces are shown.
 */
#include "engine/text_format.h"
#include "kitchens/kitchen.h"
#include "kitchens/machine_looks.h"
#include "restaurants/taco/taco.h"

namespace game {
namespace {

class TacoLooks final : public Looks {
public:
    explicit TacoLooks(const Equipment& equipment) : Looks(equipment, "ta") {}

    Attachments rawTray() const override { return rawPieces({3, 3, 4}); }

    Attachments baseTray() const override {
        const int level = equipment_.level(Base);
        return {format("ta_base_1_%d", level), format("ta_base_2_%d", level), format("ta_base_3_%d", level)};
    }

    // Whatever is on the plate lies in a tortilla, so the back and front are added for any food
    // but Nothing, even before Main has arrived. Both take the base's level and must match.
    Attachments plate(Food food) const override {
        if (food == Nothing) return {};
        Attachments layers{format("ta_ready_back_%d", equipment_.level(Base))};
        if (food & Main) layers.push_back(format("ta_ready_cook_%d", equipment_.level(Main)));
        if (food & Topping1) layers.push_back(format("ta_ready_deco_1_%d", equipment_.level(Topping1)));
        if (food & Topping2) layers.push_back(format("ta_ready_deco_2_%d", equipment_.level(Topping2)));
        layers.push_back(format("ta_ready_front_%d", equipment_.level(Base)));
        return layers;
    }

    Attachments cooker(Cooking state, int number) const override {
        Attachments layers = Looks::cooker(state, number);
        if (state != Cooking::Raw) return layers;
        const int level = equipment_.level(Main);
        // The extra pieces start at 4: level 1 adds 4 to 6, the higher levels 4 to 7. They go on
        // top of what Looks::cooker() returns and are absent in the other states.
        for (int piece = 4; piece <= (level == 1 ? 6 : 7); ++piece) {  // more pieces while it is raw
            layers.push_back(format("ta_cook_%d_%d", level, piece));
        }
        return layers;
    }

    std::unique_ptr<MachineLook> drinkMachine(Kitchen& kitchen) const override {
        const int soup = equipment_.level(Drink);
        // A count of 0 adds no pieces. Soup at level 1 thus shows the pan alone, level 2 adds five
        // pieces, and level 3 adds three more, eight in all.
        Attachments pan = numbered("ta_drink_food_2_", soup >= 2 ? 5 : 0);
        add(pan, numbered("ta_drink_food_3_", soup == 3 ? 3 : 0));
        pan.push_back(format("ta_drink_machine_%d", equipment_.GlassMachineValue));
        return std::make_unique<FigureMachine>(kitchen, "drink_machine", Place{{66, 5}, 51}, Point{0, 50}, pan);
    }

    std::unique_ptr<MachineLook> sideMachine(Kitchen& kitchen) const override {
        // The number of side slots picks the machine's picture, the level of the side dish its
        // contents.
        return std::make_unique<MovingMachine>(kitchen, Place{{950, 5}, 51}, Point{0, 50},
                                               Attachments{format("ta_tap_machine_%d", equipment_.sideSlots),
                                                           format("ta_tap_food_%d", equipment_.level(Side))});
    }
};

}  // namespace

std::unique_ptr<Looks> Taco::looks(const Equipment& equipment) { return std::make_unique<TacoLooks>(equipment); }

}  // namespace game
