/*
 * Keeps the campaign's progress as saved numbers, with keys built from world, restaurant and
 * level. A level is chosen first, which puts its next stage into the state; saveWonStage then
 * reads that stage, pays for it, raises the counts and unlocks what follows. The functions that
 * take only a level use the state's world and restaurant, so these must be set before the call.
 */
#include "core/progress.h"

#include "core/economy.h"
#include "core/game_state.h"
#include "core/stage_rules.h"
#include "engine/saved_values.h"
#include "engine/text_format.h"

namespace game {
namespace {

// Level 7 of restaurant 2 in world 1 gives "LevelValue1_2_7" for the value "LevelValue".
std::string levelKey(const char* value, int level) {
    return format("%s%d_%d_%d", value, state().WorldNo, state().MainLevelNumber, level);
}

std::string highestKey() { return format("WhichLevel%d_%d", state().WorldNo, state().MainLevelNumber); }

int withBooster(int coins) { return state().isDoubleCoinBoosterActive ? 2 * coins : coins; }

void raise(const std::string& key) { saved().addInt(key, 1); }

void openFirstLevel(int world, int restaurant) {
    saved().setInt(format("LevelValue%d_%d_%d", world, restaurant, 1), 1);
}

void openNextLevel() {
    // The next line reads highestLevel() again and depends on this write: from 3, this stores 4,
    // and then level 4 is opened at stage 1.
    saved().setInt(highestKey(), highestLevel() + 1);
    saved().setInt(levelKey("LevelValue", highestLevel()), 1);
}

// Restaurant 5 of world 1 opens restaurant 1 of world 2 and raises "WorldDoneNo"; restaurant 5 of
// world 3 has no successor and sets the final flag instead.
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

int restaurantKeys(int world, int restaurant) {
    return saved().getIntWithin(format("KeyValue%d_%d", world, restaurant), 0, restaurantKeyCount);
}

int keysUpTo(int world, int restaurant) {
    int sum = 0;
    for (int each = 1; each <= restaurant; ++each) sum += restaurantKeys(world, each);
    return sum;
}

int highestLevel() { return saved().getIntWithin(highestKey(), 1, lastLevel); }
int starsWon(int level) { return saved().getIntWithin(levelKey("LevelStarValue", level), 0, 3); }
int nextStage(int level) { return saved().getIntWithin(levelKey("LevelValue", level), 0, 4); }

bool restaurantFinished() {
    for (int level = 1; level <= lastLevel; ++level)
        if (starsWon(level) < 3) return false;
    return true;
}

void chooseLevel(int level) {
    // LevelNumber and Getno must both name the chosen level.
    state().LevelNumber = state().Getno = level;
    state().SubLevelNumber = nextStage(level);
}

int stageDiamonds() { return state().SubLevelNumber; }

void saveWonStage() {
    const int world = state().WorldNo;
    const int restaurant = state().MainLevelNumber;
    const int level = state().LevelNumber;
    // Decided before the transaction raises the count: with 24 keys this is true, but after the
    // raise to 25 the same test would be false.
    const bool earnsKey = currentStageRule().key && restaurantKeys(world, restaurant) < restaurantKeyCount;

    // The doubled total goes back into the state, so what is saved and what the state holds agree.
    state().TotalLocalCoin = withBooster(state().TotalLocalCoin);
    saved().transaction([&] {
        addCoins(state().TotalLocalCoin);
        addDiamonds(stageDiamonds());
        // Winning stage 1 is enough to open the next level; stages 2 and 3 may be won later.
        if (state().SubLevelNumber == 1 && level < lastLevel) openNextLevel();
        raise(levelKey("LevelStarValue", level));
        raise(levelKey("LevelValue", level));
        if (!earnsKey) return;
        raise(format("KeyValue%d_%d", world, restaurant));
        // Reads the count just raised, so what follows is opened on the step from 24 keys to 25.
        if (restaurantKeys(world, restaurant) == restaurantKeyCount) openWhatFollows(world, restaurant);
    });
    state().isKeyAnimation = earnsKey;
}

void earnCoins(int coins) {
    // Before the win, coins are only summed, because saveWonStage doubles the whole sum. Later
    // coins are doubled singly: with the booster, a sum of 100 becomes 200, and 20 more add 40,
    // giving 240.
    if (state().isLevelDone) addCoins(coins = withBooster(coins));
    state().TotalLocalCoin += coins;
}

void saveLostStage() {
    saved().transaction([] {
        saved().setInt("MistyLevelNo", 0);
        takeLife();
    });
}

}  // namespace game
