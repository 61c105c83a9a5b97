// How far the player has come in the campaign. A kitchen saves a won stage here; maps and the level screen read it.
#pragma once

namespace game {

inline constexpr int restaurantKeyCount = 25;  // one for each level; with all of them the next restaurant opens
inline constexpr int lastLevel = 25;

int restaurantKeys(int world, int restaurant);
int keysUpTo(int world, int restaurant);  // the sum from the world's first restaurant to this one

// In the current restaurant:
int highestLevel();           // the last one that is open
int starsWon(int level);      // one for each stage won
int nextStage(int level);     // 1..3; 4 when all are won, 0 while the level is locked
bool restaurantFinished();    // all stages are won
void chooseLevel(int level);  // makes its next stage the current one

// Call this when the current stage is won. Saves its coins, diamonds, star and key and unlocks what follows, in one
// transaction. Sets isKeyAnimation to whether a key was earned.
void saveWonStage();
int stageDiamonds();        // the diamonds that the current stage pays
void earnCoins(int coins);  // from a customer; saved at once if the stage has already been won

// The current stage is lost or given up. That costs a life, and the count of stages won in a row, which leads to the
// next mystery box, starts again.
void saveLostStage();

}  // namespace game
