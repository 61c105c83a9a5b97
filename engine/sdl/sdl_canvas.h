// The canvas of windows and picture files, on SDL's renderer.
#pragma once

#include <SDL.h>

#include <vector>

#include "engine/canvas.h"
#include "engine/sdl/textures.h"

namespace engine {

// Draws pictures, whole, in part or as a slice, as well as texts and drawings, with an SDL
// renderer. Each of these calls brings its own transform to the screen and its opacity, so neither
// is kept between calls. What is kept is the cache in textures_, the size, the density and the
// flag that lookAhead sets.
class SdlCanvas : public Canvas {
public:
    // `density`: how many of the renderer's pixels make one of the screen's, each way.
    SdlCanvas(SDL_Renderer* renderer, Size size, float density);

    Size size() const override { return size_; }
    void clear() override;
    void lookAhead(bool ahead) override { ahead_ = ahead; }
    void picture(const std::string& file, const Transform& toScreen, int opacity) override;
    void picturePart(const std::string& file, Rect part, const Transform& toScreen, int opacity) override;
    void pictureSlice(const std::string& file, float percent, const Transform& toScreen, int opacity) override;
    void text(const std::string& text, const TextStyle& style, const Transform& toScreen, int opacity) override;
    void drawing(const Drawing& drawing, const Transform& toScreen, int opacity) override;
    // Drops just the picture kept under this name, not texts or drawings. Its next use looks for
    // the file and loads it anew.
    void forget(const std::string& file) override { textures_.forget(file); }
    void fill(Colour colour) override;
    void clip(std::optional<Rect> onScreen) override;

private:
    bool seen(Painted& painted, const Transform& toScreen, int opacity);
    void show(Painted& painted, Rect part, const Transform& toScreen, int opacity);
    void showTurned(const Painted& painted, Rect part, const Transform& toScreen, int opacity);
    void showUpright(Painted& painted, Rect part, const Transform& toScreen, int opacity);
    void showCorners(const Painted& painted, const std::vector<Point>& corners, const Transform& toScreen, int opacity);
    SDL_FPoint onRenderer(Point onScreen) const;
    float edge(float place) const;
    void check(int answer);  // of SDL: the first failure is told

    // A plain pointer, so the canvas doesn't destroy it. It must outlive textures_, since SDL ties
    // a texture to its renderer.
    SDL_Renderer* renderer_;
    Size size_;
    float density_;
    bool wholePixels_;
    bool failed_ = false;
    bool ahead_ = false;
    Textures textures_;
    std::vector<SDL_Vertex> vertices_;
};

}  // namespace engine
