// Finds the station that a tap is meant for. Glasses and bowls are smaller than a fingertip, so a tap that hits nothing
// goes to the nearest target close by.
#pragma once

#include <functional>
#include <vector>

#include "engine/node.h"
#include "kitchens/kitchen_record.h"

namespace game {

struct TapTarget {
    const Node* figure;
    Gates gate = NoGate;                     // taps count only while the tutorial opens this gate
    std::function<void(Point at)> answer{};  // empty if there is nothing to do for a tap
};

// Null if there is no target at or near this point.
const TapTarget* findTapTarget(const std::vector<TapTarget>& targets, Point at);

}  // namespace game
