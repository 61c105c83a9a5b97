#include "kitchens/tap_target.h"

#include <algorithm>
#include <cmath>
#include <limits>

namespace game {
namespace {

constexpr float leastSize = 80;  // minimum size of a target's hit box, in the 1024 x 768 layout
constexpr float outOfReach = std::numeric_limits<float>::infinity();

Rect screenBox(const Node* figure) {
    const Rect box = figure->box();
    const Point low = figure->parent()->toWorld({box.x, box.y});
    const Point high = figure->parent()->toWorld({box.x + box.width, box.y + box.height});
    return {low.x, low.y, high.x - low.x, high.y - low.y};
}

// The distance from a point to a range, or outOfReach. `stretch` is the layout's scale in this direction.
float outside(float at, float from, float length, float stretch) {
    const float fromMiddle = std::abs(at - from - length / 2);
    if (fromMiddle > std::max(length, leastSize * stretch) / 2) return outOfReach;
    return std::max(0.0f, fromMiddle - length / 2);
}

float distance(const TapTarget& target, Point at) {
    if (!target.answer) return outOfReach;
    const Rect box = screenBox(target.figure);
    return std::hypot(outside(at.x, box.x, box.width, state().scaleX),
                      outside(at.y, box.y, box.height, state().scaleY));
}

}  // namespace

const TapTarget* findTapTarget(const std::vector<TapTarget>& targets, Point at) {
    const auto hit = std::ranges::find_if(targets, [&](const TapTarget& each) { return each.figure->hit(at); });
    if (hit != targets.end()) return &*hit;
    const auto away = [&](const TapTarget& each) { return distance(each, at); };
    const auto nearest = std::ranges::min_element(targets, {}, away);
    return nearest == targets.end() || away(*nearest) == outOfReach ? nullptr : &*nearest;
}

}  // namespace game
