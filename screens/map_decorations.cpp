/*
 * Adds scenery to a map strip and leaves it running by itself: each function starts endless
 * actions or particles and keeps no pointer. Vehicles on a simple route share addTraveller(),
 * which turns a list of legs into one repeated sequence. Positions are in the coordinates of the
 * parent, so parts of the road and the fountain move with their picture.
 */
#include "screens/map_decorations.h"

#include "engine/pictures.h"
#include "engine/text_format.h"

namespace game {
namespace {

// One straight stretch of a route: the time it takes and where it ends.
struct Leg {
    float seconds;
    Point to;
};

// Adds a vehicle that drives the same route again and again. It is hidden during the pause.
Sprite* addTraveller(Node* on, const std::string& file, Point start, std::vector<Leg> way, float pause,
                     int zOrder = 0) {
    Sprite* traveller = on->addSprite(file, start, zOrder);
    std::vector<Action> steps;
    for (const Leg& leg : way) steps.push_back(moveTo(leg.seconds, leg.to));
    // Hides the vehicle before putting it back, so that the jump isn't seen. The first round
    // starts at once, without the pause. The train takes 10 + 10 seconds to drive and 3 to pause,
    // so it returns every 23 seconds.
    for (Action& step : std::vector{hide(), place(start), wait(pause), show()}) steps.push_back(std::move(step));
    traveller->run(forever(sequenceOf(std::move(steps))));
    return traveller;
}

std::vector<std::string> numbered(const char* pattern, int count) {
    std::vector<std::string> files;
    // The files count from 1: a count of 2 gives the numbers 1 and 2.
    for (int i = 1; i <= count; ++i) files.push_back(fillNumbers(pattern, {i}));
    return files;
}

}  // namespace

void addSeaWaves(Node* strip) {
    strip->addParticles("seaWaves.plist", {23, 18})->rotation = 30;
    strip->addParticles("seaWaves.plist", {4950, 20})->rotation = -30;
}

void addHarbourRoad(Node* strip) {
    Sprite* road = strip->addSprite("wa1_road_back.png", {4660, 384});
    road->addSprite("wa1_water_ani1.png", road->centre())
        ->run(framesForever(numbered("wa1_water_ani%d.png", 11), 0.35f));
    // The front of the road has order 2 and the car order 1, so the car drives behind it.
    road->addSprite("wa1_road_front.png", road->centre(), 2);
    addTraveller(road, "wa1_car_2.png", {104, 8}, {{7, {964, 516}}}, 3, 1);
}

void addRoundTripCar(Node* strip) {
    const Point start{354, 738};
    Sprite* car = strip->addSprite("wa1_car_1.png", start);
    car->flippedX = true;
    // At both turns the car is mirrored and shifted a little to continue on the other lane. The
    // second turn restores the mirroring of the start, so each round begins alike. A round takes 2
    // + 2 + 3 + 0.3 seconds of driving and 2 of waiting, 9.3 in all.
    car->run(forever(sequence(show(), moveTo(2, {560, 622}), flipX(false), place({502, 581}), moveTo(2, {204, 379}),
                              flipX(true), place({233, 340}), moveTo(3, {790, 8}), moveTo(0.3f, {890, -60}), hide(),
                              place(start), wait(2))));
}

void addFountain(Node* strip) {
    Sprite* fountain = strip->addSprite("wa1_fountain_1.png", {2250, 111});
    fountain->run(framesForever(numbered("wa1_fountain_%d.png", 2), 0.2f));
    auto addLeaf = [fountain](const std::string& file, Point from, Point to) {
        // Each leaf drifts by two or three units and back within 6 seconds.
        fountain->addSprite(file, from)->run(forever(sequence(moveTo(3, to), moveTo(3, from))));
    };
    addLeaf("wa1_fountain_leaf_1.png", {52, 41}, {54, 43});
    addLeaf("wa1_fountain_leaf_2.png", {132, 66}, {130, 63});
}

void addTrain(Node* strip) {
    addTraveller(strip, "w3_train_1.png", {4264, 907}, {{10, {4810, 588}}, {10, {5310, 284}}}, 3);
}

void addMountainCar(Node* strip) {
    addTraveller(strip, "wa1_car_1_1.png", {4100, 768}, {{10, {4553, 484}}, {10, {5210, 100}}}, 5);
}

}  // namespace game
