// Draws with the graphics card, through SDL's renderer.
#pragma once

#include "engine/sdl/cached_canvas.h"

namespace engine {

class GpuCanvas : public CachedCanvas {
public:
    GpuCanvas(SDL_Renderer* renderer, Size size, float density)
        : CachedCanvas(size, density, renderer), renderer_(renderer) {}

    void clear() override;
    void fill(Colour colour) override;
    void clip(std::optional<Rect> onScreen) override;

private:
    void showRectangle(const CachedPicture& cached, Rect part, const Transform& place, int opacity) override;
    void showPolygon(const CachedPicture& cached, const std::vector<Point>& corners, const Transform& place,
                     int opacity) override;

    SDL_Renderer* renderer_;  // its logical size is the screen's size
    std::vector<SDL_Vertex> vertices_;
    bool failed_ = false;
};

}  // namespace engine
