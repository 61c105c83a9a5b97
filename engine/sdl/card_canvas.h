// Draws with the graphics card, through SDL's renderer.
#pragma once

#include "engine/sdl/cached_canvas.h"

namespace engine {

class CardCanvas : public CachedCanvas {
public:
    CardCanvas(SDL_Renderer* renderer, Size size, float density)
        : CachedCanvas(size, density, renderer), renderer_(renderer) {}

    void clear() override;
    void fill(Colour colour) override;
    void clip(std::optional<Rect> onScreen) override;

private:
    void showPart(const Painted& painted, Rect part, const Transform& place, int opacity) override;
    void showPiece(const Painted& painted, const std::vector<Point>& corners, const Transform& place,
                   int opacity) override;

    SDL_Renderer* renderer_;  // its logical size is the screen's size
    std::vector<SDL_Vertex> vertices_;
    bool failed_ = false;
};

}  // namespace engine
