// Turns words into pixels: labels in the game's font, and emoji. Without fonts there are sizes, but no pixels.
#pragma once

#include <SDL.h>

#include <memory>
#include <string>

#include "engine/pictures.h"

namespace engine {

struct FreeSurface {
    void operator()(SDL_Surface* surface) const { SDL_FreeSurface(surface); }
};
using Surface = std::unique_ptr<SDL_Surface, FreeSurface>;  // always 32 bits a pixel, SDL_PIXELFORMAT_ARGB8888

Size textSize(const std::string& text, const TextStyle& style);

// Painted at `sharpness` pixels per unit; null where there is nothing to show.
Surface paintText(const std::string& text, const TextStyle& style, float sharpness);
Surface paintEmoji(const std::string& emoji);  // at the font's one size

}  // namespace engine
