// The differences between the three world maps: the positions of the restaurants and the decorations. The map is 5120 x
// 768 units; `food` is a position in the picture of the house.
#pragma once

#include <array>
#include <vector>

#include "core/engine_names.h"
#include "engine/node.h"

namespace game {

struct MapRestaurant {
    Point house;
    Point hitArea;
    Point food;
    Point openSign;
    Point butterfly;
};

struct MapRecord {
    int world;
    std::array<MapRestaurant, 5> restaurants;
    std::vector<void (*)(Node* strip)> decorations;
};

const MapRecord& mapRecord(int world);  // 1..3

// Adds the animated dish on a restaurant's roof, for the map and the level screen.
Skeleton* addRoofFood(Node* house, int world, int restaurant, Point at);

}  // namespace game
