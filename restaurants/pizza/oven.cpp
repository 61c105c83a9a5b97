/*
 * Draws one pizza in the oven as two sprites: the raw picture below and the baked one on top,
 * which fades in while the pizza bakes. The fumes are attached to the raw sprite, so hiding that
 * sprite hides everything.
 */
#include "restaurants/pizza/oven.h"

#include "engine/text_format.h"
#include "kitchens/kitchen.h"

namespace game {

// With both toppings at levels 2 and 3, "tp_ready" becomes "tp_ready_deco_1_2_deco_2_3.png"; a
// plain pizza gives "tp_ready.png".
std::string pizzaPicture(const Equipment& equipment, const std::string& kind, Food pizza) {
    std::string name = kind;
    if (pizza & Topping1) name += format("_deco_1_%d", equipment.level(Topping1));
    if (pizza & Topping2) name += format("_deco_2_%d", equipment.level(Topping2));
    return name + ".png";
}

Oven::Oven(Kitchen& kitchen, Node* body, int number)
    : kitchen_(kitchen), pizza_(body->addSprite(kitchen.own("raw_cheese_1.png"), {})) {
    // Oven numbers start at 1, so oven 1 uses cookers[0].
    const Place& place = kitchen.record.cookers[number - 1];
    pizza_->position = place.at;
    pizza_->scale = place.size;
    pizza_->z = place.z;
    pizza_->visible = false;
    baked_ = pizza_->addSprite(kitchen.own("ready.png"), pizza_->centre());
    addFumes("Cook_Smoke.plist");
    steam_ = addFumes("AUT1MSteamBlack.plist");
}

Particles* Oven::addFumes(const char* file) {
    Particles* rising = pizza_->addParticles(file, {pizza_->size().width / 2 + 2, pizza_->size().height / 4 + 40}, 1);
    rising->scale = 0.8f;
    return rising;
}

void Oven::shows(Cooking state, Food pizza, int seconds) {
    const auto picture = [&](const char* kind) { return kitchen_.file(pizzaPicture(kitchen_.equipment, kind, pizza)); };
    pizza_->visible = state != Cooking::Free;
    steam_->visible = state == Cooking::Burnt;
    if (state == Cooking::Raw) {
        pizza_->setPicture(pizza == Main ? kitchen_.own(format("raw_cheese_%d.png", kitchen_.equipment.level(Main)))
                                         : picture("tp_raw"));
        baked_->setPicture(picture("tp_ready"));
        // The baked picture starts clear and is opaque after `seconds`. That is why the cooked
        // state needs no branch of its own, and why burning only has to swap this picture.
        baked_->opacity = 0;
        baked_->run(fadeTo(static_cast<float>(seconds), 255));
    } else if (state == Cooking::Burnt) {
        baked_->setPicture(picture("tp_burn"));
    }
}

}  // namespace game
