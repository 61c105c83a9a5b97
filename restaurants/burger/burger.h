// The first restaurant: burgers with up to two toppings, cola, and later pastries from an oven.
#pragma once

#include <memory>

#include "engine/layer.h"
#include "kitchens/looks.h"

namespace game {

class Burger {
public:
    static std::unique_ptr<Scene> createScene();
    static const KitchenRecord& record();
    static std::unique_ptr<Looks> looks(const Equipment& equipment);
};

class Burger_Upgrade {  // its kitchenware shop
public:
    static std::unique_ptr<Scene> createScene();
};

}  // namespace game
