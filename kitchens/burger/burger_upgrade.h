// The kitchenware shop of the Burger restaurant.
#pragma once

#include <memory>

#include "engine/layer.h"

namespace game {

class Burger_Upgrade {
public:
    static std::unique_ptr<engine::Scene> createScene();
};

}  // namespace game
