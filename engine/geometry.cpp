#include "engine/geometry.h"

#include <cmath>

namespace engine {

Transform Transform::after(const Transform& first) const {
    return {a * first.a + c * first.b, b * first.a + d * first.b,        a * first.c + c * first.d,
            b * first.c + d * first.d, a * first.tx + c * first.ty + tx, b * first.tx + d * first.ty + ty};
}

std::optional<Transform> Transform::inverse() const {
    const float area = a * d - b * c;
    if (std::abs(area) < 1e-9f) return std::nullopt;
    return Transform{d / area, -b / area, -c / area, a / area, (c * ty - d * tx) / area, (b * tx - a * ty) / area};
}

}  // namespace engine
