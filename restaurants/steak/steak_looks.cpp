/*
 * Chooses the pictures and attachments that show the steak kitchen's current state. The methods
 * turn a food, a filling state or a machine number into names, mostly by putting the level of the
 * matching equipment into a pattern. Steak::looks() at the end is the way in, and the kitchen
 * record refers to it.
 */
#include <array>

#include "engine/text_format.h"
#include "kitchens/kitchen.h"
#include "kitchens/machine_looks.h"
#include "restaurants/steak/steak.h"

namespace game {
namespace {

class SteakLooks final : public Looks {
public:
    explicit SteakLooks(const Equipment& equipment) : Looks(equipment, "st") {}

    Attachments rawTray() const override { return rawPieces({5, 3, 4}); }

    // Expects Main in whatever food is not Nothing, since the meat is added without a test. The
    // sauces look the same at each level, the vegetables do not: Main at level 2 with Topping1 and
    // Topping3 at level 3 gives st_ready_cook_2, st_ready_deco_1 and st_ready_deco_3_3.
    Attachments plate(Food food) const override {
        if (food == Nothing) return {};
        Attachments layers{format("st_ready_cook_%d", equipment_.level(Main))};
        if (food & Topping1) layers.push_back("st_ready_deco_1");
        if (food & Topping2) layers.push_back("st_ready_deco_2");
        if (food & Topping3) layers.push_back(format("st_ready_deco_3_%d", equipment_.level(Topping3)));
        if (food & Topping4) layers.push_back(format("st_ready_deco_4_%d", equipment_.level(Topping4)));
        return layers;
    }

    // An empty glass still shows its back and front; running adds the half filling, and full
    // replaces that with two numbered attachments.
    Attachments glass(Filling state) const override {
        const std::string glass = format("st_drink_%d_", equipment_.level(Drink));
        Attachments layers{glass + "back", glass + "front"};
        if (state == Filling::Running) layers.push_back(glass + "half");
        if (state == Filling::Full) add(layers, numbered(glass, 2));
        return layers;
    }

    // Behind each glass stands a dispenser from which the beer pours.
    std::unique_ptr<MachineLook> glassMachine(Kitchen& kitchen, Skeleton*, int number) const override {
        // Numbers count from 1 to 3, matching the longest glass list in the record; at() throws
        // for any other.
        static const std::array<Place, 3> places{{{{967, 255}, 54}, {{936, 330}, 53}, {{911, 397}, 52}}};
        Sprite* dispenser = kitchen.addPicture(kitchen.own("drink_machine_1.png"), places.at(number - 1));
        auto look = std::make_unique<PictureMachine>(
            dispenser, Point{58, 100},
            std::vector{kitchen.own("drink_machine_2.png"), kitchen.own("drink_machine_2_1.png")});
        look->streams = {dispenser->addParticles("yellow_juice.plist", {5, 98})};
        // Shortens the stream to 0.4 of its height and keeps its width.
        look->streams[0]->scale = {1, 0.4f};
        return look;
    }

    std::unique_ptr<MachineLook> sideMachine(Kitchen& kitchen) const override {
        // The oven shares its point with sideFlyer in Steak::record(), so move the two together.
        return makeOven(kitchen, {{918, 114}, 49, Fit::even}, {22, 55});
    }
};

}  // namespace

std::unique_ptr<Looks> Steak::looks(const Equipment& equipment) { return std::make_unique<SteakLooks>(equipment); }

}  // namespace game
