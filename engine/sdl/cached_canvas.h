// What both canvases share: each picture, drawing and text is painted once and then shown wherever the scene wants it.
// GpuCanvas shows it with the graphics card, MemoryCanvas without one.
#pragma once

#include <vector>

#include "engine/canvas.h"
#include "engine/sdl/textures.h"

namespace engine {

class CachedCanvas : public Canvas {
public:
    Size size() const override { return size_; }
    void lookAhead(bool ahead) override { ahead_ = ahead; }
    void picture(const std::string& file, const Transform& toScreen, int opacity) override;
    void picturePart(const std::string& file, Rect part, const Transform& toScreen, int opacity) override;
    void pictureSlice(const std::string& file, float percent, const Transform& toScreen, int opacity) override;
    void text(const std::string& text, const TextStyle& style, const Transform& toScreen, int opacity) override;
    void drawing(const Drawing& drawing, const Transform& toScreen, int opacity) override;
    void forget(const std::string& file) override { textures_.forget(file); }

protected:
    // `density` is the number of pixels per unit of the screen. Without a renderer the paintings stay in memory.
    CachedCanvas(Size size, float density, SDL_Renderer* renderer = nullptr);

    // Both show a piece of a painting: a rectangle, or what lies between the corners. The piece is given in the
    // painting's pixels, and `place` maps these to the canvas's pixels; both are counted from the upper left corner.
    virtual void showRectangle(const CachedPicture& cached, Rect part, const Transform& place, int opacity) = 0;
    virtual void showPolygon(const CachedPicture& cached, const std::vector<Point>& corners, const Transform& place,
                             int opacity) = 0;

    Size size_;
    float density_;
    Textures textures_;

private:
    bool prepareIfVisible(CachedPicture& cached, const Transform& toScreen, int opacity);
    void show(const CachedPicture& cached, const Transform& toScreen, int opacity);
    Transform place(const CachedPicture& cached, const Transform& toScreen) const;

    bool ahead_ = false;
};

}  // namespace engine
