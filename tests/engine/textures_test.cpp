#include "engine/sdl/textures.h"

#include <gtest/gtest.h>

namespace engine {
namespace {

struct Shown : testing::Test {
    Surface screen{SDL_CreateRGBSurfaceWithFormat(0, 10, 10, 32, SDL_PIXELFORMAT_ARGB8888)};
    std::unique_ptr<SDL_Renderer, decltype(&SDL_DestroyRenderer)> renderer{SDL_CreateSoftwareRenderer(screen.get()),
                                                                           SDL_DestroyRenderer};

    static Drawing square(float side) {
        Shape panel;
        panel.area = {side, side};
        return {panel};
    }
};

TEST_F(Shown, WhatIsAskedForBecomesReadyWhileNobodyWaits) {
    Textures textures(renderer.get(), 1);
    const Drawing drawing = square(20);
    const Painted& painted = textures.drawing(drawing);
    painted.coming.wait();
    textures.nextFrame();
    EXPECT_TRUE(painted.texture);
}

TEST_F(Shown, WhatTheSceneHasLeftBehindMakesRoom) {
    Textures textures(renderer.get(), 1, 100 * 100 * 4 * 5 / 2);  // for two and a half
    const std::vector<Drawing> drawings(4, square(98));
    std::vector<Painted*> painted;
    const auto ask = [&](std::size_t number) {
        Painted& asked = textures.drawing(drawings[number]);
        textures.finish(asked);
        return &asked;
    };
    for (std::size_t i = 0; i < 3; ++i) painted.push_back(ask(i));
    for (int frame = 0; frame < 3; ++frame) {
        textures.nextFrame();
        ask(1);
        ask(2);
    }
    EXPECT_FALSE(painted[0]->texture);
    EXPECT_TRUE(painted[1]->texture && painted[2]->texture);
    EXPECT_TRUE(ask(0)->texture);
    for (int frame = 0; frame < 3; ++frame) {  // more than there is room for, but all of it is needed
        textures.nextFrame();
        for (std::size_t i = 0; i < 4; ++i) EXPECT_TRUE(ask(i)->texture);
    }
}

}  // namespace
}  // namespace engine
