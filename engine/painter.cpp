#include "engine/painter.h"

#include <algorithm>
#include <cmath>
#include <future>
#include <numbers>
#include <thread>
#include <vector>

namespace engine {
namespace {

struct Tint {  // 0..1 each
    float r = 0, g = 0, b = 0, a = 0;
};

Tint tint(Colour colour) {
    return {static_cast<float>(colour.r) / 255, static_cast<float>(colour.g) / 255, static_cast<float>(colour.b) / 255,
            static_cast<float>(colour.a) / 255};
}

Tint over(const Tint& top, const Tint& under) {
    const float a = top.a + under.a * (1 - top.a);
    if (a <= 0) return {0, 0, 0, 0};
    const auto mix = [&](float t, float u) { return (t * top.a + u * under.a * (1 - top.a)) / a; };
    return {mix(top.r, under.r), mix(top.g, under.g), mix(top.b, under.b), a};
}

Tint read(const SDL_Surface& from, int x, int y) {
    if (x < 0 || y < 0 || x >= from.w || y >= from.h) return {0, 0, 0, 0};
    const auto pixel =
        *reinterpret_cast<const Uint32*>(static_cast<const Uint8*>(from.pixels) + y * from.pitch + x * 4);
    const auto part = [&](int shift) { return static_cast<float>(pixel >> shift & 255U) / 255; };
    return {part(16), part(8), part(0), part(24)};
}

void blend(SDL_Surface& on, int x, int y, const Tint& colour) {
    if (colour.a <= 0) return;
    const Tint mixed = colour.a >= 1 ? colour : over(colour, read(on, x, y));
    const auto part = [](float value) { return static_cast<Uint32>(std::clamp(value, 0.0f, 1.0f) * 255 + 0.5f); };
    *reinterpret_cast<Uint32*>(static_cast<Uint8*>(on.pixels) + y * on.pitch + x * 4) =
        part(mixed.a) << 24 | part(mixed.r) << 16 | part(mixed.g) << 8 | part(mixed.b);
}

// One shape, ready to answer which colour it has at a spot. Spots are counted from the shape's centre, unturned, y up.
class Look {
public:
    virtual ~Look() = default;
    virtual Size reach() const = 0;  // how far it goes from its centre
    virtual Tint at(Point spot) const = 0;
    // How far to both sides of its middle the colour stays the same at this height; most of a large panel is so.
    virtual float even(float) const { return 0; }
};

class PanelLook : public Look {
public:
    PanelLook(const Shape& shape, float sharpness)
        : shape_(shape), pixel_(1 / sharpness), fill_(tint(shape.colour)), edge_(tint(shape.edge)) {
        const float shorter = std::min(shape.area.width, shape.area.height);
        round_ = std::min(shape.round, shorter / 2);
        raised_ = round_ > 0 && shape.edge.a > 0 && shape.colour.a == 255 && shape.kind == Shape::Kind::panel;
        shadow_ = raised_ ? std::clamp(shorter * 0.06f, 1.5f, 8.0f) : 0;
    }

    Size reach() const override {
        const float margin = 2 * shadow_ + pixel_;
        const float slice = std::sin(std::min(shape_.span, 180.0f) * std::numbers::pi_v<float> / 360);
        return {shape_.area.width / 2 * slice + margin, shape_.area.height / 2 + margin};
    }

    float even(float height) const override {
        const float border = std::max({round_, shape_.thick, shape_.soft}) + pixel_;
        const float across = shape_.area.width / 2 - border;
        const float up = shape_.area.height / 2 - border;
        if (std::abs(height) >= up || across <= 0 || shape_.span < 360) return 0;
        if (shape_.kind == Shape::Kind::panel) return across;
        return across * std::sqrt(1 - height * height / (up * up));
    }

    Tint at(Point spot) const override {
        const bool whole = shape_.kind != Shape::Kind::circle || shape_.span >= 360;
        const float slice = whole ? 1 : covers(-fromSlice(spot));
        if (slice <= 0) return {};
        const float inside = -distance(spot);
        Tint colour = shape_.below ? mix(*shape_.below, 0.5f - spot.y / shape_.area.height) : fill_;
        if (raised_) {                                         // a little lighter above, a little darker below
            const float height = spot.y / shape_.area.height;  // -0.5 .. 0.5
            const float light = height * 0.14f;
            colour.r = std::clamp(colour.r + light, 0.0f, 1.0f);
            colour.g = std::clamp(colour.g + light, 0.0f, 1.0f);
            colour.b = std::clamp(colour.b + light, 0.0f, 1.0f);
        }
        if (shape_.thick > 0 && edge_.a > 0) {
            const float edge = covers(shape_.thick - inside);
            colour = over({edge_.r, edge_.g, edge_.b, edge_.a * edge}, colour);
        }
        colour.a *= shape_.soft > 0 ? fades(inside) : covers(inside);
        colour.a *= slice;
        if (shadow_ > 0 && colour.a < 1) {
            const float depth = -distance({spot.x, spot.y + shadow_});
            const float dark = std::clamp(0.5f + depth / (2 * shadow_), 0.0f, 1.0f);
            colour = over(colour, {0.15f, 0.07f, 0, 0.3f * dark * dark});
        }
        return colour;
    }

private:
    Tint mix(Colour below, float part) const {
        const Tint low = tint(below);
        const auto between = [&](float a, float b) { return a + (b - a) * std::clamp(part, 0.0f, 1.0f); };
        return {between(fill_.r, low.r), between(fill_.g, low.g), between(fill_.b, low.b), between(fill_.a, low.a)};
    }

    float fades(float inside) const {
        const float part = std::clamp(inside / shape_.soft, 0.0f, 1.0f);
        return part * part * (3 - 2 * part);
    }

    float covers(float inside) const { return std::clamp(inside / pixel_ + 0.5f, 0.0f, 1.0f); }

    float distance(Point spot) const {  // from the border, negative inside
        return shape_.kind == Shape::Kind::circle ? fromOval(spot) : fromPanel(spot);
    }

    float fromSlice(Point spot) const {  // from its two straight sides
        const float side = shape_.span / 2 * std::numbers::pi_v<float> / 180;
        const Point way{std::sin(side), -std::cos(side)};
        const float x = std::abs(spot.x);
        const float along = std::max(0.0f, x * way.x + spot.y * way.y);
        const float away = std::hypot(x - way.x * along, spot.y - way.y * along);
        return x * way.y - spot.y * way.x > 0 ? -away : away;
    }

    float fromOval(Point spot) const {
        const float across = shape_.area.width / 2;
        const float up = shape_.area.height / 2;
        if (across == up) return std::hypot(spot.x, spot.y) - up;
        const float part = std::hypot(spot.x / across, spot.y / up);
        const float slope = std::hypot(spot.x / (across * across), spot.y / (up * up));
        return slope > 0 ? part * (part - 1) / slope : -std::min(across, up);
    }

    float fromPanel(Point spot) const {
        const float x = std::abs(spot.x) - shape_.area.width / 2 + round_;
        const float y = std::abs(spot.y) - shape_.area.height / 2 + round_;
        return std::hypot(std::max(x, 0.0f), std::max(y, 0.0f)) + std::min(std::max(x, y), 0.0f) - round_;
    }

    const Shape& shape_;
    float pixel_;  // its width in units
    Tint fill_;
    Tint edge_;
    float round_ = 0;
    bool raised_ = false;
    float shadow_ = 0;
};

// A line along a part of a circle, with round ends.
class ArcLook : public Look {
public:
    ArcLook(const Shape& shape, float sharpness) : shape_(shape), pixel_(1 / sharpness), colour_(tint(shape.colour)) {
        const float end = shape.span / 2 * std::numbers::pi_v<float> / 180;
        end_ = {std::sin(end) * shape.area.width / 2, -std::cos(end) * shape.area.height / 2};
    }

    Size reach() const override {
        const float margin = shape_.thick / 2 + pixel_;
        return {shape_.area.width / 2 + margin, shape_.area.height / 2 + margin};
    }

    Tint at(Point spot) const override {
        const float across = shape_.area.width / 2;
        const float up = shape_.area.height / 2;
        const float angle = std::abs(std::atan2(spot.x / across, -spot.y / up)) * 360 / std::numbers::pi_v<float>;
        const float part = std::hypot(spot.x / across, spot.y / up);
        const float away = angle <= shape_.span ? std::abs(part - 1) * std::min(across, up)
                                                : std::hypot(std::abs(spot.x) - end_.x, spot.y - end_.y);
        Tint colour = colour_;
        colour.a *= std::clamp((shape_.thick / 2 - away) / pixel_ + 0.5f, 0.0f, 1.0f);
        return colour;
    }

private:
    const Shape& shape_;
    float pixel_;
    Tint colour_;
    Point end_;  // on the right side
};

// Letters or an emoji, read from their pixels. Shrunk, each spot is the mean of what it covers; enlarged, the pixels
// flow into each other and the edge is drawn sharp again, so that neither shows steps.
class LetterLook : public Look {
public:
    LetterLook(Surface letters, float lettersPerUnit, float sharpness, bool flip)
        : letters_(std::move(letters)), perUnit_(lettersPerUnit), pixel_(1 / sharpness), flip_(flip) {
        looks_ = std::clamp(static_cast<int>(std::ceil(lettersPerUnit / sharpness)), 1, 8);
        enlarged_ = sharpness / lettersPerUnit;
    }

    Size reach() const override {
        if (!letters_) return {0, 0};
        return {static_cast<float>(letters_->w) / perUnit_ / 2 + pixel_,
                static_cast<float>(letters_->h) / perUnit_ / 2 + pixel_};
    }

    Tint at(Point spot) const override {
        if (!letters_) return {0, 0, 0, 0};
        Tint sum{0, 0, 0, 0};  // its colours are multiplied by its opacity
        for (int i = 0; i < looks_ * looks_; ++i) {
            const auto aside = [&](int n) {
                return ((static_cast<float>(n) + 0.5f) / static_cast<float>(looks_) - 0.5f) * pixel_;
            };
            add(sum, {spot.x + aside(i % looks_), spot.y + aside(i / looks_)});
        }
        if (sum.a <= 0) return {0, 0, 0, 0};
        float opacity = sum.a / static_cast<float>(looks_ * looks_);
        if (enlarged_ > 1.2f) opacity = std::clamp((opacity - 0.5f) * std::min(enlarged_, 4.0f) + 0.5f, 0.0f, 1.0f);
        return {sum.r / sum.a, sum.g / sum.a, sum.b / sum.a, opacity};
    }

private:
    void add(Tint& sum, Point spot) const {
        const float x = (flip_ ? -spot.x : spot.x) * perUnit_ + static_cast<float>(letters_->w) / 2 - 0.5f;
        const float y = -spot.y * perUnit_ + static_cast<float>(letters_->h) / 2 - 0.5f;
        const float left = std::floor(x);
        const float top = std::floor(y);
        const int reach = enlarged_ > 1.2f ? 2 : 1;  // neighbours on each side
        for (int down = 1 - reach; down <= reach; ++down) {
            for (int right = 1 - reach; right <= reach; ++right) {
                const Tint one = read(*letters_, static_cast<int>(left) + right, static_cast<int>(top) + down);
                const float weight = one.a * share(x - left - static_cast<float>(right), reach) *
                                     share(y - top - static_cast<float>(down), reach);
                sum = {sum.r + one.r * weight, sum.g + one.g * weight, sum.b + one.b * weight, sum.a + weight};
            }
        }
    }

    static float share(float distance, int reach) {  // of a pixel at that distance: a straight or a soft slope
        const float d = std::abs(distance);
        if (reach == 1) return std::max(0.0f, 1 - d);
        return d < 1 ? 2.0f / 3 - d * d + d * d * d / 2 : (2 - d) * (2 - d) * (2 - d) / 6;
    }

    Surface letters_;
    float perUnit_;
    float pixel_;
    bool flip_;
    int looks_;
    float enlarged_;
};

std::unique_ptr<Look> lookOf(const Shape& shape, float sharpness) {
    if (shape.kind == Shape::Kind::emoji) {
        Surface emoji = paintEmoji(shape.words);
        const float height = emoji ? static_cast<float>(emoji->h) : 1;
        return std::make_unique<LetterLook>(std::move(emoji), height / std::max(1.0f, shape.size), sharpness,
                                            shape.flip);
    }
    if (shape.kind == Shape::Kind::text) {
        TextStyle style;
        style.size = shape.size;
        style.colour = shape.colour;
        style.outline = shape.edge.a ? shape.thick : 0;
        style.outlineColour = shape.edge;
        return std::make_unique<LetterLook>(paintText(shape.words, style, sharpness), sharpness, sharpness, shape.flip);
    }
    if (shape.kind == Shape::Kind::arc) return std::make_unique<ArcLook>(shape, sharpness);
    return std::make_unique<PanelLook>(shape, sharpness);
}

struct Placed {
    const Shape* shape;
    std::unique_ptr<Look> look;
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
            const Point spot{across * one.cosine - up * one.sine, across * one.sine + up * one.cosine};
            if (std::abs(spot.x) > one.reach.width || std::abs(spot.y) > one.reach.height) return Tint{};
            Tint colour = one.look->at(spot);
            colour.a *= static_cast<float>(one.shape->opacity) / 255;
            return colour;
        };
        for (int y = upper; y < lower; ++y) {
            const float up = top - (static_cast<float>(y) + 0.5f) / sharpness - one.shape->at.y;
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
    for (int i = 1; i < hands; ++i) {
        others.push_back(std::async(
            [&, i] { paintRows(painting, shapes, sharpness, height * i / hands, height * (i + 1) / hands); }));
    }
    paintRows(painting, shapes, sharpness, 0, height / hands);
    for (const auto& other : others) other.wait();
    return painting;
}

}  // namespace engine
