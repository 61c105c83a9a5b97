// Draws the pictures, shapes and texts of the nodes, in a window or into a picture file.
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
    virtual void lookAhead(bool ahead) = 0;  // while on, draws nothing, but loads visible pictures before others

    // The transform maps the picture's own space (its pixels, from its lower left corner) to the screen's pixels.
    virtual void picture(const std::string& file, const Transform& toScreen, int opacity) = 0;
    // Draw only a part of the picture: a rectangle in its own space, or a pie slice, clockwise from 12 o'clock.
    virtual void picturePart(const std::string& file, Rect part, const Transform& toScreen, int opacity) = 0;
    virtual void pictureSlice(const std::string& file, float percent, const Transform& toScreen, int opacity) = 0;
    virtual void text(const std::string& text, const TextStyle& style, const Transform& toScreen, int opacity) = 0;
    virtual void drawing(const Drawing& drawing, const Transform& toScreen, int opacity) = 0;  // of a stand-in
    virtual void forget(const std::string& file) = 0;     // call this after a picture's file has changed
    virtual void fill(Colour colour) = 0;                 // covers the whole screen, for fades
    virtual void clip(std::optional<Rect> onScreen) = 0;  // draws only inside this rectangle; nullopt: everywhere
};

}  // namespace engine
