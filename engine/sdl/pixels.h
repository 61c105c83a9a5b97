// Pictures in memory, in the forms of two libraries: SDL reads and writes picture files, cairo paints and draws.
#pragma once

#include <SDL.h>
#include <cairo.h>

#include <memory>

namespace engine {

struct FreeSurface {
    void operator()(SDL_Surface* surface) const { SDL_FreeSurface(surface); }
};
using Surface = std::unique_ptr<SDL_Surface, FreeSurface>;

// Cairo's pixels, with premultiplied alpha. Otherwise the colour of transparent pixels, usually black, would show as a
// dark outline around pictures that are scaled or turned.
using Pixels = std::shared_ptr<cairo_surface_t>;
using Pen = std::unique_ptr<cairo_t, decltype(&cairo_destroy)>;

Pixels makePixels(int width, int height);                     // transparent; null when there is no memory
Pixels copyPixels(SDL_Surface& picture, bool premultiplied);  // whether `picture` has premultiplied alpha
Surface surfaceOf(const Pixels& pixels);                      // an SDL surface that shares the memory
inline int widthOf(const Pixels& pixels) { return cairo_image_surface_get_width(pixels.get()); }
inline int heightOf(const Pixels& pixels) { return cairo_image_surface_get_height(pixels.get()); }
inline Pen penOn(const Pixels& pixels) { return {cairo_create(pixels.get()), cairo_destroy}; }

}  // namespace engine
