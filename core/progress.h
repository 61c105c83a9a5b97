// How far the player has come in the campaign. A kitchen saves a won stage here; maps and the level screen read it.
#pragma once

namespace game {

inline constexpr int restaurantKeyCount = 25;  // one for each level; with all of them the next restaurant opens
inline constexpr int lastLevel = 25;

int restaurantKeys(int world, int restaurant);
int keysUpTo(int world, int restaurant);  // of its restaurants from the first to this one

// In the current restaurant:
int highestLevel();           // that is open
int starsWon(int level);      // a star for each stage
int nextStage(int level);     // to play: 1..3, 4 when all are won, 0 while the level is locked
void chooseLevel(int level);  // its next stage becomes the current one

// The current stage is won: saves its coins and diamonds, its stars, its key and what they open, all or nothing. Tells
// the level screen whether a key was earned (isKeyAnimation).
void saveWonStage();
int stageDiamonds();        // that the current stage pays
void earnCoins(int coins);  // from a customer; those that land when the stage is won already are paid at once

// The current stage is lost or given up: that costs a life and the row of won stages that leads to the next mystery
// box.
void saveLostStage();

}  // namespace game
