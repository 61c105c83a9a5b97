#include "engine/sdl/pixels.h"

#include <sys/mman.h>

namespace engine {

// The memory is mapped apart from the heap, so that it returns to the system when the picture is dropped. MAP_POPULATE
// fetches all of it at once. Otherwise it would be fetched, slowly, when the picture is first shown.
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

Pixels copyPixels(SDL_Surface& picture, bool premultiplied) {
    Pixels copy = makePixels(picture.w, picture.h);
    if (!copy) return nullptr;
    // SDL multiplies colours by their alpha when it blends them onto transparent pixels.
    SDL_SetSurfaceBlendMode(&picture, premultiplied ? SDL_BLENDMODE_NONE : SDL_BLENDMODE_BLEND);
    SDL_BlitSurface(&picture, nullptr, surfaceOf(copy).get(), nullptr);
    cairo_surface_mark_dirty(copy.get());
    return copy;
}

Surface surfaceOf(const Pixels& pixels) {
    cairo_surface_flush(pixels.get());
    return Surface(SDL_CreateRGBSurfaceWithFormatFrom(
        cairo_image_surface_get_data(pixels.get()), widthOf(pixels), heightOf(pixels), 32,
        cairo_image_surface_get_stride(pixels.get()), SDL_PIXELFORMAT_ARGB8888));
}

}  // namespace engine
