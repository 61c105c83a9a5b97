// The life of the game from its start to its end, the same on the desktop and in the phone's library.
#pragma once

#include "core/engine_names.h"
#include "engine/view.h"

namespace game {

void createGame();                // from now on the activity may call it
bool startGame(const ViewPlan&);  // the launch; false without a display to open a window on
void closeGame();

}  // namespace game
