/*
 * Tests the texture cache, mostly without a renderer: pictures are prepared in the background,
 * taken over by nextFrame or finish, and dropped when the cache is over its budget and the scene
 * no longer asks for them.
 */
#include "engine/sdl/textures.h"

#include <gtest/gtest.h>

#include <array>
#include <cstddef>

#include "engine/platform.h"
#include "engine/sdl/lettering.h"

namespace engine {
namespace {

Drawing square(float side) {
    Shape panel;
    panel.area = {side, side};
    return {panel};
}

TEST(Textures, WhatIsAskedForBecomesReadyWhileNobodyWaits) {
    Textures textures(nullptr, 1);
    const Drawing drawing = square(20);
    const CachedPicture& cached = textures.drawing(drawing);
    // Waits for the background work alone; the next frame must then take over the result without a
    // call of finish.
    cached.coming.wait();
    textures.nextFrame();
    EXPECT_TRUE(cached.pixels);
}

TEST(Textures, WhatTheSceneHasLeftBehindMakesRoom) {
    Textures textures(nullptr, 1, 100 * 100 * 4 * 5 / 2);  // a cache for two and a half textures
    // The drawings are equal but separate objects, and the cache has to keep them apart: below,
    // the first loses its pixels while the others keep theirs.
    const std::vector<Drawing> drawings(4, square(98));
    std::vector<CachedPicture*> cached;
    const auto ask = [&](std::size_t number) {
        CachedPicture& asked = textures.drawing(drawings[number]);
        textures.finish(asked);
        return &asked;
    };
    // Three textures of 40000 bytes exceed the budget of 100000, so the one not asked for in the
    // next frames has to go.
    for (std::size_t i = 0; i < 3; ++i) cached.push_back(ask(i));
    for (int frame = 0; frame < 3; ++frame) {
        textures.nextFrame();
        ask(1);
        ask(2);
    }
    EXPECT_FALSE(cached[0]->pixels);
    EXPECT_TRUE(cached[1]->pixels && cached[2]->pixels);
    EXPECT_TRUE(ask(0)->pixels);
    for (int frame = 0; frame < 3; ++frame) {  // more textures than fit into the cache, all in use
        textures.nextFrame();
        for (std::size_t i = 0; i < 4; ++i) EXPECT_TRUE(ask(i)->pixels);
    }
}

TEST(Textures, APictureThatTheGraphicsCardRefusesIsNotShown) {
    // Zeroed memory poses as a renderer. SDL checks what it is given and refuses to create a
    // texture for it.
    alignas(std::max_align_t) std::array<char, 4096> invalid{};
    std::vector<std::string> log;
    platform().log = [&](const std::string& line) { log.push_back(line); };
    Textures textures(reinterpret_cast<SDL_Renderer*>(invalid.data()), 1);
    const Drawing drawing = square(20);
    CachedPicture& cached = textures.drawing(drawing);
    textures.finish(cached);
    EXPECT_EQ(cached.pixelSize, Size{});
    EXPECT_EQ(log.size(), 1u);
    platform() = Platform();
}

TEST(Textures, ATextHasTheSameLinesInWindowsOfEverySize) {
    const std::string text = "Don’t angry any customers and let nobody leaves.";
    const TextStyle style{.size = 15, .width = 200};
    for (const float sharpness : {1.0f, 1.04f, 1.25f, 1.5625f, 2.0f}) {
        Textures textures(nullptr, sharpness);
        CachedPicture& cached = textures.text(text, style);
        textures.finish(cached);
        // The tolerance of 7.5 is less than the height of a line, so a text broken into more or
        // fewer lines would fail.
        EXPECT_NEAR(cached.area.height, textSize(text, style).height, style.size / 2) << sharpness;
    }
}

}  // namespace
}  // namespace engine
