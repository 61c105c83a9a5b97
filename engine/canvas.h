// What nodes draw on, in a window or for a picture file: pictures and text under a transform.
#pragma once

#include <string>

#include "engine/geometry.h"
#include "engine/stand_ins/stand_ins.h"

namespace engine {

struct TextStyle;

class Canvas {
public:
    virtual ~Canvas() = default;
    virtual Size size() const = 0;
    virtual void clear() = 0;
    virtual void lookAhead(bool ahead) = 0;  // while it does, nothing shows, but what would be seen is painted first

    // The transform maps the picture's own space (its pixels, from its lower left corner) to the screen's pixels.
    virtual void picture(const std::string& file, const Transform& toScreen, int opacity) = 0;
    // Only a part of it: a piece in the picture's own space, or a pie slice from 12 o'clock, clockwise.
    virtual void picturePart(const std::string& file, Rect part, const Transform& toScreen, int opacity) = 0;
    virtual void pictureSlice(const std::string& file, float percent, const Transform& toScreen, int opacity) = 0;
    virtual void text(const std::string& text, const TextStyle& style, const Transform& toScreen, int opacity) = 0;
    virtual void drawing(const Drawing& drawing, const Transform& toScreen, int opacity) = 0;  // of the stand-in table
    virtual void forget(const std::string& file) = 0;     // a picture whose file has changed
    virtual void fill(Colour colour) = 0;                 // over everything: the black of a fade
    virtual void clip(std::optional<Rect> onScreen) = 0;  // for scroll views
};

}  // namespace engine
