/*
 * Computes bounding boxes, products and inverses of 2D affine transforms.
 */
#include "engine/geometry.h"

#include <algorithm>
#include <cmath>

namespace engine {

// Needs all four corners, since a rotation can make any of them the outermost. A quarter turn to
// the left maps {0, 0, 4, 2} to {-2, 0, 2, 4}.
Rect Transform::boundingBox(Rect area) const {
    const float right = area.x + area.width, top = area.y + area.height;
    const Point corners[] = {apply({area.x, area.y}), apply({right, area.y}), apply({area.x, top}),
                             apply({right, top})};
    const auto [left, farthest] = std::minmax({corners[0].x, corners[1].x, corners[2].x, corners[3].x});
    const auto [low, high] = std::minmax({corners[0].y, corners[1].y, corners[2].y, corners[3].y});
    return {left, low, farthest - left, high - low};
}

// The order matters: doubling after a shift by 3 gives tx = 6, while the shift after the doubling
// gives tx = 3.
Transform Transform::after(const Transform& first) const {
    return {a * first.a + c * first.b, b * first.a + d * first.b,        a * first.c + c * first.d,
            b * first.c + d * first.d, a * first.tx + c * first.ty + tx, b * first.tx + d * first.ty + ty};
}

std::optional<Transform> Transform::inverse() const {
    const float area = a * d - b * c;
    // The determinant is the factor by which areas grow. Near 0 the divisions below would give
    // useless values.
    if (std::abs(area) < 1e-9f) return std::nullopt;
    return Transform{d / area, -b / area, -c / area, a / area, (c * ty - d * tx) / area, (b * tx - a * ty) / area};
}

}  // namespace engine
