// Draws in memory, with cairo: picture files, and windows on machines without a graphics card. It records a frame and
// then draws it; on a large screen by several threads, each of which draws a band.
#pragma once

#include <functional>

#include "engine/sdl/cached_canvas.h"

namespace engine {

class MemoryCanvas : public CachedCanvas {
public:
    MemoryCanvas(Size size, float density);
    const Pixels& pixels();  // draws what is recorded and returns the frame

    void clear() override;
    void fill(Colour colour) override;
    void clip(std::optional<Rect> onScreen) override;

private:
    void showRectangle(const CachedPicture& cached, Rect part, const Transform& place, int opacity) override;
    void showPolygon(const CachedPicture& cached, const std::vector<Point>& corners, const Transform& place,
                     int opacity) override;

    struct Step {
        std::optional<Rect> clip;  // in pixels
        std::function<void(cairo_t*)> draw;
    };

    void draw(std::function<void(cairo_t*)> step);
    void drawBand(int top, int end) const;

    Pixels pixels_;
    std::vector<Step> steps_;  // of this frame, not drawn yet
    std::optional<Rect> clip_;
};

}  // namespace engine
