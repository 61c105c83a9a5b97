// Pictures in memory. SDL reads and writes their files, cairo paints and shows them.
#pragma once

#include <SDL.h>
#include <cairo.h>

#include <memory>

namespace engine {

struct FreeSurface {
    void operator()(SDL_Surface* surface) const { SDL_FreeSurface(surface); }
};
using Surface = std::unique_ptr<SDL_Surface, FreeSurface>;  // always 32 bits a pixel, SDL_PIXELFORMAT_ARGB8888

// Their colours are multiplied by their opacity. Otherwise the colour of transparent pixels, mostly black, would flow
// into the edges of a picture that is shown larger, smaller or turned.
using Pixels = std::shared_ptr<cairo_surface_t>;
using Pen = std::unique_ptr<cairo_t, decltype(&cairo_destroy)>;

Pixels makePixels(int width, int height);                  // transparent ones; null where there is no room for them
Pixels copyPixels(SDL_Surface& picture, bool multiplied);  // whether its colours are multiplied already
Surface viewOf(const Pixels& pixels);                      // the same memory, for SDL
inline int widthOf(const Pixels& pixels) { return cairo_image_surface_get_width(pixels.get()); }
inline int heightOf(const Pixels& pixels) { return cairo_image_surface_get_height(pixels.get()); }
inline Pen penOn(const Pixels& pixels) { return {cairo_create(pixels.get()), cairo_destroy}; }

}  // namespace engine
