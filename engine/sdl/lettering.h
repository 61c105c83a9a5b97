// Turns text into pixels: labels in the game's font, and emoji. Without fonts, it only estimates sizes.
#pragma once

#include <string>

#include "engine/pictures.h"
#include "engine/sdl/pixels.h"

namespace engine {

Size textSize(const std::string& text, const TextStyle& style);

// Painted at `sharpness` pixels per unit; null where there is nothing to show.
Pixels paintText(const std::string& text, const TextStyle& style, float sharpness);
Pixels paintEmoji(const std::string& emoji);  // in the only size of the font

}  // namespace engine
