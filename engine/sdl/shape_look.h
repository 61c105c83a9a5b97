// One shape of a drawing, ready to answer which colour it has at a spot.
#pragma once

#include <memory>

#include "engine/sdl/tint.h"
#include "engine/stand_ins/stand_ins.h"

namespace engine {

// Spots are counted from the shape's centre, unturned, y up.
class ShapeLook {
public:
    virtual ~ShapeLook() = default;
    virtual Size reach() const = 0;  // how far it goes from its centre
    virtual Tint at(Point spot) const = 0;
    // How far to both sides of its middle the colour stays the same at this height; most of a large panel is so.
    virtual float even(float) const { return 0; }
};

// The shape must outlive it.
std::unique_ptr<ShapeLook> lookOf(const Shape& shape, float sharpness);  // pixels per unit

}  // namespace engine
