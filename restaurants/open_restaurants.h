// The list of all restaurants with their kitchens and shops.
#pragma once

#include <vector>

#include "core/screens.h"
#include "kitchens/kitchen_record.h"

namespace game {

struct OpenRestaurant {
    const KitchenRecord* record;
    Screens::Maker kitchen;
    Screens::Maker shop;
};

const std::vector<OpenRestaurant>& openRestaurants();
void registerKitchens();  // enters them into screens()

}  // namespace game
