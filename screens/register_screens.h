// The screens on the way to a kitchen: loading, title, worlds, maps, levels. This fills core/screens.h with every
// screen of the game; who starts the game calls it before the launch.
#pragma once

namespace game {

void registerScreens();

}  // namespace game
