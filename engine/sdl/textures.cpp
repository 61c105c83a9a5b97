#include "engine/sdl/textures.h"

#include <algorithm>
#include <chrono>

#include "engine/files.h"
#include "engine/platform.h"
#include "engine/sdl/lettering.h"
#include "engine/sdl/picture_file.h"

namespace engine {
namespace {

constexpr std::size_t bytesAhead = 1 << 20;  // limit per frame for pictures that are loaded before they are shown
constexpr int framesToKeepText = 120;        // for texts that are no longer shown, such as a clock's last second

std::size_t bytesOf(const Painted& painted) {
    return static_cast<std::size_t>(painted.pixelSize.width * painted.pixelSize.height) * 4;
}

// A picture as wide or as high as the screen is cut off exactly at its edges. A soft border would be visible as a line
// around the screen and between two such pictures.
Rect withinScreen(Rect area, Size picture) {
    if (picture.width >= 1024) area.x = 0, area.width = picture.width;
    if (picture.height >= 768) area.y = 0, area.height = picture.height;
    return area;
}

Painting paintWords(const std::string& text, const TextStyle& style, float sharpness) {
    Painting painting{paintText(text, style, sharpness), {}};
    if (painting.pixels) {
        const float width = static_cast<float>(widthOf(painting.pixels)) / sharpness;
        const float height = static_cast<float>(heightOf(painting.pixels)) / sharpness;
        const Size size = textSize(text, style);
        painting.area = {(size.width - width) / 2, (size.height - height) / 2, width, height};
    }
    return painting;
}

}  // namespace

bool Textures::isNew(Painted& painted) { return std::exchange(painted.askedIn, frame_) == 0; }

void Textures::begin(Painted& painted, std::function<Painting()> paint) {
    painted.coming = std::async(std::launch::deferred, std::move(paint)).share();
    painters_.paint(painted.coming);
    coming_.push_back(&painted);
}

void Textures::hurry(Painted& painted) {
    if (painted.coming.valid() && !std::exchange(painted.hurried, true)) painters_.paint(painted.coming);
}

Painted& Textures::picture(const std::string& file) {
    Painted& painted = pictures_[file];
    if (!isNew(painted)) return painted;
    painted.size = pictureSize(file);
    painted.file = findFile(file);
    if (painted.file.empty()) {
        const Drawing& standIn = pictureStandIn(file);
        painted.area = withinScreen(areaOf(standIn, sharpness_), painted.size);
        begin(painted,
              [&standIn, area = painted.area, sharpness = sharpness_] { return paint(standIn, area, sharpness); });
    } else {
        painted.area = {0, 0, painted.size.width, painted.size.height};
        begin(painted, [path = painted.file, area = painted.area] { return Painting{loadPictureFile(path), area}; });
    }
    return painted;
}

Painted& Textures::drawing(const Drawing& drawing) {
    Painted& painted = drawings_[&drawing];
    if (isNew(painted)) {
        painted.area = areaOf(drawing, sharpness_);
        begin(painted,
              [&drawing, area = painted.area, sharpness = sharpness_] { return paint(drawing, area, sharpness); });
    }
    return painted;
}

Painted& Textures::text(const std::string& text, const TextStyle& style) {
    auto& styles = texts_[text];
    auto kept = std::ranges::find(styles, style, &std::pair<TextStyle, Painted>::first);
    if (kept == styles.end()) kept = styles.emplace(styles.end(), style, Painted{});
    Painted& painted = kept->second;
    if (isNew(painted)) {
        const float most = style.size * static_cast<float>(text.size() + 1);
        painted.area = {-style.outline, -style.outline, std::max(most, style.width), most};
        begin(painted, [=, sharpness = sharpness_] { return paintWords(text, style, sharpness); });
    }
    return painted;
}

void Textures::finish(Painted& painted) {
    if (!painted.coming.valid()) return;
    Painting painting = painted.coming.get();
    if (!painting.pixels && !painted.file.empty()) {
        logLine("damaged picture: " + painted.file);
        const Drawing& standIn = pictureStandIn(painted.file);
        painting = paint(standIn, withinScreen(areaOf(standIn, sharpness_), painted.size), sharpness_);
    }
    painted.coming = {};
    std::erase(coming_, &painted);
    painted.area = painting.area;
    if (!painting.pixels || (renderer_ && !upload(painted, painting.pixels))) return;
    if (!renderer_) painted.pixels = painting.pixels;
    painted.pixelSize = {static_cast<float>(widthOf(painting.pixels)), static_cast<float>(heightOf(painting.pixels))};
    bytes_ += bytesOf(painted);
}

bool Textures::upload(Painted& painted, const Pixels& pixels) {
    painted.texture.reset(SDL_CreateTextureFromSurface(renderer_, viewOf(pixels).get()));
    if (!painted.texture) {
        logLine(std::string("a picture can't be shown: ") + SDL_GetError());
        return false;
    }
    const SDL_BlendMode multiplied =
        SDL_ComposeCustomBlendMode(SDL_BLENDFACTOR_ONE, SDL_BLENDFACTOR_ONE_MINUS_SRC_ALPHA, SDL_BLENDOPERATION_ADD,
                                   SDL_BLENDFACTOR_ONE, SDL_BLENDFACTOR_ONE_MINUS_SRC_ALPHA, SDL_BLENDOPERATION_ADD);
    SDL_SetTextureBlendMode(painted.texture.get(), multiplied);
    SDL_SetTextureScaleMode(painted.texture.get(), SDL_ScaleModeLinear);
    return true;
}

void Textures::nextFrame() {
    ++frame_;
    std::size_t bytes = 0;
    for (Painted* painted : std::vector(coming_)) {
        if (bytes >= bytesAhead) break;
        if (painted->coming.wait_for(std::chrono::seconds(0)) != std::future_status::ready) continue;
        finish(*painted);
        bytes += bytesOf(*painted);
    }
    if (frame_ % framesToKeepText == 0) dropOldTexts();
    if (bytes_ > mostBytes_) dropOldest();
}

void Textures::forget(const std::string& file) {
    if (const auto kept = pictures_.find(file); kept != pictures_.end()) drop(kept->second);
}

void Textures::drop(Painted& painted) {
    std::erase(coming_, &painted);
    bytes_ -= bytesOf(painted);
    painted = Painted{};
}

void Textures::dropOldTexts() {
    for (auto& [text, styles] : texts_) {
        std::erase_if(styles, [&](auto& style) {
            Painted& painted = style.second;
            if (frame_ - painted.askedIn <= framesToKeepText) return false;
            drop(painted);
            return true;
        });
    }
    std::erase_if(texts_, [](const auto& entry) { return entry.second.empty(); });
}

// Drops one picture a frame, so that no frame takes long, and none that the current scene holds.
void Textures::dropOldest() {
    Painted* oldest = nullptr;
    const auto look = [&](Painted& painted) {
        if (painted.pixelSize.width > 0 && painted.askedIn < frame_ - 1 &&
            (!oldest || painted.askedIn < oldest->askedIn))
            oldest = &painted;
    };
    for (auto& [file, painted] : pictures_) look(painted);
    for (auto& [drawing, painted] : drawings_) look(painted);
    if (oldest) drop(*oldest);
}

}  // namespace engine
