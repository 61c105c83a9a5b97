// Paints the drawings of the stand-in table, each once and with soft edges, into pixels that a canvas then shows.
#pragma once

#include "engine/sdl/lettering.h"
#include "engine/stand_ins/stand_ins.h"

namespace engine {

struct Painting {
    Surface pixels;  // null where there is nothing to show
    Rect area;       // what they cover, in the drawing's own units
};

Rect reachOf(const Drawing& drawing);  // nothing shows outside it; quick, and rather too large

Painting paint(const Drawing& drawing, float sharpness);  // pixels per unit

}  // namespace engine
