#include "core/progress.h"

#include "core/game_state.h"
#include "core/stage_rules.h"
#include "engine/saved_values.h"

namespace game {

namespace {

void raise(const std::string& key) { saved().setInt(key, saved().getInt(key) + 1); }

void openFirstLevel(int world, int restaurant) {
    saved().setInt(format("LevelValue%d_%d_%d", world, restaurant, 1), 1);
}

void openNextLevel(int world, int restaurant) {
    const std::string highest = format("WhichLevel%d_%d", world, restaurant);
    raise(highest);
    state().OpenLevelNumber = saved().getInt(highest);
    saved().setInt(format("LevelValue%d_%d_%d", world, restaurant, state().OpenLevelNumber), 1);
}

void openWhatFollows(int world, int restaurant) {
    if (restaurant < 5) {
        openFirstLevel(world, restaurant + 1);
    } else if (world < 3) {
        openFirstLevel(world + 1, 1);
        raise("WorldDoneNo");
    } else {
        saved().setBool("isAllLevelDone", true);
    }
}

}  // namespace

int restaurantKeys(int world, int restaurant) { return saved().getInt(format("KeyValue%d_%d", world, restaurant)); }

void saveWonStage() {
    const int world = state().WorldNo;
    const int restaurant = state().MainLevelNumber;
    const int level = state().LevelNumber;
    const bool earnsKey = currentStageRule().key && restaurantKeys(world, restaurant) < restaurantKeyCount;

    saved().together([&] {
        if (state().SubLevelNumber == 1 && level < lastLevel) openNextLevel(world, restaurant);
        raise(format("LevelStarValue%d_%d_%d", world, restaurant, level));
        raise(format("LevelValue%d_%d_%d", world, restaurant, level));
        if (!earnsKey) return;
        raise(format("KeyValue%d_%d", world, restaurant));
        if (restaurantKeys(world, restaurant) == restaurantKeyCount) openWhatFollows(world, restaurant);
    });
    state().isKeyAnimation = earnsKey;
}

}  // namespace game
