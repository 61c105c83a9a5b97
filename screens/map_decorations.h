// What moves on the world maps beside the restaurants. Each adds itself to the map's strip and goes on for ever.
#pragma once

#include "core/engine_names.h"
#include "engine/node.h"

namespace game {

void addSeaWaves(Node* strip);
void addHarbourRoad(Node* strip);   // with its water and the car that comes up on it
void addRoundTripCar(Node* strip);  // drives a bend around the first restaurant
void addFountain(Node* strip);
void addTrain(Node* strip);
void addMountainCar(Node* strip);

}  // namespace game
