/*
 * Each call that draws becomes a Step: a closure with its matrix, its opacity and a share in the
 * pixels, next to the clip of that moment. No pixel changes until pixels() replays the steps in
 * order, once per horizontal band. The frame stays in pixels_ afterwards, so steps recorded
 * without a clear() in between are drawn over it.
 */
#include "engine/sdl/memory_canvas.h"

#include <algorithm>
#include <cmath>
#include <future>
#include <thread>

namespace engine {
namespace {

constexpr float pixelsPerThread = 1024 * 768;  // smaller bands cost more in threads than they gain

// This replaces the pen's whole matrix. The shift of a band survives, since drawBand keeps it as a
// device offset on the surface.
void setMatrix(cairo_t* pen, const Transform& place) {
    const cairo_matrix_t matrix{place.a, place.b, place.c, place.d, place.tx, place.ty};
    cairo_set_matrix(pen, &matrix);
}

void showPixels(cairo_t* pen, const Pixels& pixels, cairo_extend_t beyond, int opacity) {
    cairo_set_source_surface(pen, pixels.get(), 0, 0);
    cairo_pattern_set_filter(cairo_get_source(pen), CAIRO_FILTER_BILINEAR);
    cairo_pattern_set_extend(cairo_get_source(pen), beyond);
    cairo_paint_with_alpha(pen, opacity / 255.0);
}

}  // namespace

MemoryCanvas::MemoryCanvas(Size size, float density)
    : CachedCanvas(size, density),
      pixels_(makePixels(static_cast<int>(std::lround(size.width * density)),
                         static_cast<int>(std::lround(size.height * density)))) {}

void MemoryCanvas::clear() {
    textures_.nextFrame();
    steps_.clear();
    fill({0, 0, 0, 255});
}

// A part that isn't turned ends on whole pixels. Otherwise the background would shine through where two pictures meet.
void MemoryCanvas::showRectangle(const CachedPicture& cached, Rect part, const Transform& place, int opacity) {
    const bool upright = place.b == 0 && place.c == 0;
    // A turned picture that is shown whole needs no clip: CAIRO_EXTEND_NONE already ends it at its
    // own border.
    const bool whole = part == Rect{0, 0, cached.pixelSize.width, cached.pixelSize.height};
    draw([=, pixels = cached.pixels](cairo_t* pen) {
        setMatrix(pen, place);
        // An upright picture needs the clip even when whole, since CAIRO_EXTEND_PAD would repeat
        // its border pixels over the rest of the canvas.
        if (upright || !whole) {
            cairo_set_antialias(pen, upright ? CAIRO_ANTIALIAS_NONE : CAIRO_ANTIALIAS_DEFAULT);
            cairo_rectangle(pen, part.x, part.y, part.width, part.height);
            cairo_clip(pen);
        }
        showPixels(pen, pixels, upright ? CAIRO_EXTEND_PAD : CAIRO_EXTEND_NONE, opacity);
    });
}

void MemoryCanvas::showPolygon(const CachedPicture& cached, const std::vector<Point>& corners, const Transform& place,
                               int opacity) {
    draw([=, pixels = cached.pixels](cairo_t* pen) {
        setMatrix(pen, place);
        for (const Point corner : corners) cairo_line_to(pen, corner.x, corner.y);
        cairo_clip(pen);
        showPixels(pen, pixels, CAIRO_EXTEND_NONE, opacity);
    });
}

void MemoryCanvas::fill(Colour colour) {
    draw([colour](cairo_t* pen) {
        cairo_set_source_rgba(pen, colour.r / 255.0, colour.g / 255.0, colour.b / 255.0, colour.a / 255.0);
        cairo_paint(pen);
    });
}

// Turns units counted from the bottom into pixels counted from the top. At height 768 and density
// 2, a clip with y 100 and height 200 begins at (768 - 100 - 200) * 2 = 936.
void MemoryCanvas::clip(std::optional<Rect> onScreen) {
    clip_ = onScreen;
    if (!clip_) return;
    const float top = size_.height - onScreen->y - onScreen->height;
    clip_ = {onScreen->x * density_, top * density_, onScreen->width * density_, onScreen->height * density_};
}

void MemoryCanvas::draw(std::function<void(cairo_t*)> step) { steps_.push_back({clip_, std::move(step)}); }

const Pixels& MemoryCanvas::pixels() {
    if (steps_.empty()) return pixels_;
    const int wanted =
        static_cast<int>(std::lround(size_.width * size_.height * density_ * density_ / pixelsPerThread));
    // A canvas of 1920 by 1080 pixels wants 2.64, so 3 bands. The inner max is for
    // hardware_concurrency, which may answer 0.
    const int bands = std::clamp(wanted, 1, std::max(1, static_cast<int>(std::thread::hardware_concurrency())));
    const auto top = [&](int band) { return heightOf(pixels_) * band / bands; };
    std::vector<std::future<void>> others;
    for (int band = 1; band < bands; ++band)
        others.push_back(std::async(std::launch::async, [&, band] { drawBand(top(band), top(band + 1)); }));
    // The calling thread draws the first band itself. The others must be done before the steps
    // that they read are cleared.
    drawBand(0, top(1));
    for (const auto& other : others) other.wait();
    steps_.clear();
    cairo_surface_mark_dirty(pixels_.get());
    return pixels_;
}

void MemoryCanvas::drawBand(int top, int end) const {
    const int stride = cairo_image_surface_get_stride(pixels_.get());
    const Pixels band(cairo_image_surface_create_for_data(cairo_image_surface_get_data(pixels_.get()) + top * stride,
                                                          CAIRO_FORMAT_ARGB32, widthOf(pixels_), end - top, stride),
                      cairo_surface_destroy);
    // The steps can go on using places in the whole frame: row `top` of the frame becomes row 0 of
    // the band.
    cairo_surface_set_device_offset(band.get(), 0, -top);
    const Pen pen = penOn(band);
    for (const Step& step : steps_) {
        cairo_save(pen.get());
        if (step.clip) {
            cairo_set_antialias(pen.get(), CAIRO_ANTIALIAS_NONE);
            cairo_rectangle(pen.get(), step.clip->x, step.clip->y, step.clip->width, step.clip->height);
            cairo_clip(pen.get());
        }
        step.draw(pen.get());
        cairo_restore(pen.get());
    }
}

}  // namespace engine
