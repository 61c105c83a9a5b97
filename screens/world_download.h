// Fetches the kitchen pictures of worlds 2 and 3, which do not come with the game. The download belongs to the game,
// not to the world choice that starts it: it goes on wherever the player goes, and only one runs at a time.
#pragma once

namespace game {

bool worldIsHere(int world);  // its pictures can be shown
void fetchWorld(int world);   // 2 or 3; downloads and unpacks it, then marks it as here
int worldBeingFetched();      // 0 while none is
float fetchedPercent();       // how much of it has been downloaded; 0 while that is unknown

}  // namespace game
