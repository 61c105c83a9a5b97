#include <SDL_image.h>

#include <algorithm>

#include "engine/sdl/sdl_canvas.h"
#include "engine/sdl/views.h"

namespace engine {
namespace {

Surface shrunk(SDL_Surface& large, int times) {
    Surface small(SDL_CreateRGBSurfaceWithFormat(0, large.w / times, large.h / times, 32, SDL_PIXELFORMAT_ARGB8888));
    if (!small) return small;
    const auto line = [](SDL_Surface& of, int y) {
        return reinterpret_cast<Uint32*>(static_cast<Uint8*>(of.pixels) + y * of.pitch);
    };
    for (int y = 0; y < small->h; ++y) {
        for (int x = 0; x < small->w; ++x) {
            Uint32 red = 0, green = 0, blue = 0;
            for (int i = 0; i < times * times; ++i) {
                const Uint32 pixel = line(large, y * times + i / times)[x * times + i % times];
                red += pixel >> 16 & 255U;
                green += pixel >> 8 & 255U;
                blue += pixel & 255U;
            }
            const Uint32 count = static_cast<Uint32>(times * times);
            line(*small, y)[x] = 255U << 24 | red / count << 16 | green / count << 8 | blue / count;
        }
    }
    return small;
}

class PictureView : public View {
public:
    PictureView(Size size, int fineness)
        : fineness_(fineness),
          pixels_(SDL_CreateRGBSurfaceWithFormat(0, static_cast<int>(size.width) * fineness,
                                                 static_cast<int>(size.height) * fineness, 32,
                                                 SDL_PIXELFORMAT_ARGB8888)),
          renderer_(pixels_ ? SDL_CreateSoftwareRenderer(pixels_.get()) : nullptr) {
        if (renderer_) canvas_ = std::make_unique<SdlCanvas>(renderer_.get(), size, static_cast<float>(fineness));
    }

    bool made() const { return canvas_ != nullptr; }
    Canvas& canvas() override { return *canvas_; }
    void present() override { SDL_RenderPresent(renderer_.get()); }
    void readInput() override {}
    bool closed() const override { return false; }

    bool savePicture(const std::string& file) override {
        SDL_RenderFlush(renderer_.get());
        const Surface picture = shrunk(*pixels_, fineness_);
        return picture && save(*picture, file);
    }

private:
    int fineness_;
    Surface pixels_;
    Renderer renderer_;
    std::unique_ptr<SdlCanvas> canvas_;
};

}  // namespace

bool save(SDL_Surface& picture, const std::string& file) {
    constexpr int quality = 90;
    if (file.ends_with(".jpg")) return IMG_SaveJPG(&picture, file.c_str(), quality) == 0;
    return IMG_SavePNG(&picture, file.c_str()) == 0;
}

std::unique_ptr<View> makePictureView(Size size, int fineness) {
    auto view = std::make_unique<PictureView>(size, std::max(1, fineness));
    return view->made() ? std::move(view) : nullptr;
}

}  // namespace engine
