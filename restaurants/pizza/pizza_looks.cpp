/*
 * Chooses the attachments for the pizza kitchen's tray, plates and side slots, and builds its
 * oven, soup stove and side machine. Picture names are put together from the equipment levels, so
 * each level needs its own set of pictures.
 */
#include "engine/text_format.h"
#include "kitchens/kitchen.h"
#include "kitchens/machine_looks.h"
#include "restaurants/pizza/oven.h"
#include "restaurants/pizza/pizza.h"

namespace game {
namespace {

class PizzaLooks final : public Looks {
public:
    explicit PizzaLooks(const Equipment& equipment) : Looks(equipment, "tp") {}

    Attachments rawTray() const override {
        const int level = equipment_.level(Main);
        Attachments tray{format("tp_raw_%d", level), format("tp_raw_cheese_%d", level),
                         format("tp_raw_sauce_%d", level), format("tp_raw_sauce_bowl_%d", level)};
        add(tray, numbered(format("tp_raw_cheese_%d_", level), 3));
        return tray;
    }

    Attachments plate(Food food) const override {
        if (food == Nothing) return {};
        const int bread = equipment_.level(Main);
        Attachments layers{format("tp_ready_cook_%d", bread), format("tp_ready_cheese_%d", bread),
                           format("tp_ready_sauce_%d", bread)};
        // Each topping is paired with its number in the picture names. Meat at level 1, for
        // example, adds the three attachments that begin with tp_ready_deco_2_1_.
        for (const auto& [topping, number] : {std::pair{Topping1, 1}, {Topping2, 2}}) {
            if (food & topping)
                add(layers, numbered(format("tp_ready_deco_%d_%d_", number, equipment_.level(topping)), 3));
        }
        return layers;
    }

    Attachments sideSlot(bool full) const override {
        return full ? numbered(format("tp_tap_food_%d_", equipment_.level(Side)), 3) : Attachments{};
    }

    std::string cookerBoard() const override { return "fryer_1_1.png"; }

    // A part of the oven's front has the same z-order as the upper two pizzas. It has to be drawn below them, so it is
    // added before them, together with the first pizza.
    std::unique_ptr<CookerLook> makeCooker(Kitchen& kitchen, Node* body, int number) const override {
        // The front is shared by all the pizzas, so it is added just once, and cooker 1 has to be
        // made before the others. The picture depends on the number of cookers: 2 gives
        // fryer_2_1.png and 4 gives fryer_2_3.png. The last piece has z 4 and so covers the upper
        // pizzas at z 3 as well.
        if (number == 1) {
            body->addSprite(kitchen.own("fryer_1_2.png"), body->centre(), 2);
            body->addSprite(kitchen.own(format("fryer_2_%d.png", equipment_.NoOfFrayer - 1)), {178, 143}, 3);
            body->addSprite(kitchen.own("fryer_2_4.png"), {178, 143}, 4);
        }
        return std::make_unique<Oven>(kitchen, body, number);
    }

    std::unique_ptr<MachineLook> drinkMachine(Kitchen& kitchen) const override {
        // The number of attachments for the soup at levels 1, 2 and 3. The level must stay within
        // that range, because level - 1 is the index; level 3 reads bowls[2] and gets three.
        constexpr int bowls[] = {2, 2, 3};
        const int soup = equipment_.level(Drink);
        Attachments stove = numbered(format("tp_drink_food_%d_", soup), bowls[soup - 1]);
        stove.push_back(format("tp_drink_machine_%d", equipment_.GlassMachineValue));
        return std::make_unique<FigureMachine>(kitchen, "drink_machine", Place{{115, 299}, 51}, Point{0, 60}, stove);
    }

    std::unique_ptr<MachineLook> sideMachine(Kitchen& kitchen) const override {
        auto oven = makeOven(kitchen, {{110, 88}, 50, Fit::even}, {23, 53});
        Node* body = oven->node();
        // This picture follows the number of side slots, not the level of the side item, and lies
        // on the oven's own node so that it moves with it.
        body->addSprite(kitchen.own(format("food_machine_1_%d.png", equipment_.sideSlots)), body->centre());
        return oven;
    }
};

}  // namespace

std::unique_ptr<Looks> Pizza::looks(const Equipment& equipment) { return std::make_unique<PizzaLooks>(equipment); }

}  // namespace game
