// What the saved values start with: at the first run, and after the player gives up all progress to play once more.
#pragma once

namespace game {

void writeFirstRunValues();  // all or none; does nothing when they were written before

// Restaurants, money, lives, tasks and kitchenware begin anew. Settings, tutorials seen, downloads, the daily bonus and
// the series of videos stay.
void resetProgress();

}  // namespace game
