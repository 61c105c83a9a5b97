// What moves on the world maps beside the restaurants. Each adds itself to the map's strip and goes on for ever.
#pragma once

#include "engine/node.h"

namespace game {

void addSeaWaves(engine::Node* strip);
void addHarbourRoad(engine::Node* strip);   // with its water and the car that comes up on it
void addRoundTripCar(engine::Node* strip);  // drives a bend around the first restaurant
void addFountain(engine::Node* strip);
void addTrain(engine::Node* strip);
void addMountainCar(engine::Node* strip);

}  // namespace game
