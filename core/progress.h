// How far the player has come in the campaign. A kitchen saves a won stage here; maps and the level screen read it.
#pragma once

namespace game {

inline constexpr int restaurantKeyCount = 25;  // one for each level; with all of them the next restaurant opens
inline constexpr int lastLevel = 25;

int restaurantKeys(int world, int restaurant);

// The current stage is won: saves its stars, its key and what they open, all or nothing. Tells the level screen whether
// a key was earned (isKeyAnimation).
void saveWonStage();

}  // namespace game
