// What makes the three world maps differ: where their restaurants stand, which dish turns on each roof, and what moves
// around them. Places are design points of the strip, which is five screens wide; the dish counts from its house.
#pragma once

#include <array>
#include <string>
#include <vector>

#include "engine/node.h"

namespace game {

struct MapRestaurant {
    engine::Point house;
    engine::Point hitArea;
    engine::Point food;
    engine::Point marker;
    engine::Point butterfly;
};

struct MapRecord {
    int world;
    std::array<MapRestaurant, 5> restaurants;
    std::vector<void (*)(engine::Node* strip)> decorations;
};

const MapRecord& mapRecord(int world);  // 1..3

// The dish on a restaurant's roof: a skeleton and the one animation that it plays, here and on the level screen.
engine::Skeleton* addRoofFood(engine::Node* house, int world, int restaurant, engine::Point at);

}  // namespace game
