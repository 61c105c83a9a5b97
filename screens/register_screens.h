// Enters all screens of the game, with the kitchens and shops, into the table in core/screens.h. Call it once before
// the game starts.
#pragma once

namespace game {

void registerScreens();

}  // namespace game
