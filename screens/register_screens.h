// Fills core/screens.h with the screens around the kitchen; the program calls it before the launch.
#pragma once

namespace game {

void registerScreens();

}  // namespace game
