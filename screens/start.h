// Starts and ends the game, for the desktop program and the phone library.
#pragma once

#include "core/engine_names.h"
#include "engine/view.h"

namespace game {

void createGame();                // afterwards the activity may call the game
bool startGame(const ViewPlan&);  // false if no window can be opened
void closeGame();

}  // namespace game
