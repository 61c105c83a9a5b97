// The kitchenware shop of the Burger restaurant.
#pragma once

#include <memory>

#include "core/engine_names.h"
#include "engine/layer.h"

namespace game {

class Burger_Upgrade {
public:
    static std::unique_ptr<Scene> createScene();
};

}  // namespace game
