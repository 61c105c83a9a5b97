// What makes the three world maps differ: where their restaurants stand, which dish turns on each roof, and what moves
// around them. Places are design points of the strip, which is five screens wide; the dish counts from its house.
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

// The dish on a restaurant's roof: a skeleton and the one animation that it plays, here and on the level screen.
Skeleton* addRoofFood(Node* house, int world, int restaurant, Point at);

}  // namespace game
