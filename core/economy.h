// All coins, diamonds, lives and boosters change hands here: read the saved value, write it changed, mirror it.
#pragma once

namespace game {

void addCoins(int amount);  // of the current world; may be negative
void addDiamonds(int amount);
void addLife(int lives = 1);  // up to five in all
void takeLife();              // none is taken while infinite life runs, nor below 0
void loadEconomy();           // the mirrors, from the saved values
int savedLives();
bool infiniteLife();
int boosterStock(int booster);
void addBooster(int booster, int amount);  // never below 0

}  // namespace game
