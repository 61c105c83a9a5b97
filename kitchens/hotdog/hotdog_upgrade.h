// The kitchenware shop of the Hotdog restaurant.
#pragma once

#include <memory>

#include "engine/layer.h"

namespace game {

class Hotdog_Upgrade {
public:
    static std::unique_ptr<engine::Scene> createScene();
};

}  // namespace game
