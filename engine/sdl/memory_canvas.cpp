#include "engine/sdl/memory_canvas.h"

#include <cmath>

namespace engine {
namespace {

void setMatrix(cairo_t* pen, const Transform& place) {
    const cairo_matrix_t matrix{place.a, place.b, place.c, place.d, place.tx, place.ty};
    cairo_set_matrix(pen, &matrix);
}

void showPixels(cairo_t* pen, const Painted& painted, cairo_extend_t beyond, int opacity) {
    cairo_set_source_surface(pen, painted.pixels.get(), 0, 0);
    cairo_pattern_set_filter(cairo_get_source(pen), CAIRO_FILTER_BILINEAR);
    cairo_pattern_set_extend(cairo_get_source(pen), beyond);
    cairo_paint_with_alpha(pen, opacity / 255.0);
}

}  // namespace

MemoryCanvas::MemoryCanvas(Size size, float density)
    : CachedCanvas(size, density),
      pixels_(makePixels(static_cast<int>(std::lround(size.width * density)),
                         static_cast<int>(std::lround(size.height * density)))),
      pen_(penOn(pixels_)) {}

void MemoryCanvas::clear() {
    textures_.nextFrame();
    fill({0, 0, 0, 255});
}

// An upright part ends on whole pixels: where two of them met on a part of one, what lies below would shine through.
void MemoryCanvas::showPart(const Painted& painted, Rect part, const Transform& place, int opacity) {
    const bool upright = place.b == 0 && place.c == 0;
    const bool whole = part == Rect{0, 0, painted.pixelSize.width, painted.pixelSize.height};
    cairo_save(pen_.get());
    setMatrix(pen_.get(), place);
    if (upright || !whole) {
        cairo_set_antialias(pen_.get(), upright ? CAIRO_ANTIALIAS_NONE : CAIRO_ANTIALIAS_DEFAULT);
        cairo_rectangle(pen_.get(), part.x, part.y, part.width, part.height);
        cairo_clip(pen_.get());
    }
    showPixels(pen_.get(), painted, upright ? CAIRO_EXTEND_PAD : CAIRO_EXTEND_NONE, opacity);
    cairo_restore(pen_.get());
}

void MemoryCanvas::showPiece(const Painted& painted, const std::vector<Point>& corners, const Transform& place,
                             int opacity) {
    cairo_save(pen_.get());
    setMatrix(pen_.get(), place);
    for (const Point corner : corners) cairo_line_to(pen_.get(), corner.x, corner.y);
    cairo_clip(pen_.get());
    showPixels(pen_.get(), painted, CAIRO_EXTEND_NONE, opacity);
    cairo_restore(pen_.get());
}

void MemoryCanvas::fill(Colour colour) {
    cairo_set_source_rgba(pen_.get(), colour.r / 255.0, colour.g / 255.0, colour.b / 255.0, colour.a / 255.0);
    cairo_paint(pen_.get());
}

void MemoryCanvas::clip(std::optional<Rect> onScreen) {
    cairo_reset_clip(pen_.get());
    if (!onScreen) return;
    const float top = size_.height - onScreen->y - onScreen->height;
    cairo_set_antialias(pen_.get(), CAIRO_ANTIALIAS_NONE);
    cairo_rectangle(pen_.get(), onScreen->x * density_, top * density_, onScreen->width * density_,
                    onScreen->height * density_);
    cairo_clip(pen_.get());
}

}  // namespace engine
