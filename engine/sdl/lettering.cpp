/*
 * Measures and paints labels and emoji with SDL_ttf. textSize() and paintText() both lay a text
 * out with layOut(), so they agree on its lines, and paintLines() then draws these onto a surface.
 * The opened fonts are shared by all callers, and size, style and outline are settings of the font
 * itself, so a label font may only be used while labelsLock is held. Emoji have their own font and
 * lock.
 */
#include "engine/sdl/lettering.h"

#include <SDL_ttf.h>

#include <algorithm>
#include <cmath>
#include <map>
#include <mutex>
#include <utility>
#include <vector>

#include "engine/files.h"
#include "engine/platform.h"

namespace engine {
namespace {

constexpr const char* labelFonts[] = {"/usr/share/fonts/truetype/andikanewbasic/AndikaNewBasic-B.ttf",
                                      "/usr/share/fonts/truetype/andika/Andika-Bold.ttf",
                                      "/usr/share/fonts/truetype/dejavu/DejaVuSans-Bold.ttf"};
constexpr const char* emojiFont = "/usr/share/fonts/truetype/noto/NotoColorEmoji.ttf";
constexpr int emojiFontSize = 109;  // the only size in the font

// Pictures are painted on several threads, but only one can use a font at a time. There are two locks so that measuring
// a text doesn't wait for an emoji.
std::mutex labelsLock;
// Fonts::emoji() takes labelsLock while its caller holds this one. Code that holds labelsLock must
// therefore not wait for emojiLock, or two threads could block each other forever.
std::mutex emojiLock;

class Fonts {
public:
    Fonts() : ready_(TTF_Init() == 0) {}
    // TTF_Quit() must come last, because fonts can't be closed after it.
    ~Fonts() {
        for (const auto& [_, label] : labels_)
            if (label.font) TTF_CloseFont(label.font);
        if (emoji_) TTF_CloseFont(emoji_);
        if (ready_) TTF_Quit();
    }

    // Each font is opened once and then changes its size, because the first letter of a newly opened font takes
    // several milliseconds.
    TTF_Font* sized(const std::string& name, int size) {
        // A font that couldn't be opened stays in the map as null, so it isn't searched for again
        // with each text.
        const auto [kept, isNew] = labels_.try_emplace(name);
        LabelFont& label = kept->second;
        if (isNew) label.font = open(name, size);
        if (label.font && std::exchange(label.size, size) != size) TTF_SetFontSize(label.font, size);
        return label.font;
    }

    TTF_Font* emoji() {
        // One attempt is enough: a missing font is logged once and then stays null.
        if (ready_ && !emojiTried_) {
            emojiTried_ = true;
            const std::lock_guard guard(labelsLock);  // two fonts can't be opened at once
            emoji_ = TTF_OpenFont(emojiFont, emojiFontSize);
            if (!emoji_) logLine("no emoji font, so most pictures are empty: install fonts-noto-color-emoji");
        }
        return emoji_;
    }

private:
    struct LabelFont {
        TTF_Font* font = nullptr;
        int size = 0;
    };

    TTF_Font* open(const std::string& name, int size) {
        if (!ready_) return nullptr;
        TTF_Font* font = nullptr;
        // The font named by the style comes first. If it isn't found or can't be opened, the first
        // of labelFonts that opens takes its place.
        if (const std::string own = findFile(name); !own.empty()) font = TTF_OpenFont(own.c_str(), size);
        for (const char* file : labelFonts) {
            if (!font) font = TTF_OpenFont(file, size);
        }
        if (!font && !std::exchange(missingTold_, true))
            logLine("no font for labels, so there is no text: install fonts-sil-andikanewbasic");
        return font;
    }

    bool ready_;
    bool missingTold_ = false;
    bool emojiTried_ = false;
    TTF_Font* emoji_ = nullptr;
    std::map<std::string, LabelFont> labels_;
};

Fonts& fonts() {
    static Fonts all;
    return all;
}

int lineWidth(TTF_Font* font, const std::string& line) {
    int width = 0;
    TTF_SizeUTF8(font, line.c_str(), &width, nullptr);
    return width;
}

// Sets everything that an earlier text may have changed in the shared font. The size is at least 1
// pixel: size 20 at sharpness 1.5 gives 30, and 0.2 at sharpness 1 gives 1 instead of 0.
TTF_Font* labelFont(const TextStyle& style, float sharpness) {
    TTF_Font* font = fonts().sized(style.font, std::max(1, static_cast<int>(std::lround(style.size * sharpness))));
    if (!font) return nullptr;
    TTF_SetFontStyle(font, style.bold ? TTF_STYLE_BOLD : TTF_STYLE_NORMAL);
    TTF_SetFontOutline(font, 0);
    return font;
}

// Letters have whole pixels, so their relative widths change with the font's size. Lines are always broken at one pixel
// per unit. Otherwise the window's size would decide how many lines a text has.
std::vector<std::string> breakIntoLines(const std::string& text, const TextStyle& style) {
    // Without a width limit, or without a font to measure with, only line breaks in the text start
    // a new line.
    TTF_Font* font = style.width > 0 ? labelFont(style, 1) : nullptr;
    std::vector<std::string> lines;
    std::string line;
    std::size_t from = 0;
    // `from` may equal the size, so an empty text gives one empty line, and a final line break
    // adds one.
    while (from <= text.size()) {
        const std::size_t end = std::min(text.find_first_of(" \n", from), text.size());
        const std::string word = text.substr(from, end - from);
        const std::string longer = line.empty() ? word : line + " " + word;
        // A line takes words as long as they fit: if "one two" fits but "one two three" doesn't,
        // "three" starts the next line. A single word that is too wide isn't split, since it is
        // only compared once the line has content.
        if (font && !line.empty() && static_cast<float>(lineWidth(font, longer)) > style.width) {
            lines.push_back(line);
            line = word;
        } else {
            line = longer;
        }
        if (end == text.size() || text[end] == '\n') {
            lines.push_back(line);
            line.clear();
        }
        from = end + 1;
    }
    return lines;
}

struct Lines {
    TTF_Font* font = nullptr;
    std::vector<std::string> lines;
    int width = 0;
    int lineHeight = 0;
    int height() const { return lineHeight * static_cast<int>(lines.size()); }
};

Lines layOut(const std::string& text, const TextStyle& style, float sharpness) {
    Lines laid;
    laid.lines = breakIntoLines(text, style);
    // Must follow breakIntoLines(), which sets the same font to one pixel per unit. In the other
    // order, the text would be measured and painted in that size.
    laid.font = labelFont(style, sharpness);
    if (!laid.font) return laid;
    laid.lineHeight = TTF_FontHeight(laid.font);
    for (const std::string& line : laid.lines) laid.width = std::max(laid.width, lineWidth(laid.font, line));
    return laid;
}

void paintLines(SDL_Surface* on, const Lines& laid, Colour colour, int outline, int margin) {
    TTF_SetFontOutline(laid.font, outline);
    // The outline makes the painted line larger by its thickness on every side, so it starts
    // higher by that much. With outline 3 and margin 4, the outline starts at y = 1 and the
    // letters at y = 4, which puts them in its middle.
    int y = margin - outline;
    for (const std::string& line : laid.lines) {
        const Surface painted(
            TTF_RenderUTF8_Blended(laid.font, line.c_str(), {colour.r, colour.g, colour.b, colour.a}));
        // An empty line has no surface, but still takes up its height.
        if (painted) {
            SDL_Rect at{(on->w - painted->w) / 2, y, painted->w, painted->h};
            SDL_BlitSurface(painted.get(), nullptr, on, &at);
        }
        y += laid.lineHeight;
    }
    TTF_SetFontOutline(laid.font, 0);
}

}  // namespace

Size textSize(const std::string& text, const TextStyle& style) {
    const std::lock_guard guard(labelsLock);
    const Lines laid = layOut(text, style, 1);
    // Without a font the size is estimated as one line, counting bytes: 10 bytes at size 20 give
    // 110 by 28.
    if (!laid.font) return {static_cast<float>(text.size()) * style.size * 0.55f, style.size * 1.4f};
    return {static_cast<float>(laid.width), static_cast<float>(laid.height())};
}

Pixels paintText(const std::string& text, const TextStyle& style, float sharpness) {
    const std::lock_guard guard(labelsLock);
    const Lines laid = layOut(text, style, sharpness);
    if (!laid.font || laid.width == 0) return nullptr;
    // A thin outline doesn't vanish by rounding: 0.3 becomes 1 pixel.
    const int outline = style.outline > 0 ? std::max(1, static_cast<int>(std::lround(style.outline * sharpness))) : 0;
    // One pixel more than the outline leaves a transparent border. A text 100 pixels wide with
    // outline 3 gets a surface of 108.
    const int margin = outline + 1;
    Surface whole(SDL_CreateRGBSurfaceWithFormat(0, laid.width + 2 * margin, laid.height() + 2 * margin, 32,
                                                 SDL_PIXELFORMAT_ARGB8888));
    if (!whole) return nullptr;
    // The outline goes first, so that the letters cover its inside.
    if (outline) paintLines(whole.get(), laid, style.outlineColour, outline, margin);
    paintLines(whole.get(), laid, style.colour, 0, margin);
    return copyPixels(*whole, true);
}

Pixels paintEmoji(const std::string& emoji) {
    const std::lock_guard guard(emojiLock);
    TTF_Font* font = fonts().emoji();
    if (!font) return nullptr;
    const Surface painted(TTF_RenderUTF8_Blended(font, emoji.c_str(), {255, 255, 255, 255}));
    return painted ? copyPixels(*painted, true) : nullptr;
}

}  // namespace engine
