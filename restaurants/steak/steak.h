// The fourth restaurant: grilled steaks with two sauces and two vegetables, beer, and later cupcakes from an oven.
#pragma once

#include <memory>

#include "engine/layer.h"
#include "kitchens/looks.h"

namespace game {

class Steak {
public:
    static std::unique_ptr<Scene> createScene();
    static const KitchenRecord& record();
    static std::unique_ptr<Looks> looks(const Equipment& equipment);
};

class Steak_Upgrade {  // its kitchenware shop
public:
    static std::unique_ptr<Scene> createScene();
};

}  // namespace game
