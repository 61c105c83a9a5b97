/*
 * Turns a drawing, a list of shapes, into one picture of pixels. paint() first places the shapes,
 * which gives each its look, its turn and the rectangle it can touch; the union of these
 * rectangles sets the size of the surface. paintRows() then asks the look of each shape for a
 * colour at each pixel centre and blends it in, in the order of the drawing. Large pictures are
 * split into bands of rows, which threads paint side by side while they only read the shared
 * shapes.
 */
#include "engine/painter.h"

#include <algorithm>
#include <cmath>
#include <future>
#include <numbers>
#include <thread>
#include <vector>

#include "engine/shape_look.h"

namespace engine {
namespace {

struct Placed {
    const Shape* shape;
    std::unique_ptr<ShapeLook> look;
    float cosine, sine;
    Size reach;
    Rect area;
};

// The look reaches equally far to both sides of its centre, and `area` is the upright rectangle
// around it after the turn. A reach of 10 by 4 turned by 90 degrees becomes 4 by 10, so the area
// is 8 wide and 20 high around shape.at.
Placed placed(const Shape& shape, float sharpness) {
    Placed made{&shape, lookOf(shape, sharpness), 1, 0, {}, {}};
    const float turn = shape.turn * std::numbers::pi_v<float> / 180;
    made.cosine = std::cos(turn);
    made.sine = std::sin(turn);
    const Size reach = made.reach = made.look->reach();
    const float width = std::abs(made.cosine) * reach.width + std::abs(made.sine) * reach.height;
    const float height = std::abs(made.sine) * reach.width + std::abs(made.cosine) * reach.height;
    made.area = {shape.at.x - width, shape.at.y - height, 2 * width, 2 * height};
    return made;
}

Rect around(const std::vector<Placed>& all) {
    float left = 0, bottom = 0, right = 0, top = 0;
    bool first = true;
    for (const Placed& one : all) {
        if (one.area.width <= 0) continue;
        left = first ? one.area.x : std::min(left, one.area.x);
        bottom = first ? one.area.y : std::min(bottom, one.area.y);
        right = first ? one.area.x + one.area.width : std::max(right, one.area.x + one.area.width);
        top = first ? one.area.y + one.area.height : std::max(top, one.area.y + one.area.height);
        first = false;
    }
    // Rounds outwards to whole units, so no edge is cut off: 1.5 to 4.2 becomes 1 to 5. Without a
    // shape that has an area, the result is empty.
    return {std::floor(left), std::floor(bottom), std::ceil(right) - std::floor(left),
            std::ceil(top) - std::floor(bottom)};
}

// Paints the rows from `first` up to `end`, counted from above.
void paintRows(const Painting& painting, const std::vector<Placed>& shapes, float sharpness, int first, int end) {
    const Rect& whole = painting.area;
    const float top = whole.y + whole.height;
    const auto pixels = [&](float units) { return units * sharpness; };
    for (const Placed& one : shapes) {
        const Rect& area = one.area;
        const int left = std::max(0, static_cast<int>(pixels(area.x - whole.x)));
        const int right =
            std::min(painting.pixels->w, static_cast<int>(std::ceil(pixels(area.x + area.width - whole.x))));
        const int upper = std::max(first, static_cast<int>(pixels(top - area.y - area.height)));
        const int lower = std::min(end, static_cast<int>(std::ceil(pixels(top - area.y))));
        const auto colourAt = [&](float across, float up) {
            // Turns the offset from the shape's centre into the shape's own axes, which makes the
            // shape itself appear turned clockwise.
            const Point spot{across * one.cosine - up * one.sine, across * one.sine + up * one.cosine};
            if (std::abs(spot.x) > one.reach.width || std::abs(spot.y) > one.reach.height) return Tint{};
            Tint colour = one.look->at(spot);
            colour.a *= static_cast<float>(one.shape->opacity) / 255;
            return colour;
        };
        for (int y = upper; y < lower; ++y) {
            // Rows count downwards but units upwards, and 0.5 picks the middle of the pixel: at
            // sharpness 2, row 0 lies 0.25 units below the top.
            const float up = top - (static_cast<float>(y) + 0.5f) / sharpness - one.shape->at.y;
            // In a shape that is not turned, the pixels nearer to the centre than `even` share one
            // colour in this row, so it is worked out once.
            const float even = one.sine == 0 ? one.look->even(up * one.cosine) : 0;
            const Tint middle = even > 0 ? colourAt(0, up) : Tint{};
            for (int x = left; x < right; ++x) {
                const float across = whole.x + (static_cast<float>(x) + 0.5f) / sharpness - one.shape->at.x;
                blend(*painting.pixels, x, y, std::abs(across) < even ? middle : colourAt(across, up));
            }
        }
    }
}

}  // namespace

Painting paint(const Drawing& drawing, float sharpness) {
    std::vector<Placed> shapes;
    for (const Shape& shape : drawing) shapes.push_back(placed(shape, sharpness));
    Painting painting;
    painting.area = around(shapes);
    const int width = static_cast<int>(std::ceil(painting.area.width * sharpness));
    const int height = static_cast<int>(std::ceil(painting.area.height * sharpness));
    if (width <= 0 || height <= 0) return painting;
    painting.pixels.reset(SDL_CreateRGBSurfaceWithFormat(0, width, height, 32, SDL_PIXELFORMAT_ARGB8888));
    if (!painting.pixels) return painting;

    // A background takes long enough to be seen as a halt: all cores share its rows.
    const int hands =
        width * height < 100000 ? 1 : std::clamp(static_cast<int>(std::thread::hardware_concurrency()), 1, 8);
    std::vector<std::future<void>> others;
    // Integer division leaves neither gaps nor overlaps: with 1000 rows and 4 hands, this thread
    // paints 0 to 250 and the others 250 to 500, 500 to 750 and 750 to 1000. No two threads write
    // the same row, so no lock is needed.
    for (int i = 1; i < hands; ++i) {
        others.push_back(std::async(
            [&, i] { paintRows(painting, shapes, sharpness, height * i / hands, height * (i + 1) / hands); }));
    }
    paintRows(painting, shapes, sharpness, 0, height / hands);
    // The tasks refer to local variables of this function, so it must not return before they are
    // done.
    for (const auto& other : others) other.wait();
    return painting;
}

}  // namespace engine
