// All restaurants that can be played, each with its kitchen and its shop: a new one is a line here.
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
void registerKitchens();  // makes them known to the screens and boards that open them

}  // namespace game
