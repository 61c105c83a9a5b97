// The canvas of windows and picture files, on SDL's renderer. Every picture, drawing and text becomes a texture once.
#pragma once

#include <SDL.h>

#include <unordered_map>

#include "engine/canvas.h"
#include "engine/pictures.h"
#include "engine/sdl/painter.h"

namespace engine {

class SdlCanvas : public Canvas {
public:
    // `density`: how many of the renderer's pixels make one of the screen's, each way.
    SdlCanvas(SDL_Renderer* renderer, Size size, float density);
    ~SdlCanvas() override;

    Size size() const override { return size_; }
    void clear() override;
    void picture(const std::string& file, const Transform& toScreen, int opacity) override;
    void picturePart(const std::string& file, Rect part, const Transform& toScreen, int opacity) override;
    void pictureSlice(const std::string& file, float percent, const Transform& toScreen, int opacity) override;
    void text(const std::string& text, const TextStyle& style, const Transform& toScreen, int opacity) override;
    void drawing(const Drawing& drawing, const Transform& toScreen, int opacity) override;
    void fill(Colour colour) override;
    void clip(std::optional<Rect> onScreen) override;

private:
    struct Painted {
        SDL_Texture* texture = nullptr;
        Rect area;  // what the texture covers, in the picture's own units
        Size size;  // of the picture itself
        int opacity = 255;
        int lastShown = 0;
    };
    struct Corner {
        Point at;  // in the picture's own units
        SDL_FPoint shown;
    };

    Painted upload(const Painting& painting, Size size);
    Painted* pictureOf(const std::string& file, const Transform& toScreen);
    bool canWait(const Rect& area, const Transform& toScreen) const;
    void show(Painted& painted, Rect part, const Transform& toScreen, int opacity);
    void showTurned(const Painted& painted, Rect part, const Transform& toScreen, int opacity);
    void showUpright(Painted& painted, Rect part, const Transform& toScreen, int opacity);
    void showCorners(const Painted& painted, const std::vector<Point>& corners, const Transform& toScreen, int opacity);
    SDL_FPoint onRenderer(Point onScreen) const;
    float edge(float place) const;
    void check(int answer);  // of SDL: the first failure is told
    void dropOldTexts();

    SDL_Renderer* renderer_;
    Size size_;
    float density_;
    float sharpness_;  // pixels per unit of what is painted here: the layout grows with the screen
    bool wholePixels_;
    bool failed_ = false;
    int frame_ = 0;
    int paintedIn_ = 0;  // the last frame in which something new was painted
    std::unordered_map<std::string, Painted> pictures_;
    std::unordered_map<const Drawing*, Painted> drawings_;
    std::unordered_map<std::string, std::vector<std::pair<TextStyle, Painted>>> texts_;
    std::vector<SDL_Vertex> vertices_;
};

}  // namespace engine
