// Paints the drawings of the stand-in table, each once and with soft edges, into pixels that a canvas then shows.
#pragma once

#include "engine/sdl/pixels.h"
#include "engine/stand_ins/stand_ins.h"

namespace engine {

struct Painting {
    Pixels pixels;  // null where there is nothing to show
    Rect area;      // what they cover, in the drawing's own units
};

Rect areaOf(const Drawing& drawing, float sharpness);  // nothing shows outside it; it ends on whole pixels

// Only what lies in the area, at so many pixels per unit.
Painting paint(const Drawing& drawing, Rect area, float sharpness);

}  // namespace engine
