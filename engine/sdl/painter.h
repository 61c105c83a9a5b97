// Paints the drawings of stand-ins into pixels, which a canvas then shows.
#pragma once

#include "engine/sdl/pixels.h"
#include "engine/stand_ins/stand_ins.h"

namespace engine {

struct Painting {
    Pixels pixels;  // null if there is nothing to show
    Rect area;      // what they cover, in the drawing's own units
};

Rect areaOf(const Drawing& drawing, float sharpness);  // contains the whole drawing and ends on whole pixels

// Paints only what lies in the area. `sharpness` is the number of pixels per unit.
Painting paint(const Drawing& drawing, Rect area, float sharpness);

}  // namespace engine
