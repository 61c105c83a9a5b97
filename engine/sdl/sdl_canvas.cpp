/*
 * Puts textures on an SDL renderer at once, without recording. Pictures, drawings and texts take
 * the same path: textures_ hands out a Painted, seen() decides whether it is needed now and
 * finishes it, and show() copies it as an upright rectangle or as turned pieces. Slices go
 * straight to showCorners as a fan of triangles. Places come in units with y up from the lower
 * border, and onRenderer turns them into the renderer's pixels. While ahead_ is set, the same
 * calls show none of these and just hurry what would be visible.
 */
#include "engine/sdl/sdl_canvas.h"

#include <algorithm>
#include <cmath>
#include <numbers>
#include <utility>

#include "engine/platform.h"

namespace engine {
namespace {

constexpr float turnedPiece = 128;  // without a graphics card, SDL mixes up the parts of larger turned pictures

// A background is painted a little over its edges. Its soft border is left out: it would be seen where two of them
// meet.
Rect withoutBorder(const Rect& area, Size picture) {
    // Smaller pictures don't count as backgrounds and keep their whole area.
    if (picture.width < 1024 || picture.height < 768) return area;
    // One unit beyond the picture is kept. An area from -8 to 1032 around a picture 1024 wide is
    // cut to -1 to 1025, so its width is 1026.
    const float left = std::max(area.x, -1.0f), low = std::max(area.y, -1.0f);
    return {left, low, std::min(area.x + area.width, picture.width + 1) - left,
            std::min(area.y + area.height, picture.height + 1) - low};
}

}  // namespace

SdlCanvas::SdlCanvas(SDL_Renderer* renderer, Size size, float density)
    : renderer_(renderer),
      size_(size),
      density_(density),
      textures_(renderer, density * std::max(1.0f, size.height / 768)) {
    SDL_RendererInfo info;
    wholePixels_ = SDL_GetRendererInfo(renderer, &info) == 0 && (info.flags & SDL_RENDERER_SOFTWARE);
}

void SdlCanvas::clear() {
    textures_.nextFrame();
    SDL_SetRenderDrawColor(renderer_, 0, 0, 0, 255);
    SDL_RenderClear(renderer_);
}

// Whether anything of it can be seen; if not, there is time to paint it. What is seen is finished at once.
bool SdlCanvas::seen(Painted& painted, const Transform& toScreen, int opacity) {
    const Rect shown = toScreen.around(painted.area);
    if (opacity <= 0 || shown.width <= 0 || shown.height <= 0 || shown.x > size_.width || shown.y > size_.height ||
        shown.x + shown.width < 0 || shown.y + shown.height < 0) {
        return false;
    }
    // Nothing is drawn in this mode, so the caller is told that there is nothing to see.
    if (ahead_) {
        textures_.hurry(painted);
        return false;
    }
    textures_.finish(painted);
    // Even a finished painting may have no texture, so callers must not show it without this
    // answer.
    return painted.texture != nullptr;
}

void SdlCanvas::picture(const std::string& file, const Transform& toScreen, int opacity) {
    Painted& painted = textures_.picture(file);
    if (seen(painted, toScreen, opacity)) show(painted, withoutBorder(painted.area, painted.size), toScreen, opacity);
}

void SdlCanvas::picturePart(const std::string& file, Rect part, const Transform& toScreen, int opacity) {
    Painted& painted = textures_.picture(file);
    if (seen(painted, toScreen, opacity)) show(painted, part, toScreen, opacity);
}

void SdlCanvas::drawing(const Drawing& drawing, const Transform& toScreen, int opacity) {
    if (drawing.empty()) return;
    Painted& painted = textures_.drawing(drawing);
    if (seen(painted, toScreen, opacity)) show(painted, painted.area, toScreen, opacity);
}

void SdlCanvas::text(const std::string& text, const TextStyle& style, const Transform& toScreen, int opacity) {
    if (text.empty()) return;
    Painted& painted = textures_.text(text, style);
    if (seen(painted, toScreen, opacity)) show(painted, painted.area, toScreen, opacity);
}

void SdlCanvas::check(int answer) {
    // SDL answers 0 for success. The first failure sets failed_ and is logged; later ones are
    // silent, or a lasting fault could fill the log in every frame.
    if (answer == 0 || std::exchange(failed_, true)) return;
    logLine(std::string("a picture can't be drawn: ") + SDL_GetError());
}

SDL_FPoint SdlCanvas::onRenderer(Point onScreen) const {
    // With a height of 768 and density 2, y 100 becomes (768 - 100) * 2 = 1336.
    return {onScreen.x * density_, (size_.height - onScreen.y) * density_};
}

void SdlCanvas::show(Painted& painted, Rect part, const Transform& toScreen, int opacity) {
    if (part.width <= 0 || part.height <= 0) return;
    // Without b and c the picture is at most scaled or mirrored, which a plain copy can do.
    if (toScreen.b != 0 || toScreen.c != 0) {
        showTurned(painted, part, toScreen, opacity);
    } else {
        showUpright(painted, part, toScreen, opacity);
    }
}

void SdlCanvas::showTurned(const Painted& painted, Rect part, const Transform& toScreen, int opacity) {
    // A width of 300 is split into 128, 128 and 44. Neighbours compute their common border from
    // the same numbers, so no gap opens between them.
    for (float y = part.y; y < part.y + part.height; y += turnedPiece) {
        const float top = std::min(y + turnedPiece, part.y + part.height);
        for (float x = part.x; x < part.x + part.width; x += turnedPiece) {
            const float right = std::min(x + turnedPiece, part.x + part.width);
            showCorners(painted, {{x, y}, {right, y}, {right, top}, {x, top}}, toScreen, opacity);
        }
    }
}

// Without a graphics card SDL cuts off the fractions of a place and of a size: pictures that meet would come apart.
float SdlCanvas::edge(float place) const { return wholePixels_ ? std::floor(place + 0.51f) : place; }

void SdlCanvas::showUpright(Painted& painted, Rect part, const Transform& toScreen, int opacity) {
    // The texture keeps its opacity between calls, so SDL is told only about a change.
    if (opacity != painted.opacity) {
        SDL_SetTextureAlphaMod(painted.texture.get(), static_cast<Uint8>(std::min(opacity, 255)));
        painted.opacity = opacity;
    }
    const SDL_FPoint one = onRenderer(toScreen.apply({part.x, part.y}));
    const SDL_FPoint other = onRenderer(toScreen.apply({part.x + part.width, part.y + part.height}));
    // Flipping y or mirroring can swap the two corners. The size is taken from the rounded
    // borders, not rounded itself, so that pictures with a common border meet on the same pixel.
    const float left = edge(std::min(one.x, other.x)), right = edge(std::max(one.x, other.x));
    const float top = edge(std::min(one.y, other.y)), low = edge(std::max(one.y, other.y));
    const SDL_FRect target{left, top, right - left, low - top};
    SDL_Rect source{};
    const SDL_Rect* piece = nullptr;
    if (const Rect& area = painted.area; part != area) {
        int width = 0, height = 0;
        SDL_QueryTexture(painted.texture.get(), nullptr, nullptr, &width, &height);
        const float across = static_cast<float>(width) / area.width;
        const float up = static_cast<float>(height) / area.height;
        // Texture rows count from the top. In an area 50 high with 2 pixels per unit, a part with
        // y 10 and height 20 begins at row (50 - 10 - 20) * 2 = 40. Sizes are rounded up to keep a
        // pixel that is partly covered.
        source = {static_cast<int>((part.x - area.x) * across),
                  static_cast<int>((area.y + area.height - part.y - part.height) * up),
                  static_cast<int>(std::ceil(part.width * across)), static_cast<int>(std::ceil(part.height * up))};
        piece = &source;
    }
    // The target has lost the mirroring, because its borders were sorted, so it is passed to SDL
    // separately.
    const int flip = (toScreen.a < 0 ? SDL_FLIP_HORIZONTAL : 0) | (toScreen.d < 0 ? SDL_FLIP_VERTICAL : 0);
    if (flip) {
        check(SDL_RenderCopyExF(renderer_, painted.texture.get(), piece, &target, 0, nullptr,
                                static_cast<SDL_RendererFlip>(flip)));
    } else {
        check(SDL_RenderCopyF(renderer_, painted.texture.get(), piece, &target));
    }
}

void SdlCanvas::showCorners(const Painted& painted, const std::vector<Point>& corners, const Transform& toScreen,
                            int opacity) {
    const Rect& area = painted.area;
    vertices_.clear();
    // Makes a fan around the first corner: four corners give the triangles 0 1 2 and 0 2 3, fewer
    // than three give none. The first corner must therefore see the whole outline, as the middle
    // of a slice does.
    for (std::size_t i = 1; i + 1 < corners.size(); ++i) {
        for (const Point corner : {corners[0], corners[i], corners[i + 1]}) {
            vertices_.push_back({onRenderer(toScreen.apply(corner)),
                                 {255, 255, 255, static_cast<Uint8>(std::min(opacity, 255))},
                                 {std::clamp((corner.x - area.x) / area.width, 0.0f, 1.0f),
                                  std::clamp(1 - (corner.y - area.y) / area.height, 0.0f, 1.0f)}});
        }
    }
    check(SDL_RenderGeometry(renderer_, painted.texture.get(), vertices_.data(), static_cast<int>(vertices_.size()),
                             nullptr, 0));
}

void SdlCanvas::pictureSlice(const std::string& file, float percent, const Transform& toScreen, int opacity) {
    Painted& painted = textures_.picture(file);
    if (percent <= 0 || !seen(painted, toScreen, opacity)) return;
    if (percent >= 100) return show(painted, painted.area, toScreen, opacity);

    // From 12 o'clock over the corners that are passed to where the hand points, on the border of what is painted.
    const Rect& area = painted.area;
    const float left = area.x, right = area.x + area.width, low = area.y, top = area.y + area.height;
    const Point middle{painted.size.width / 2, painted.size.height / 2};
    // The angle of the hand, clockwise from 12 o'clock; 25 percent are a quarter turn.
    const float hand = percent / 100 * 2 * std::numbers::pi_v<float>;
    const auto onBorder = [&](float angle) {
        // Sine and cosine are swapped against the usual order, so that 0 points up and angles grow
        // clockwise. The ray ends at whichever side it meets first; 1e9 stands for a side that it
        // runs parallel to.
        const Point way{std::sin(angle), std::cos(angle)};
        const float across = way.x == 0 ? 1e9f : ((way.x > 0 ? right : left) - middle.x) / way.x;
        const float up = way.y == 0 ? 1e9f : ((way.y > 0 ? top : low) - middle.y) / way.y;
        const Point end = middle + way * std::min(across, up);
        return Point{std::clamp(end.x, left, right), std::clamp(end.y, low, top)};
    };
    std::vector<Point> corners{middle, onBorder(0)};
    // The corners are listed clockwise, so the outline stays in order. In a square, 40 percent are
    // 144 degrees: the hand has passed the corners at 45 and 135 degrees, but not those at 225 and
    // 315.
    for (const Point corner : {Point{right, top}, Point{right, low}, Point{left, low}, Point{left, top}}) {
        const float angle = std::atan2(corner.x - middle.x, corner.y - middle.y);
        // atan2 gives negative angles for the left half; a full turn is added so that they follow
        // those on the right.
        if ((angle < 0 ? angle + 2 * std::numbers::pi_v<float> : angle) < hand) corners.push_back(corner);
    }
    corners.push_back(onBorder(hand));
    showCorners(painted, corners, toScreen, opacity);
}

void SdlCanvas::fill(Colour colour) {
    // Blending lets a translucent colour tint what is already there instead of replacing it.
    SDL_SetRenderDrawBlendMode(renderer_, SDL_BLENDMODE_BLEND);
    SDL_SetRenderDrawColor(renderer_, colour.r, colour.g, colour.b, colour.a);
    SDL_RenderFillRect(renderer_, nullptr);
}

void SdlCanvas::clip(std::optional<Rect> onScreen) {
    if (!onScreen) {
        SDL_RenderSetClipRect(renderer_, nullptr);
        return;
    }
    // SDL measures a rectangle from its upper left corner, so the upper border is converted, not y
    // itself.
    const SDL_FPoint upperLeft = onRenderer({onScreen->x, onScreen->y + onScreen->height});
    const SDL_Rect area{static_cast<int>(upperLeft.x), static_cast<int>(upperLeft.y),
                        static_cast<int>(onScreen->width * density_), static_cast<int>(onScreen->height * density_)};
    SDL_RenderSetClipRect(renderer_, &area);
}

}  // namespace engine
