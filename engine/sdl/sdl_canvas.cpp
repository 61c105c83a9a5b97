#include "engine/sdl/sdl_canvas.h"

#include <SDL_image.h>

#include <algorithm>
#include <cmath>
#include <numbers>
#include <utility>

#include "engine/files.h"
#include "engine/platform.h"

namespace engine {
namespace {

constexpr float turnedPiece = 128;     // without a graphics card, SDL mixes up the parts of larger turned pictures
constexpr int framesToKeepText = 120;  // of a text that is not shown any more, such as a clock's last second

// A background is painted a little over its edges. Its soft border is left out: it would be seen where two of them
// meet.
Rect withoutBorder(const Rect& area, Size picture) {
    if (picture.width < 1024 || picture.height < 768) return area;
    const float left = std::max(area.x, -1.0f), low = std::max(area.y, -1.0f);
    return {left, low, std::min(area.x + area.width, picture.width + 1) - left,
            std::min(area.y + area.height, picture.height + 1) - low};
}

}  // namespace

SdlCanvas::SdlCanvas(SDL_Renderer* renderer, Size size, float density)
    : renderer_(renderer), size_(size), density_(density), sharpness_(density * std::max(1.0f, size.height / 768)) {
    SDL_RendererInfo info;
    wholePixels_ = SDL_GetRendererInfo(renderer, &info) == 0 && (info.flags & SDL_RENDERER_SOFTWARE);
}

SdlCanvas::~SdlCanvas() {
    for (auto& [file, painted] : pictures_) SDL_DestroyTexture(painted.texture);
    for (auto& [drawing, painted] : drawings_) SDL_DestroyTexture(painted.texture);
    for (auto& [text, styles] : texts_) {
        for (auto& [style, painted] : styles) SDL_DestroyTexture(painted.texture);
    }
}

void SdlCanvas::clear() {
    ++frame_;
    if (frame_ % framesToKeepText == 0) dropOldTexts();
    SDL_SetRenderDrawColor(renderer_, 0, 0, 0, 255);
    SDL_RenderClear(renderer_);
}

void SdlCanvas::dropOldTexts() {
    for (auto& [text, styles] : texts_) {
        std::erase_if(styles, [&](const auto& style) {
            const bool old = frame_ - style.second.lastShown > framesToKeepText;
            if (old) SDL_DestroyTexture(style.second.texture);
            return old;
        });
    }
    std::erase_if(texts_, [](const auto& entry) { return entry.second.empty(); });
}

SdlCanvas::Painted SdlCanvas::upload(const Painting& painting, Size size) {
    paintedIn_ = frame_;
    Painted painted;
    painted.area = painting.area;
    painted.size = size;
    if (!painting.pixels) return painted;
    painted.texture = SDL_CreateTextureFromSurface(renderer_, painting.pixels.get());
    check(painted.texture ? 0 : -1);
    if (!painted.texture) return painted;
    SDL_SetTextureBlendMode(painted.texture, SDL_BLENDMODE_BLEND);
    SDL_SetTextureScaleMode(painted.texture, SDL_ScaleModeLinear);
    return painted;
}

// Painting takes time, so what is not on the screen yet is painted ahead, one piece a frame.
bool SdlCanvas::canWait(const Rect& area, const Transform& toScreen) const {
    const Rect shown = toScreen.around(area);
    const bool outside =
        shown.x > size_.width || shown.y > size_.height || shown.x + shown.width < 0 || shown.y + shown.height < 0;
    return outside && paintedIn_ == frame_;
}

// Null while it can wait.
SdlCanvas::Painted* SdlCanvas::pictureOf(const std::string& file, const Transform& toScreen) {
    if (const auto kept = pictures_.find(file); kept != pictures_.end()) return &kept->second;
    const Size size = pictureSize(file);
    const Rect whole{0, 0, size.width, size.height};
    const std::string path = findFile(file);
    if (canWait(path.empty() ? reachOf(pictureStandIn(file)) : whole, toScreen)) return nullptr;
    Painting painting;
    if (!path.empty()) {
        painting.pixels.reset(IMG_Load(path.c_str()));
        painting.area = whole;
    }
    if (!painting.pixels) painting = paint(pictureStandIn(file), sharpness_);
    return &(pictures_[file] = upload(painting, size));
}

void SdlCanvas::picture(const std::string& file, const Transform& toScreen, int opacity) {
    if (Painted* painted = pictureOf(file, toScreen))
        show(*painted, withoutBorder(painted->area, painted->size), toScreen, opacity);
}

void SdlCanvas::picturePart(const std::string& file, Rect part, const Transform& toScreen, int opacity) {
    if (Painted* painted = pictureOf(file, toScreen)) show(*painted, part, toScreen, opacity);
}

void SdlCanvas::drawing(const Drawing& drawing, const Transform& toScreen, int opacity) {
    if (drawing.empty()) return;
    auto kept = drawings_.find(&drawing);
    if (kept == drawings_.end()) {
        if (canWait(reachOf(drawing), toScreen)) return;
        kept = drawings_.emplace(&drawing, upload(paint(drawing, sharpness_), {})).first;
    }
    show(kept->second, kept->second.area, toScreen, opacity);
}

void SdlCanvas::text(const std::string& text, const TextStyle& style, const Transform& toScreen, int opacity) {
    if (text.empty()) return;
    auto& styles = texts_[text];
    auto kept = std::find_if(styles.begin(), styles.end(), [&](const auto& entry) { return entry.first == style; });
    if (kept == styles.end()) {
        const Size size = textSize(text, style);
        Painting painting;
        painting.pixels = paintText(text, style, sharpness_);
        if (painting.pixels) {
            const float width = static_cast<float>(painting.pixels->w) / sharpness_;
            const float height = static_cast<float>(painting.pixels->h) / sharpness_;
            painting.area = {(size.width - width) / 2, (size.height - height) / 2, width, height};
        }
        kept = styles.insert(styles.end(), {style, upload(painting, size)});
    }
    kept->second.lastShown = frame_;
    show(kept->second, kept->second.area, toScreen, opacity);
}

void SdlCanvas::check(int answer) {
    if (answer == 0 || std::exchange(failed_, true)) return;
    logLine(std::string("a picture can't be drawn: ") + SDL_GetError());
}

SDL_FPoint SdlCanvas::onRenderer(Point onScreen) const {
    return {onScreen.x * density_, (size_.height - onScreen.y) * density_};
}

void SdlCanvas::show(Painted& painted, Rect part, const Transform& toScreen, int opacity) {
    if (!painted.texture || opacity <= 0 || part.width <= 0 || part.height <= 0) return;
    if (toScreen.b != 0 || toScreen.c != 0) {
        showTurned(painted, part, toScreen, opacity);
    } else {
        showUpright(painted, part, toScreen, opacity);
    }
}

void SdlCanvas::showTurned(const Painted& painted, Rect part, const Transform& toScreen, int opacity) {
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
    if (opacity != painted.opacity) {
        SDL_SetTextureAlphaMod(painted.texture, static_cast<Uint8>(std::min(opacity, 255)));
        painted.opacity = opacity;
    }
    const SDL_FPoint one = onRenderer(toScreen.apply({part.x, part.y}));
    const SDL_FPoint other = onRenderer(toScreen.apply({part.x + part.width, part.y + part.height}));
    const float left = edge(std::min(one.x, other.x)), right = edge(std::max(one.x, other.x));
    const float top = edge(std::min(one.y, other.y)), low = edge(std::max(one.y, other.y));
    const SDL_FRect target{left, top, right - left, low - top};
    SDL_Rect source{};
    const SDL_Rect* piece = nullptr;
    if (const Rect& area = painted.area; part != area) {
        int width = 0, height = 0;
        SDL_QueryTexture(painted.texture, nullptr, nullptr, &width, &height);
        const float across = static_cast<float>(width) / area.width;
        const float up = static_cast<float>(height) / area.height;
        source = {static_cast<int>((part.x - area.x) * across),
                  static_cast<int>((area.y + area.height - part.y - part.height) * up),
                  static_cast<int>(std::ceil(part.width * across)), static_cast<int>(std::ceil(part.height * up))};
        piece = &source;
    }
    const int flip = (toScreen.a < 0 ? SDL_FLIP_HORIZONTAL : 0) | (toScreen.d < 0 ? SDL_FLIP_VERTICAL : 0);
    if (flip) {
        check(SDL_RenderCopyExF(renderer_, painted.texture, piece, &target, 0, nullptr,
                                static_cast<SDL_RendererFlip>(flip)));
    } else {
        check(SDL_RenderCopyF(renderer_, painted.texture, piece, &target));
    }
}

void SdlCanvas::showCorners(const Painted& painted, const std::vector<Point>& corners, const Transform& toScreen,
                            int opacity) {
    const Rect& area = painted.area;
    vertices_.clear();
    for (std::size_t i = 1; i + 1 < corners.size(); ++i) {
        for (const Point corner : {corners[0], corners[i], corners[i + 1]}) {
            vertices_.push_back({onRenderer(toScreen.apply(corner)),
                                 {255, 255, 255, static_cast<Uint8>(std::min(opacity, 255))},
                                 {std::clamp((corner.x - area.x) / area.width, 0.0f, 1.0f),
                                  std::clamp(1 - (corner.y - area.y) / area.height, 0.0f, 1.0f)}});
        }
    }
    check(SDL_RenderGeometry(renderer_, painted.texture, vertices_.data(), static_cast<int>(vertices_.size()), nullptr,
                             0));
}

void SdlCanvas::pictureSlice(const std::string& file, float percent, const Transform& toScreen, int opacity) {
    Painted* found = pictureOf(file, toScreen);
    if (!found || !found->texture || opacity <= 0 || percent <= 0) return;
    Painted& painted = *found;
    if (percent >= 100) return show(painted, painted.area, toScreen, opacity);

    // From 12 o'clock over the corners that are passed to where the hand points, on the border of what is painted.
    const Rect& area = painted.area;
    const float left = area.x, right = area.x + area.width, low = area.y, top = area.y + area.height;
    const Point middle{painted.size.width / 2, painted.size.height / 2};
    const float hand = percent / 100 * 2 * std::numbers::pi_v<float>;
    const auto onBorder = [&](float angle) {
        const Point way{std::sin(angle), std::cos(angle)};
        const float across = way.x == 0 ? 1e9f : ((way.x > 0 ? right : left) - middle.x) / way.x;
        const float up = way.y == 0 ? 1e9f : ((way.y > 0 ? top : low) - middle.y) / way.y;
        const Point end = middle + way * std::min(across, up);
        return Point{std::clamp(end.x, left, right), std::clamp(end.y, low, top)};
    };
    std::vector<Point> corners{middle, onBorder(0)};
    for (const Point corner : {Point{right, top}, Point{right, low}, Point{left, low}, Point{left, top}}) {
        const float angle = std::atan2(corner.x - middle.x, corner.y - middle.y);
        if ((angle < 0 ? angle + 2 * std::numbers::pi_v<float> : angle) < hand) corners.push_back(corner);
    }
    corners.push_back(onBorder(hand));
    showCorners(painted, corners, toScreen, opacity);
}

void SdlCanvas::fill(Colour colour) {
    SDL_SetRenderDrawBlendMode(renderer_, SDL_BLENDMODE_BLEND);
    SDL_SetRenderDrawColor(renderer_, colour.r, colour.g, colour.b, colour.a);
    SDL_RenderFillRect(renderer_, nullptr);
}

void SdlCanvas::clip(std::optional<Rect> onScreen) {
    if (!onScreen) {
        SDL_RenderSetClipRect(renderer_, nullptr);
        return;
    }
    const SDL_FPoint upperLeft = onRenderer({onScreen->x, onScreen->y + onScreen->height});
    const SDL_Rect area{static_cast<int>(upperLeft.x), static_cast<int>(upperLeft.y),
                        static_cast<int>(onScreen->width * density_), static_cast<int>(onScreen->height * density_)};
    SDL_RenderSetClipRect(renderer_, &area);
}

}  // namespace engine
