/*
 * Turns a shape into an object that tells the colour at one spot, so that a painter can ask pixel
 * by pixel. lookOf picks the class by the shape's kind: emoji and text are first painted into
 * pixels and then sampled, while arcs, panels and circles are computed from the distance to their
 * border. That distance becomes opacity over the width of one pixel, which is 1 / sharpness, and
 * this smooths the edges. reach bounds the area worth asking about, and even tells how much of a
 * row can share one answer.
 */
#include "engine/sdl/shape_look.h"

#include <cmath>
#include <numbers>

#include "engine/sdl/lettering.h"

namespace engine {
namespace {

// Much faster than hypot, which minds numbers that never come here.
float length(float x, float y) { return std::sqrt(x * x + y * y); }

// Panels, circles, ovals and slices of them. at builds the colour in layers: the fill, the light
// of a raised panel, the edge line, the cut at the border and the slice, and last the shadow
// underneath.
class PanelLook : public ShapeLook {
public:
    PanelLook(const Shape& shape, float sharpness)
        : shape_(shape), pixel_(1 / sharpness), fill_(tint(shape.colour)), edge_(tint(shape.edge)) {
        const float shorter = std::min(shape.area.width, shape.area.height);
        // More than half the shorter side would make the corners overlap and break fromPanel. A
        // panel of 100 by 40 with round 30 gets 20.
        round_ = std::min(shape.round, shorter / 2);
        // Only an opaque, rounded panel with a visible edge looks raised; the light and the shadow
        // both hang on this.
        raised_ = round_ > 0 && shape.edge.a > 0 && shape.colour.a == 255 && shape.kind == Shape::Kind::panel;
        // 6% of the shorter side within limits: 100 gives 6, 20 gives 1.5 instead of 1.2, and 200
        // gives 8 instead of 12.
        shadow_ = raised_ ? std::clamp(shorter * 0.06f, 1.5f, 8.0f) : 0;
    }

    Size reach() const override {
        // The shadow is moved down by shadow_ and fades out over another shadow_, hence twice. The
        // pixel is for the smoothed border.
        const float margin = 2 * shadow_ + pixel_;
        // The sine of half the span: a slice of 60 degrees reaches half as far sideways as the
        // full circle. From 180 degrees on it has the full width.
        const float slice = std::sin(std::min(shape_.span, 180.0f) * std::numbers::pi_v<float> / 360);
        return {shape_.area.width / 2 * slice + margin, shape_.area.height / 2 + margin};
    }

    float even(float height) const override {
        // Further inside than this, the edge line, the softness, the corners and the shadow no
        // longer change the colour, so only the height matters.
        const float border = std::max({round_, shape_.thick, shape_.soft, shadow_}) + pixel_;
        const float across = std::max(0.0f, shape_.area.width / 2 - border);
        if (shape_.kind == Shape::Kind::panel) return across;
        const float up = shape_.area.height / 2 - border;
        // A slice has straight sides that may cross the row anywhere, so it promises nothing. The
        // first test also keeps the division below from meeting an up of zero or less.
        if (std::abs(height) >= up || shape_.span < 360) return 0;
        // Half the width of a smaller oval at this height: with across and up both 40, height 24
        // gives 40 * sqrt(1 - 0.36) = 32.
        return across * std::sqrt(1 - height * height / (up * up));
    }

    Tint at(Point spot) const override {
        const bool whole = shape_.kind != Shape::Kind::circle || shape_.span >= 360;
        const float slice = whole ? 1 : covers(-fromSlice(spot));
        if (slice <= 0) return {};
        const float inside = -distance(spot);
        // y points up, so the part is 0 at the top, where fill_ shows, and 1 at the bottom, where
        // below shows. At y = 20 of a height of 80 it is 0.25.
        Tint colour = shape_.below ? mix(*shape_.below, 0.5f - spot.y / shape_.area.height) : fill_;
        if (raised_) {                                         // a little lighter above, a little darker below
            const float height = spot.y / shape_.area.height;  // -0.5 .. 0.5
            const float light = height * 0.14f;
            colour.r = std::clamp(colour.r + light, 0.0f, 1.0f);
            colour.g = std::clamp(colour.g + light, 0.0f, 1.0f);
            colour.b = std::clamp(colour.b + light, 0.0f, 1.0f);
        }
        if (shape_.thick > 0 && edge_.a > 0) {
            // The line lies inside the border, from 0 to thick. With thick 4 and a pixel of 1, a
            // spot 3 inside is fully covered and one 5 inside not at all.
            const float edge = covers(shape_.thick - inside);
            colour = over({edge_.r, edge_.g, edge_.b, edge_.a * edge}, colour);
        }
        colour.a *= shape_.soft > 0 ? fades(inside) : covers(inside);
        // The slice cuts after the edge line is laid on, so its straight sides carry no line.
        colour.a *= slice;
        if (shadow_ > 0 && colour.a < 1) {
            // Asking a little higher moves the shadow down, as y points up.
            const float depth = -distance({spot.x, spot.y + shadow_});
            const float dark = std::clamp(0.5f + depth / (2 * shadow_), 0.0f, 1.0f);
            // Squaring makes the shadow thin out gently. On its own border dark is 0.5, so its
            // opacity is 0.3 * 0.25 = 0.075.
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

    // A curve that is flat at both ends, so that no line shows where the fading starts or stops.
    // With soft 8, a spot 2 inside gets 0.0625 * 2.5, about 0.16.
    float fades(float inside) const {
        const float part = std::clamp(inside / shape_.soft, 0.0f, 1.0f);
        return part * part * (3 - 2 * part);
    }

    // How much of a pixel the shape covers: half if the border runs through its middle, all or
    // nothing from half a pixel away.
    float covers(float inside) const { return std::clamp(inside / pixel_ + 0.5f, 0.0f, 1.0f); }

    float distance(Point spot) const {  // from the border, negative inside
        return shape_.kind == Shape::Kind::circle ? fromOval(spot) : fromPanel(spot);
    }

    // The slice is centred on the way straight down, as ArcLook's line is. Taking x without its
    // sign folds both sides into one.
    float fromSlice(Point spot) const {  // from its two straight sides
        const float side = shape_.span / 2 * std::numbers::pi_v<float> / 180;
        const Point way{std::sin(side), -std::cos(side)};
        const float x = std::abs(spot.x);
        // Behind the centre the nearest point of the side is the centre itself, so along stops at
        // 0.
        const float along = std::max(0.0f, x * way.x + spot.y * way.y);
        const float away = length(x - way.x * along, spot.y - way.y * along);
        return x * way.y - spot.y * way.x > 0 ? -away : away;
    }

    // Exact for a circle. For an oval it is an estimate, good near the border, from how fast part
    // grows there: with half axes 40 and 20, the spot (50, 0) has part 1.25 and slope 0.03125,
    // which gives 10. At the centre the slope is 0 and can't be divided by.
    float fromOval(Point spot) const {
        const float across = shape_.area.width / 2;
        const float up = shape_.area.height / 2;
        if (across == up) return length(spot.x, spot.y) - up;
        const float part = length(spot.x / across, spot.y / up);
        const float slope = length(spot.x / (across * across), spot.y / (up * up));
        return slope > 0 ? part * (part - 1) / slope : -std::min(across, up);
    }

    // Measures from the inner box that is round_ smaller on each side, then takes round_ off. For
    // 100 by 60 with round 10, the spot (48, 28) lies 8 and 8 beyond that box, so it is 11.3 - 10
    // = 1.3 outside, in the cut corner.
    float fromPanel(Point spot) const {
        const float x = std::abs(spot.x) - shape_.area.width / 2 + round_;
        const float y = std::abs(spot.y) - shape_.area.height / 2 + round_;
        return length(std::max(x, 0.0f), std::max(y, 0.0f)) + std::min(std::max(x, y), 0.0f) - round_;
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
class ArcLook : public ShapeLook {
public:
    ArcLook(const Shape& shape, float sharpness) : shape_(shape), pixel_(1 / sharpness), colour_(tint(shape.colour)) {
        const float end = shape.span / 2 * std::numbers::pi_v<float> / 180;
        // A span of 180 puts the end level with the centre. The left end is its mirror image,
        // which at reaches through the absolute x.
        end_ = {std::sin(end) * shape.area.width / 2, -std::cos(end) * shape.area.height / 2};
    }

    Size reach() const override {  // an oval's line is thicker at its far ends
        // Matches how at scales the distance: 200 by 100 with thick 10 gives 1.1, so 10 more
        // sideways but 5 more upwards.
        const float part = 1 + shape_.thick / std::min(shape_.area.width, shape_.area.height);
        return {shape_.area.width / 2 * part + pixel_, shape_.area.height / 2 * part + pixel_};
    }

    Tint at(Point spot) const override {
        const float across = shape_.area.width / 2;
        const float up = shape_.area.height / 2;
        // Measured from straight down and doubled by the 360, so that it compares with the whole
        // span: a quarter turn to one side counts as 180.
        const float angle = std::abs(std::atan2(spot.x / across, -spot.y / up)) * 360 / std::numbers::pi_v<float>;
        const float part = length(spot.x / across, spot.y / up);
        // Within the span the distance to the line counts, beyond it the distance to the nearer
        // end.
        const float away = angle <= shape_.span ? std::abs(part - 1) * std::min(across, up)
                                                : length(std::abs(spot.x) - end_.x, spot.y - end_.y);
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
class LetterLook : public ShapeLook {
public:
    LetterLook(const Surface& letters, float lettersPerUnit, float sharpness, bool flip)
        : perUnit_(lettersPerUnit), pixel_(1 / sharpness), flip_(flip) {
        // Without letters pixels_ stays empty, reach is zero and at answers transparent. The
        // pixels are copied, so the surface isn't needed later.
        if (letters) readPixels(*letters);
        // Spots looked at in each direction per pixel: 6 letter pixels per unit at sharpness 2
        // give 3, so 9 spots. The limit of 8 keeps the cost at 64.
        looks_ = std::clamp(static_cast<int>(std::ceil(lettersPerUnit / sharpness)), 1, 8);
        enlarged_ = sharpness / lettersPerUnit;
    }

    Size reach() const override {
        if (pixels_.empty()) return {0, 0};
        return {static_cast<float>(width_) / perUnit_ / 2 + pixel_,
                static_cast<float>(height_) / perUnit_ / 2 + pixel_};
    }

    Tint at(Point spot) const override {
        Tint sum;
        for (int i = 0; i < looks_ * looks_; ++i) {
            const auto aside = [&](int n) {
                // Spreads the spots evenly around the pixel's middle: with 3 looks they lie at
                // -1/3, 0 and 1/3 of a pixel.
                return ((static_cast<float>(n) + 0.5f) / static_cast<float>(looks_) - 0.5f) * pixel_;
            };
            add(sum, {spot.x + aside(i % looks_), spot.y + aside(i / looks_)});
        }
        if (sum.a <= 0) return {0, 0, 0, 0};
        float opacity = sum.a / static_cast<float>(looks_ * looks_);
        // Steepens the blurred edge around half opacity: enlarged 3 times, 0.6 becomes 0.8 and 0.3
        // becomes 0.
        if (enlarged_ > 1.2f) opacity = std::clamp((opacity - 0.5f) * std::min(enlarged_, 4.0f) + 0.5f, 0.0f, 1.0f);
        // The sums are weighted by opacity, so dividing by it gives the plain colour back.
        return {sum.r / sum.a, sum.g / sum.a, sum.b / sum.a, opacity};
    }

private:
    void readPixels(const SDL_Surface& letters) {
        width_ = letters.w;
        height_ = letters.h;
        pixels_.reserve(static_cast<std::size_t>(width_ * height_));
        for (int y = 0; y < height_; ++y) {
            for (int x = 0; x < width_; ++x) {
                const Tint one = pixelOf(letters, x, y);
                // Weighted this way, transparent pixels can't tint the edges when neighbours are
                // mixed.
                pixels_.push_back({one.r * one.a, one.g * one.a, one.b * one.a, one.a});
            }
        }
    }

    void add(Tint& sum, Point spot) const {
        // The half puts whole numbers on the middles of pixels: with 10 columns, x = 0 falls on
        // 4.5, between columns 4 and 5.
        const float x = (flip_ ? -spot.x : spot.x) * perUnit_ + static_cast<float>(width_) / 2 - 0.5f;
        const float y = -spot.y * perUnit_ + static_cast<float>(height_) / 2 - 0.5f;
        const float left = std::floor(x);
        const float top = std::floor(y);
        const int reach = enlarged_ > 1.2f ? 2 : 1;  // neighbours on each side
        for (int down = 1 - reach; down <= reach; ++down) {
            const int row = static_cast<int>(top) + down;
            // Beyond the picture nothing is added, which counts as transparent, so letters that
            // touch its border still fade out.
            if (row < 0 || row >= height_) continue;
            const float rowShare = share(y - top - static_cast<float>(down), reach);
            for (int right = 1 - reach; right <= reach; ++right) {
                const int column = static_cast<int>(left) + right;
                if (column < 0 || column >= width_) continue;
                const Tint& one = pixels_[static_cast<std::size_t>(row * width_ + column)];
                const float part = rowShare * share(x - left - static_cast<float>(right), reach);
                sum = {sum.r + one.r * part, sum.g + one.g * part, sum.b + one.b * part, sum.a + one.a * part};
            }
        }
    }

    // The shares of the neighbours add up to 1 in both cases. With reach 2 a spot right on a pixel
    // takes 2/3 from it and 1/6 from each side.
    static float share(float distance, int reach) {  // of a pixel at that distance: a straight or a soft slope
        const float d = std::abs(distance);
        if (reach == 1) return std::max(0.0f, 1 - d);
        return d < 1 ? 2.0f / 3 - d * d + d * d * d / 2 : (2 - d) * (2 - d) * (2 - d) / 6;
    }

    std::vector<Tint> pixels_;  // their colours are multiplied by their opacity
    int width_ = 0;
    int height_ = 0;
    float perUnit_;
    float pixel_;
    bool flip_;
    int looks_;
    float enlarged_;
};

}  // namespace

std::unique_ptr<ShapeLook> lookOf(const Shape& shape, float sharpness) {
    if (shape.kind == Shape::Kind::emoji) {
        const Surface emoji = paintEmoji(shape.words);
        const float height = emoji ? static_cast<float>(emoji->h) : 1;
        // Makes the emoji size units high: 128 pixels at size 32 are 4 per unit. A size below 1
        // counts as 1, which avoids dividing by zero.
        return std::make_unique<LetterLook>(emoji, height / std::max(1.0f, shape.size), sharpness, shape.flip);
    }
    if (shape.kind == Shape::Kind::text) {
        TextStyle style;
        style.size = shape.size;
        style.colour = shape.colour;
        style.outline = shape.edge.a ? shape.thick : 0;
        style.outlineColour = shape.edge;
        // Painted at the final sharpness, so one look per spot is enough and nothing is enlarged.
        return std::make_unique<LetterLook>(paintText(shape.words, style, sharpness), sharpness, sharpness, shape.flip);
    }
    if (shape.kind == Shape::Kind::arc) return std::make_unique<ArcLook>(shape, sharpness);
    return std::make_unique<PanelLook>(shape, sharpness);
}

}  // namespace engine
