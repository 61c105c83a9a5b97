#include "engine/sdl/pixels.h"

#include <cstring>

namespace engine {

Pixels makePixels(int width, int height) {
    Pixels made(cairo_image_surface_create(CAIRO_FORMAT_ARGB32, width, height), cairo_surface_destroy);
    if (cairo_surface_status(made.get()) != CAIRO_STATUS_SUCCESS) return nullptr;
    // The system hands out memory when it is first touched. That takes so long that it must not happen when the picture
    // is first shown.
    const auto bytes = static_cast<std::size_t>(cairo_image_surface_get_stride(made.get())) * heightOf(made);
    std::memset(cairo_image_surface_get_data(made.get()), 0, bytes);
    return made;
}

Pixels copyPixels(SDL_Surface& picture, bool multiplied) {
    Pixels copy = makePixels(picture.w, picture.h);
    if (!copy) return nullptr;
    // Blended with nothing, colours are multiplied by their opacity.
    SDL_SetSurfaceBlendMode(&picture, multiplied ? SDL_BLENDMODE_NONE : SDL_BLENDMODE_BLEND);
    SDL_BlitSurface(&picture, nullptr, viewOf(copy).get(), nullptr);
    cairo_surface_mark_dirty(copy.get());
    return copy;
}

Surface viewOf(const Pixels& pixels) {
    cairo_surface_flush(pixels.get());
    return Surface(SDL_CreateRGBSurfaceWithFormatFrom(
        cairo_image_surface_get_data(pixels.get()), widthOf(pixels), heightOf(pixels), 32,
        cairo_image_surface_get_stride(pixels.get()), SDL_PIXELFORMAT_ARGB8888));
}

}  // namespace engine
