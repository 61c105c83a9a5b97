/*
 * Draws the same clipped fills with an SDL software renderer and with the in-memory canvas and
 * demands that both give identical pixels.
 */
#include "engine/sdl/gpu_canvas.h"

#include <gtest/gtest.h>

#include "engine/sdl/memory_canvas.h"

namespace engine {
namespace {

TEST(GpuCanvas, ClipsTheSamePixelsAsMemoryCanvas) {
    const Size size{40, 30};
    const Pixels drawn = makePixels(40, 30);
    const Surface surface = surfaceOf(drawn);
    const std::unique_ptr<SDL_Renderer, decltype(&SDL_DestroyRenderer)> renderer(
        SDL_CreateSoftwareRenderer(surface.get()), SDL_DestroyRenderer);
    GpuCanvas gpu(renderer.get(), size, 1);
    MemoryCanvas memory(size, 1);
    // The edges are fractions on purpose, so both canvases must round alike: the first area ends
    // at x = 16.1 and y = 13.1.
    for (const Rect area : {Rect{10.9f, 5.2f, 5.2f, 7.9f}, {3.4f, 8.8f, 20.3f, 4.4f}}) {
        for (Canvas* canvas : {static_cast<Canvas*>(&gpu), static_cast<Canvas*>(&memory)}) {
            canvas->clear();
            canvas->clip(area);
            canvas->fill({255, 0, 0, 255});
            canvas->clip(std::nullopt);
        }
        // SDL may queue drawing commands, so they are flushed before the pixels are read straight
        // from the surface.
        SDL_RenderFlush(renderer.get());
        const Surface expected = surfaceOf(memory.pixels());
        const auto* one = static_cast<const Uint32*>(surface->pixels);
        const auto* other = static_cast<const Uint32*>(expected->pixels);
        EXPECT_TRUE(std::equal(one, one + 40 * 30, other)) << area.x;
    }
}

}  // namespace
}  // namespace engine
