// All coins, diamonds, lives and boosters change hands here: read the saved value, write it changed, mirror it.
#pragma once

#include "core/boosters.h"
#include "core/countdown.h"

namespace game {

inline constexpr int mostLives = 5;

void addCoins(int amount);    // of the current world; may be negative
int coinsOfWorld(int world);  // each world has its own coins
void addDiamonds(int amount);
void addLife(int lives = 1);  // up to mostLives
bool AddCalulatedLife();      // gives back one for every half hour since the last time; false when none is due
void takeLife();              // none is taken while infinite life runs, nor below 0
void loadEconomy();           // the mirrors, from the saved values
int savedLives();
bool infiniteLife();  // false as soon as its period is over
bool mayPlay();       // has a life for the next stage, also one that has just become due
TimeLeft infiniteLifeLeft();
void addInfiniteLife(int minutes);  // starts a period, or makes the running one longer
void endInfiniteLife();
int boosterStock(int booster);
void addBooster(int booster, int amount);  // never below 0
BoosterKind chosenBooster();               // for the next stage, on a start board; one that has run out is none
BoosterKind takeChosenBooster();           // the kitchen uses it up; this ends the choice and counts for its task

}  // namespace game
