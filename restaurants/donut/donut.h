// The third restaurant: fried donuts with two creams, fruit and sprinkles, fruit juice, and later chips.
#pragma once

#include <memory>

#include "engine/layer.h"
#include "kitchens/looks.h"

namespace game {

class Donut {
public:
    static std::unique_ptr<Scene> createScene();
    static const KitchenRecord& record();
    static std::unique_ptr<Looks> looks(const Equipment& equipment);
};

class Donut_Upgrade {  // its kitchenware shop
public:
    static std::unique_ptr<Scene> createScene();
};

}  // namespace game
