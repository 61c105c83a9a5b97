/*
 * Draws cached paintings through SDL's renderer. Rectangles become polygons, and each polygon
 * becomes textured triangles whose vertex colour carries the opacity. clear() also tells textures_
 * that a new frame begins, so it belongs at the start of each frame.
 */
#include "engine/sdl/gpu_canvas.h"

#include <algorithm>
#include <cmath>
#include <utility>

#include "engine/platform.h"

namespace engine {

void GpuCanvas::clear() {
    textures_.nextFrame();
    SDL_SetRenderDrawColor(renderer_, 0, 0, 0, 255);
    SDL_RenderClear(renderer_);
}

void GpuCanvas::showRectangle(const CachedPicture& cached, Rect part, const Transform& place, int opacity) {
    const float right = part.x + part.width, low = part.y + part.height;
    showPolygon(cached, {{part.x, part.y}, {right, part.y}, {right, low}, {part.x, low}}, place, opacity);
}

void GpuCanvas::showPolygon(const CachedPicture& cached, const std::vector<Point>& corners, const Transform& place,
                            int opacity) {
    const auto strength = static_cast<Uint8>(std::min(opacity, 255));
    const auto vertex = [&](Point corner) {
        // `place` gives canvas pixels, but the renderer's logical size is in screen units: at
        // density 2, pixel 300 is at 150.
        const Point at = place.apply(corner) * (1 / density_);
        return SDL_Vertex{{at.x, at.y},
                          {strength, strength, strength, strength},
                          {std::clamp(corner.x / cached.pixelSize.width, 0.0f, 1.0f),
                           std::clamp(corner.y / cached.pixelSize.height, 0.0f, 1.0f)}};
    };
    vertices_.clear();
    // Four corners give the triangles 0, 1, 2 and 0, 2, 3.
    for (std::size_t i = 1; i + 1 < corners.size(); ++i)
        for (const Point corner : {corners[0], corners[i], corners[i + 1]}) vertices_.push_back(vertex(corner));
    const int answer = SDL_RenderGeometry(renderer_, cached.texture.get(), vertices_.data(),
                                          static_cast<int>(vertices_.size()), nullptr, 0);
    // Logged once per canvas, since the same failure could return with every picture.
    if (answer != 0 && !std::exchange(failed_, true))
        logLine(std::string("a picture can't be drawn: ") + SDL_GetError());
}

void GpuCanvas::fill(Colour colour) {
    // Without blending, SDL would ignore the colour's alpha and cover the screen completely.
    SDL_SetRenderDrawBlendMode(renderer_, SDL_BLENDMODE_BLEND);
    SDL_SetRenderDrawColor(renderer_, colour.r, colour.g, colour.b, colour.a);
    SDL_RenderFillRect(renderer_, nullptr);
}

void GpuCanvas::clip(std::optional<Rect> onScreen) {
    if (!onScreen) {
        SDL_RenderSetClipRect(renderer_, nullptr);
        return;
    }
    const auto whole = [](float place) { return static_cast<int>(std::lround(place)); };
    // Edges are rounded instead of the width, so that adjoining areas share an edge: x = 10.4 with
    // width 10.4 covers 10 to 21, and a neighbour at 20.8 begins at 21.
    const int left = whole(onScreen->x), right = whole(onScreen->x + onScreen->width);
    const int top = whole(size_.height - onScreen->y - onScreen->height), low = whole(size_.height - onScreen->y);
    const SDL_Rect area{left, top, right - left, low - top};
    SDL_RenderSetClipRect(renderer_, &area);
}

}  // namespace engine
