// Draws in memory, with cairo: picture files, and windows on machines without a graphics card.
#pragma once

#include "engine/sdl/cached_canvas.h"

namespace engine {

class MemoryCanvas : public CachedCanvas {
public:
    MemoryCanvas(Size size, float density);
    const Pixels& pixels() const { return pixels_; }  // what has been drawn

    void clear() override;
    void fill(Colour colour) override;
    void clip(std::optional<Rect> onScreen) override;

private:
    void showPart(const Painted& painted, Rect part, const Transform& place, int opacity) override;
    void showPiece(const Painted& painted, const std::vector<Point>& corners, const Transform& place,
                   int opacity) override;

    Pixels pixels_;
    Pen pen_;
};

}  // namespace engine
