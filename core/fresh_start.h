// Writes the initial saved values at the first run and when the player resets all progress.
#pragma once

namespace game {

inline constexpr int diamondsAtStart = 50;

void writeFirstRunValues();  // does nothing if there is a saved game

// Resets restaurants, money, lives, tasks and kitchenware. Keeps settings, finished tutorials, downloads, the daily
// bonus and the count of watched videos.
void resetProgress();

}  // namespace game
