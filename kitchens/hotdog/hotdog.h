// The second restaurant: hot dogs with lettuce and mustard, coffee, and later fries.
#pragma once

#include <memory>

#include "engine/layer.h"
#include "kitchens/kitchen_record.h"

namespace game {

class Hotdog {
public:
    static std::unique_ptr<engine::Scene> createScene();
    static const KitchenRecord& record();
};

}  // namespace game
