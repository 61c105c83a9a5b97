/*
 * Draws the game without a window, into a MemoryCanvas at one pixel per unit: as a View that takes
 * no input and never closes, or once, to save a photo.
 */
#include <SDL_image.h>

#include "engine/director.h"
#include "engine/sdl/memory_canvas.h"
#include "engine/sdl/views.h"

namespace engine {
namespace {

class PictureView : public View {
public:
    explicit PictureView(Size size) : canvas_(size, 1) {}

    Canvas& canvas() override { return canvas_; }
    void present() override { canvas_.pixels(); }
    void readInput() override {}
    bool closed() const override { return false; }

private:
    MemoryCanvas canvas_;
};

}  // namespace

std::unique_ptr<View> makePictureView(Size size) { return std::make_unique<PictureView>(size); }

bool savePhoto(const std::string& file) {
    constexpr int quality = 90;
    MemoryCanvas canvas(director().visibleSize(), 1);
    director().draw(canvas);
    // The surface shares the canvas's memory, so the canvas must outlive it. pixels() has to come
    // first, as it carries out the recorded drawing.
    const Surface photo = surfaceOf(canvas.pixels());
    if (file.ends_with(".jpg")) return IMG_SaveJPG(photo.get(), file.c_str(), quality) == 0;
    return IMG_SavePNG(photo.get(), file.c_str()) == 0;
}

}  // namespace engine
