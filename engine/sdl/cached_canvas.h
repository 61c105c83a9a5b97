// Shows pictures, drawings and texts, each of which it has painted once. What a place on the screen becomes is up to
// the two canvases below it in this folder: one draws with the graphics card, the other in memory.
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
    // `density`: how many pixels make one of the screen's units, each way. Without a renderer there are no textures,
    // only their pixels.
    CachedCanvas(Size size, float density, SDL_Renderer* renderer = nullptr);

    // A rectangle, or another piece, of a painting. Places are pixels, counted from the upper left corner.
    virtual void showPart(const Painted& painted, Rect part, const Transform& place, int opacity) = 0;
    virtual void showPiece(const Painted& painted, const std::vector<Point>& corners, const Transform& place,
                           int opacity) = 0;

    Size size_;
    float density_;
    Textures textures_;

private:
    bool seen(Painted& painted, const Transform& toScreen, int opacity);
    void show(const Painted& painted, const Transform& toScreen, int opacity);
    Transform place(const Painted& painted, const Transform& toScreen) const;

    bool ahead_ = false;
};

}  // namespace engine
