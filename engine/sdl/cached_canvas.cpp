/*
 * Turns the scene's requests for pictures, drawings and texts into pieces of cached paintings.
 * Each request fetches its painting from textures_, lets prepareIfVisible() decide whether to show
 * it now, and hands a rectangle or polygon in painting pixels, with the transform from place(), to
 * the subclass. Pictures and the screen have y pointing up, while paintings and the canvas count
 * pixels downwards, so the conversions flip y.
 */
#include "engine/sdl/cached_canvas.h"

#include <algorithm>
#include <cmath>
#include <numbers>

namespace engine {
namespace {

// From a picture's own units to the pixels of its painting.
Transform toPixels(const CachedPicture& cached) {
    // For an area at (10, 20) of 100 by 50 units, painted with 200 by 100 pixels, both scales are
    // 2: the upper left corner (10, 70) maps to (0, 0) and the lower right one (110, 20) to (200,
    // 100).
    const Rect& area = cached.area;
    const float across = cached.pixelSize.width / area.width, up = cached.pixelSize.height / area.height;
    return {across, 0, 0, -up, -area.x * across, (area.y + area.height) * up};
}

}  // namespace

// A screen larger than 1024 by 768 in both directions raises the scale given to textures_: 2048 by
// 1536 at density 1 gives 2. A smaller one never lowers it below the density.
CachedCanvas::CachedCanvas(Size size, float density, SDL_Renderer* renderer)
    : size_(size),
      density_(density),
      textures_(renderer, density * std::max(1.0f, std::min(size.width / 1024, size.height / 768))) {}

// Whether any part of the painting can be seen. If so, it is finished at once; otherwise there is time to paint it.
bool CachedCanvas::prepareIfVisible(CachedPicture& cached, const Transform& toScreen, int opacity) {
    const Rect shown = toScreen.boundingBox(cached.area);
    if (opacity <= 0 || shown.width <= 0 || shown.height <= 0 || shown.x > size_.width || shown.y > size_.height ||
        shown.x + shown.width < 0 || shown.y + shown.height < 0) {
        return false;
    }
    // While looking ahead nothing is shown: the painting only moves forward in the queue, and
    // false makes the caller stop.
    if (ahead_) {
        textures_.prioritize(cached);
        return false;
    }
    textures_.finish(cached);
    // A painting without pixels would give toPixels() a scale of zero and so no inverse, which
    // place() relies on.
    return cached.pixelSize.width > 0;
}

// Maps the pixels of a painting to those of the canvas. A painting that is shown in its own size begins on a whole
// pixel, so that it stays sharp.
Transform CachedCanvas::place(const CachedPicture& cached, const Transform& toScreen) const {
    const Transform toCanvas{density_, 0, 0, -density_, 0, size_.height * density_};
    // Read from right to left: painting pixels to the picture's units, then to the screen, then to
    // canvas pixels.
    Transform place = toCanvas.after(toScreen).after(*toPixels(cached).inverse());
    const auto keepsSize = [](float scale) { return std::abs(std::abs(scale) - 1) < 0.001f; };
    // Only unrotated paintings are moved to whole pixels. The scale may also be -1, so mirrored
    // ones are included, and rounding keeps the sign.
    if (place.b == 0 && place.c == 0 && keepsSize(place.a) && keepsSize(place.d))
        place = {std::round(place.a), 0, 0, std::round(place.d), std::round(place.tx), std::round(place.ty)};
    return place;
}

void CachedCanvas::show(const CachedPicture& cached, const Transform& toScreen, int opacity) {
    showRectangle(cached, {0, 0, cached.pixelSize.width, cached.pixelSize.height}, place(cached, toScreen), opacity);
}

void CachedCanvas::picture(const std::string& file, const Transform& toScreen, int opacity) {
    CachedPicture& cached = textures_.picture(file);
    if (prepareIfVisible(cached, toScreen, opacity)) show(cached, toScreen, opacity);
}

void CachedCanvas::picturePart(const std::string& file, Rect part, const Transform& toScreen, int opacity) {
    CachedPicture& cached = textures_.picture(file);
    if (part.width <= 0 || part.height <= 0 || !prepareIfVisible(cached, toScreen, opacity)) return;
    // Visibility was tested for the whole picture, not for the part. The bounding box puts the
    // flipped corners in order again, so that width and height stay positive.
    showRectangle(cached, toPixels(cached).boundingBox(part), place(cached, toScreen), opacity);
}

void CachedCanvas::drawing(const Drawing& drawing, const Transform& toScreen, int opacity) {
    if (drawing.empty()) return;
    CachedPicture& cached = textures_.drawing(drawing);
    if (prepareIfVisible(cached, toScreen, opacity)) show(cached, toScreen, opacity);
}

void CachedCanvas::text(const std::string& text, const TextStyle& style, const Transform& toScreen, int opacity) {
    if (text.empty()) return;
    CachedPicture& cached = textures_.text(text, style);
    if (prepareIfVisible(cached, toScreen, opacity)) show(cached, toScreen, opacity);
}

void CachedCanvas::pictureSlice(const std::string& file, float percent, const Transform& toScreen, int opacity) {
    CachedPicture& cached = textures_.picture(file);
    if (percent <= 0 || !prepareIfVisible(cached, toScreen, opacity)) return;
    if (percent >= 100) return show(cached, toScreen, opacity);

    // The slice's outline: the middle, 12 o'clock on the border, the corners that the hand has passed, and the hand.
    const Rect& area = cached.area;
    const float left = area.x, right = area.x + area.width, low = area.y, top = area.y + area.height;
    const Point middle{cached.size.width / 2, cached.size.height / 2};
    // The angle runs clockwise from 12 o'clock, which is why sine gives x and cosine gives y
    // below: 25 percent is a quarter turn and points to 3 o'clock.
    const float hand = percent / 100 * 2 * std::numbers::pi_v<float>;
    const auto onBorder = [&](float angle) {
        const Point way{std::sin(angle), std::cos(angle)};
        // Distances along the hand to the side border and to the upper or lower one; the nearer is
        // met first. 1e9 stands for a border that the hand runs parallel to. The clamp removes
        // rounding errors.
        const float across = way.x == 0 ? 1e9f : ((way.x > 0 ? right : left) - middle.x) / way.x;
        const float up = way.y == 0 ? 1e9f : ((way.y > 0 ? top : low) - middle.y) / way.y;
        const Point end = middle + way * std::min(across, up);
        return Point{std::clamp(end.x, left, right), std::clamp(end.y, low, top)};
    };
    // The middle comes first because GpuCanvas spreads its triangles from the first corner, which
    // also works for slices over half, whose outline isn't convex. In a square picture, 50 percent
    // gives the middle, the top, both right corners and the bottom.
    std::vector<Point> corners{middle, onBorder(0)};
    for (const Point corner : {Point{right, top}, Point{right, low}, Point{left, low}, Point{left, top}}) {
        const float angle = std::atan2(corner.x - middle.x, corner.y - middle.y);
        // atan2 gives negative angles for the left half, so a full turn is added: the upper left
        // corner of a square moves from -45 to 315 degrees.
        if ((angle < 0 ? angle + 2 * std::numbers::pi_v<float> : angle) < hand) corners.push_back(corner);
    }
    corners.push_back(onBorder(hand));
    for (Point& corner : corners) corner = toPixels(cached).apply(corner);
    showPolygon(cached, corners, place(cached, toScreen), opacity);
}

}  // namespace engine
