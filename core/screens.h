// Functions that create the game's screens. registerScreens() fills them in at start-up, so that a pop-up or a kitchen
// can open a screen without including its header. In a test, screens that were not registered are not opened.
#pragma once

#include <array>

#include "core/engine_names.h"
#include "engine/layer.h"

namespace game {

struct Screens {
    using Maker = SceneMaker;
    Maker loading;
    Maker title;
    Maker worldChoice;
    std::array<Maker, 4> map;       // by world, 1..3
    Maker levels;                   // the level screen of the current restaurant
    std::array<Maker, 16> kitchen;  // by kitchen number, 1..15
    std::array<Maker, 16> shop;
};

Screens& screens();

inline constexpr float quickFade = 0.25f;
inline constexpr float slowFade = 0.5f;

bool openScreen(const Screens::Maker& maker, float fadeSeconds = quickFade);  // false if it is not registered
bool openKitchen();                                                           // of the current restaurant
bool openShop();

}  // namespace game
