// What a tap can hit, and what happens then. Fingers are wider than a glass or a small bowl: a tap that hits nothing
// goes to the nearest target within a finger's reach.
#pragma once

#include <functional>
#include <vector>

#include "engine/node.h"
#include "kitchens/kitchen_record.h"

namespace game {

struct TapTarget {
    const Node* figure;
    Gates gate = NoGate;                     // must be open in the tutorial
    std::function<void(Point at)> answer{};  // empty while a tap does nothing
};

// Null when the tap is meant for none of them.
const TapTarget* findTapTarget(const std::vector<TapTarget>& targets, Point at);

}  // namespace game
