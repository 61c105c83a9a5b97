// All restaurants that can be played: a new one is a line here.
#pragma once

#include <vector>

#include "kitchens/kitchen_record.h"

namespace game {

const std::vector<const KitchenRecord*>& kitchenRecords();
void registerKitchens();  // makes them known to the boards that open them

}  // namespace game
