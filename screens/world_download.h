// Downloads the kitchen pictures of worlds 2 and 3, which are not part of the game's package. A download continues when
// the player leaves the world choice. Only one runs at a time.
#pragma once

namespace game {

bool worldIsHere(int world);  // whether its pictures are installed; always true for world 1
void fetchWorld(int world);   // starts to download and unpack world 2 or 3
int worldBeingFetched();      // 0 if no download is running
float fetchedPercent();       // of the download; 0 while its size is unknown

}  // namespace game
