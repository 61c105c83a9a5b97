// The player's coins, diamonds, lives and boosters. Every change is saved at once and copied to the shared state.
#pragma once

#include "core/boosters.h"
#include "core/countdown.h"

namespace game {

inline constexpr int maxLives = 5;

void addCoins(int amount);    // in the current world; the amount may be negative
int coinsOfWorld(int world);  // each world has its own coins
void addDiamonds(int amount);
void addLife(int lives = 1);  // up to maxLives
bool AddCalulatedLife();      // gives back one life for every half hour that has passed; false when none is due
void takeLife();              // takes none while infinite life runs
void loadEconomy();           // copies the saved values to the shared state
int savedLives();
bool infiniteLife();  // false as soon as its period is over
bool mayPlay();       // a life is left for the next stage, or infinite life runs; first gives back lives that are due
TimeLeft infiniteLifeLeft();
void addInfiniteLife(int minutes);  // starts a period, or makes the running one longer
void endInfiniteLife();
int boosterStock(int booster);
void addBooster(int booster, int amount);  // never below 0
BoosterKind chosenBooster();               // the player's choice for the next stage; NoBooster if none is in stock
BoosterKind takeChosenBooster();           // uses it up, counts that for its task and clears the choice

}  // namespace game
