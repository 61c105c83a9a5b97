#include <SDL_image.h>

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
    bool savePicture(const std::string& file) override { return save(*viewOf(canvas_.pixels()), file); }

private:
    MemoryCanvas canvas_;
};

}  // namespace

bool save(SDL_Surface& picture, const std::string& file) {
    constexpr int quality = 90;
    if (file.ends_with(".jpg")) return IMG_SaveJPG(&picture, file.c_str(), quality) == 0;
    return IMG_SavePNG(&picture, file.c_str()) == 0;
}

std::unique_ptr<View> makePictureView(Size size) { return std::make_unique<PictureView>(size); }

}  // namespace engine
