// The fifth restaurant: waffles with two syrups, banana and whipped cream, milkshakes, and later key lime pie.
#pragma once

#include <memory>

#include "engine/layer.h"
#include "kitchens/looks.h"

namespace game {

class Waffle {
public:
    static std::unique_ptr<Scene> createScene();
    static const KitchenRecord& record();
    static std::unique_ptr<Looks> looks(const Equipment& equipment);
};

class Waffle_Upgrade {  // its kitchenware shop
public:
    static std::unique_ptr<Scene> createScene();
};

}  // namespace game
