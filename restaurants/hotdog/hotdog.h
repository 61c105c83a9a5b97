// The second restaurant: hot dogs with lettuce and mustard, coffee, and later fries.
#pragma once

#include <memory>

#include "engine/layer.h"
#include "kitchens/looks.h"

namespace game {

class Hotdog {
public:
    static std::unique_ptr<Scene> createScene();
    static const KitchenRecord& record();
    static std::unique_ptr<Looks> looks(const Equipment& equipment);
};

class Hotdog_Upgrade {  // its kitchenware shop
public:
    static std::unique_ptr<Scene> createScene();
};

}  // namespace game
