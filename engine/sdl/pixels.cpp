#include "engine/sdl/pixels.h"

#include <sys/mman.h>

namespace engine {

// Kept apart from the heap, the memory returns to the system as soon as the picture is dropped. All of it is there from
// the start: it would otherwise be fetched, slowly, when the picture is first shown.
Pixels makePixels(int width, int height) {
    const int stride = cairo_format_stride_for_width(CAIRO_FORMAT_ARGB32, width);
    const std::size_t bytes = static_cast<std::size_t>(stride) * static_cast<std::size_t>(height);
    void* memory = mmap(nullptr, bytes, PROT_READ | PROT_WRITE, MAP_PRIVATE | MAP_ANONYMOUS | MAP_POPULATE, -1, 0);
    if (memory == MAP_FAILED) return nullptr;
    return {cairo_image_surface_create_for_data(static_cast<unsigned char*>(memory), CAIRO_FORMAT_ARGB32, width, height,
                                                stride),
            [memory, bytes](cairo_surface_t* surface) {
                cairo_surface_finish(surface);
                cairo_surface_destroy(surface);
                munmap(memory, bytes);
            }};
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
