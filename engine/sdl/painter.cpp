#include "engine/sdl/painter.h"

#include <algorithm>
#include <cmath>
#include <numbers>
#include <vector>

#include "engine/sdl/shape_look.h"

namespace engine {
namespace {

constexpr float widestShadow = 20;

struct Placed {
    const Shape* shape;
    std::unique_ptr<ShapeLook> look;
    float cosine, sine;
    Size reach;
    Rect area;
};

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

Rect around(const std::vector<Rect>& areas) {
    float left = 0, bottom = 0, right = 0, top = 0;
    bool first = true;
    for (const Rect& area : areas) {
        if (area.width <= 0) continue;
        left = first ? area.x : std::min(left, area.x);
        bottom = first ? area.y : std::min(bottom, area.y);
        right = first ? area.x + area.width : std::max(right, area.x + area.width);
        top = first ? area.y + area.height : std::max(top, area.y + area.height);
        first = false;
    }
    return {std::floor(left), std::floor(bottom), std::ceil(right) - std::floor(left),
            std::ceil(top) - std::floor(bottom)};
}

void paintShape(const Painting& painting, const Placed& one, float sharpness) {
    const Rect& whole = painting.area;
    const float top = whole.y + whole.height;
    const auto pixels = [&](float units) { return units * sharpness; };
    const Rect& area = one.area;
    const int left = std::max(0, static_cast<int>(pixels(area.x - whole.x)));
    const int right = std::min(painting.pixels->w, static_cast<int>(std::ceil(pixels(area.x + area.width - whole.x))));
    const int upper = std::max(0, static_cast<int>(pixels(top - area.y - area.height)));
    const int lower = std::min(painting.pixels->h, static_cast<int>(std::ceil(pixels(top - area.y))));
    const auto colourAt = [&](float across, float up) {
        const Point spot{across * one.cosine - up * one.sine, across * one.sine + up * one.cosine};
        if (std::abs(spot.x) > one.reach.width || std::abs(spot.y) > one.reach.height) return Tint{};
        Tint colour = one.look->at(spot);
        colour.a *= static_cast<float>(one.shape->opacity) / 255;
        return colour;
    };
    for (int y = upper; y < lower; ++y) {
        const float up = top - (static_cast<float>(y) + 0.5f) / sharpness - one.shape->at.y;
        const auto paintFrom = [&](int from, int to) {
            for (int x = from; x < to; ++x) {
                const float across = whole.x + (static_cast<float>(x) + 0.5f) / sharpness - one.shape->at.x;
                blend(*painting.pixels, x, y, colourAt(across, up));
            }
        };
        const float even = one.sine == 0 ? one.look->even(up * one.cosine) : 0;
        const float middle = one.shape->at.x - whole.x;
        const int evenFrom = std::clamp(static_cast<int>(std::ceil(pixels(middle - even))), left, right);
        const int evenTo = std::clamp(static_cast<int>(pixels(middle + even)), evenFrom, right);
        paintFrom(left, evenFrom);
        if (evenFrom < evenTo) blend(*painting.pixels, evenFrom, evenTo, y, colourAt(0, up));
        paintFrom(evenTo, right);
    }
}

}  // namespace

Rect reachOf(const Drawing& drawing) {
    std::vector<Rect> areas;
    for (const Shape& shape : drawing) {
        float reach = std::hypot(shape.area.width, shape.area.height) / 2;
        if (shape.kind == Shape::Kind::emoji) reach = shape.size;
        if (shape.kind == Shape::Kind::text) reach = shape.size * static_cast<float>(shape.words.size() + 1) / 2;
        reach += shape.thick + widestShadow;
        areas.push_back({shape.at.x - reach, shape.at.y - reach, 2 * reach, 2 * reach});
    }
    return around(areas);
}

Painting paint(const Drawing& drawing, float sharpness) {
    std::vector<Placed> shapes;
    std::vector<Rect> areas;
    for (const Shape& shape : drawing) {
        shapes.push_back(placed(shape, sharpness));
        areas.push_back(shapes.back().area);
    }
    Painting painting;
    painting.area = around(areas);
    const int width = static_cast<int>(std::ceil(painting.area.width * sharpness));
    const int height = static_cast<int>(std::ceil(painting.area.height * sharpness));
    if (width <= 0 || height <= 0) return painting;
    painting.pixels.reset(SDL_CreateRGBSurfaceWithFormat(0, width, height, 32, SDL_PIXELFORMAT_ARGB8888));
    if (!painting.pixels) return painting;

    for (const Placed& one : shapes) paintShape(painting, one, sharpness);
    return painting;
}

}  // namespace engine
