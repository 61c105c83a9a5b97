// Moving decorations of the world maps. Each function adds one to the map, where it repeats its animation forever.
#pragma once

#include "core/engine_names.h"
#include "engine/node.h"

namespace game {

void addSeaWaves(Node* strip);
void addHarbourRoad(Node* strip);   // with water and a car
void addRoundTripCar(Node* strip);  // a car that drives around the first restaurant
void addFountain(Node* strip);
void addTrain(Node* strip);
void addMountainCar(Node* strip);

}  // namespace game
