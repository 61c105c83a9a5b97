// The views that SDL makes: a window, and a picture in memory.
#pragma once

#include <SDL.h>

#include <memory>
#include <string>

#include "engine/view.h"

namespace engine {

struct DestroyRenderer {
    void operator()(SDL_Renderer* renderer) const { SDL_DestroyRenderer(renderer); }
};
using Renderer = std::unique_ptr<SDL_Renderer, DestroyRenderer>;

bool save(SDL_Surface& picture, const std::string& file);

// Null where there is none to be had.
std::unique_ptr<View> makePictureView(Size size, int fineness);
std::unique_ptr<View> makeWindowView(const std::string& title, Size size, const GlAttributes& attributes);

}  // namespace engine
