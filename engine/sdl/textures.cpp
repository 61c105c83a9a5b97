/*
 * Keeps pictures, drawings and texts ready to be shown. The first use of one makes an entry with a
 * provisional or known area and hands the painting to threads_; finish then takes the pixels and,
 * if there is a renderer, uploads them as a texture. nextFrame finishes what is ready in small
 * portions and drops what has not been used for long. Each entry's usedIn holds the frame of its
 * last use, with 0 for a new or dropped one, and bytes_ sums up the finished ones.
 */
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

std::size_t bytesOf(const CachedPicture& cached) {
    return static_cast<std::size_t>(cached.pixelSize.width * cached.pixelSize.height) * 4;
}

// A picture as wide or as high as the screen is cut off exactly at its edges. A soft border would be visible as a line
// around the screen and between two such pictures.
Rect withinScreen(Rect area, Size picture) {
    // Each direction is decided alone: a picture of 1024 by 200 loses its border at the left and
    // right but keeps it above and below.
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
        // The painted pixels may be larger than the text's size, so they are centred on it: 106
        // units for a text of 100 start at -3.
        painting.area = {(size.width - width) / 2, (size.height - height) / 2, width, height};
    }
    return painting;
}

}  // namespace

// Tells whether the entry is new and marks it in one step, so calling it twice would hide that the
// picture still needs painting.
bool Textures::markUsed(CachedPicture& cached) { return std::exchange(cached.usedIn, frame_) == 0; }

void Textures::begin(CachedPicture& cached, std::function<Painting()> paint) {
    // Deferred work runs in the first thread that waits for it, and just once. So finish can paint
    // by itself if no other thread has begun, or wait if one has.
    cached.coming = std::async(std::launch::deferred, std::move(paint)).share();
    threads_.paint(cached.coming);
    coming_.push_back(&cached);
}

void Textures::prioritize(CachedPicture& cached) {
    // Hands over the same future a second time, at most once per picture. As it is shared, the
    // painting still happens only once.
    if (cached.coming.valid() && !std::exchange(cached.prioritized, true)) threads_.paint(cached.coming);
}

CachedPicture& Textures::picture(const std::string& file) {
    CachedPicture& cached = pictures_[file];
    const bool isNew = markUsed(cached);
    if (!isNew) return cached;
    cached.size = pictureSize(file);
    cached.file = findFile(file);
    if (cached.file.empty()) {
        const Drawing& standIn = pictureStandIn(file);
        cached.area = withinScreen(areaOf(standIn, sharpness_), cached.size);
        begin(cached,
              [&standIn, area = cached.area, sharpness = sharpness_] { return paint(standIn, area, sharpness); });
    } else {
        cached.area = {0, 0, cached.size.width, cached.size.height};
        begin(cached, [path = cached.file, area = cached.area] { return Painting{loadPictureFile(path), area}; });
    }
    return cached;
}

CachedPicture& Textures::drawing(const Drawing& drawing) {
    // The address is the key, so a drawing must stay in place and unchanged while it is kept.
    // Equal drawings at two addresses are painted twice.
    CachedPicture& cached = drawings_[&drawing];
    const bool isNew = markUsed(cached);
    if (!isNew) return cached;
    cached.area = areaOf(drawing, sharpness_);
    begin(cached, [&drawing, area = cached.area, sharpness = sharpness_] { return paint(drawing, area, sharpness); });
    return cached;
}

CachedPicture& Textures::text(const std::string& text, const TextStyle& style) {
    auto& styles = texts_[text];
    auto kept = std::ranges::find(styles, style, &std::pair<TextStyle, CachedPicture>::first);
    if (kept == styles.end()) kept = styles.emplace(styles.end(), style, CachedPicture{});
    CachedPicture& cached = kept->second;
    const bool isNew = markUsed(cached);
    if (!isNew) return cached;
    // A generous guess until finish sets the true area, without measuring the text now: 3 bytes at
    // size 20 give 80.
    const float most = style.size * static_cast<float>(text.size() + 1);
    cached.area = {-style.outline, -style.outline, std::max(most, style.width), most};
    begin(cached, [=, sharpness = sharpness_] { return paintWords(text, style, sharpness); });
    return cached;
}

void Textures::finish(CachedPicture& cached) {
    if (!cached.coming.valid()) return;
    // Waits until the painting is done, or does it here.
    Painting painting = cached.coming.get();
    if (!painting.pixels && !cached.file.empty()) {
        logLine("damaged picture: " + cached.file);
        const Drawing& standIn = pictureStandIn(cached.file);
        painting = paint(standIn, withinScreen(areaOf(standIn, sharpness_), cached.size), sharpness_);
    }
    // Cleared before anything can fail, so a picture that can't be shown is not tried again in
    // each frame.
    cached.coming = {};
    std::erase(coming_, &cached);
    cached.area = painting.area;
    if (!painting.pixels || (renderer_ && !upload(cached, painting.pixels))) return;
    if (!renderer_) cached.pixels = painting.pixels;
    cached.pixelSize = {static_cast<float>(widthOf(painting.pixels)), static_cast<float>(heightOf(painting.pixels))};
    bytes_ += bytesOf(cached);
}

bool Textures::upload(CachedPicture& cached, const Pixels& pixels) {
    cached.texture.reset(SDL_CreateTextureFromSurface(renderer_, surfaceOf(pixels).get()));
    if (!cached.texture) {
        logLine(std::string("a picture can't be shown: ") + SDL_GetError());
        return false;
    }
    // The colours are already multiplied by their opacity. SDL's usual blending would multiply
    // them again and darken soft edges.
    const SDL_BlendMode multiplied =
        SDL_ComposeCustomBlendMode(SDL_BLENDFACTOR_ONE, SDL_BLENDFACTOR_ONE_MINUS_SRC_ALPHA, SDL_BLENDOPERATION_ADD,
                                   SDL_BLENDFACTOR_ONE, SDL_BLENDFACTOR_ONE_MINUS_SRC_ALPHA, SDL_BLENDOPERATION_ADD);
    SDL_SetTextureBlendMode(cached.texture.get(), multiplied);
    SDL_SetTextureScaleMode(cached.texture.get(), SDL_ScaleModeLinear);
    return true;
}

void Textures::nextFrame() {
    ++frame_;
    std::size_t bytes = 0;
    // A copy, since finish takes entries out of coming_ during the loop.
    for (CachedPicture* cached : std::vector(coming_)) {
        // Checked before each picture, so one that is larger than the limit still gets its turn.
        // The limit equals one picture of 512 by 512.
        if (bytes >= bytesAhead) break;
        // Work that no thread has begun reports deferred, not ready, and is skipped as well;
        // finishing it here would hold up the frame.
        if (cached->coming.wait_for(std::chrono::seconds(0)) != std::future_status::ready) continue;
        finish(*cached);
        bytes += bytesOf(*cached);
    }
    if (frame_ % framesToKeepText == 0) dropOldTexts();
    if (bytes_ > mostBytes_) dropOldest();
}

void Textures::forget(const std::string& file) {
    if (const auto kept = pictures_.find(file); kept != pictures_.end()) drop(kept->second);
}

void Textures::drop(CachedPicture& cached) {
    std::erase(coming_, &cached);
    // Must come before the reset, which clears the size that bytesOf reads.
    bytes_ -= bytesOf(cached);
    cached = CachedPicture{};
}

void Textures::dropOldTexts() {
    for (auto& [text, styles] : texts_) {
        std::erase_if(styles, [&](auto& style) {
            CachedPicture& cached = style.second;
            // As this runs every 120 frames, a text goes 121 to 240 frames after its last use.
            if (frame_ - cached.usedIn <= framesToKeepText) return false;
            drop(cached);
            return true;
        });
    }
    std::erase_if(texts_, [](const auto& entry) { return entry.second.empty(); });
}

// Drops one picture a frame, so that no frame takes long, and none that the current scene holds.
void Textures::dropOldest() {
    CachedPicture* oldest = nullptr;
    const auto look = [&](CachedPicture& cached) {
        // frame_ has already moved on, so pictures of the frame just shown have frame_ - 1 and
        // stay. Unfinished ones have no size yet and would free nothing.
        if (cached.pixelSize.width > 0 && cached.usedIn < frame_ - 1 && (!oldest || cached.usedIn < oldest->usedIn))
            oldest = &cached;
    };
    for (auto& [file, cached] : pictures_) look(cached);
    for (auto& [drawing, cached] : drawings_) look(cached);
    if (oldest) drop(*oldest);
}

}  // namespace engine
