#include "core/economy.h"

#include <algorithm>

#include "core/countdown.h"
#include "core/game_state.h"
#include "engine/saved_values.h"
#include "engine/text_format.h"

namespace game {
namespace {

std::string coinsKey() { return format("WorldTotalCoin%d", state().WorldNo); }

void setLives(int lives) {
    saved().setInt("TotalLife", std::clamp(lives, 0, mostLives));
    state().TotalLife = savedLives();
}

}  // namespace

void addCoins(int amount) { state().TotalCoin = saved().addInt(coinsKey(), amount); }
void addDiamonds(int amount) { state().TotalDiamond = saved().addInt("TotalDiamond", amount); }

void addLife(int lives) { setLives(savedLives() + lives); }

// Without a date the day has turned when the clock shows less than the saved moment.
bool AddCalulatedLife() {
    const LocalTime now = localTime();
    const LocalTime last = savedMoment("Life");
    int hours = now.hour - last.hour;
    int minutes = now.minute - last.minute;
    const bool lastHourUnfinished = minutes < 0 || (minutes == 0 && hours > 0);
    if (hours != 0 && lastHourUnfinished) {
        --hours;
        minutes += 60;
    }
    if (now.hour < last.hour) hours += 24;

    const int owed = 2 * hours + (minutes >= lifeMinutes ? 1 : 0);
    if (owed == 0 || (hours == 0 && savedLives() == mostLives)) return false;
    saved().together([owed] {
        saveMoment("Life");
        addLife(owed);
    });
    return true;
}

void takeLife() {
    if (!infiniteLife()) setLives(savedLives() - 1);
}

void loadEconomy() {
    state().TotalDiamond = saved().getInt("TotalDiamond");
    state().TotalCoin = saved().getInt(coinsKey());
    state().TotalLife = savedLives();
}

int savedLives() { return saved().getInt("TotalLife"); }
bool infiniteLife() { return saved().getBool("IsInfiniteLifeStart"); }

void addInfiniteLife(int minutes) {
    GameState& s = state();
    const bool runs = s.LifeMinCount + s.LifeSecCount > 0;
    s.LifeMinCount += runs ? minutes : minutes - 1;
    if (!runs) s.LifeSecCount = 60;
    s.isInfiniteLifeAdd = true;
    saved().together([&] {
        if (runs) saved().setBool("isLifeAddWhenRunningLife", true);
        saved().setInt("LifeTimeValue", s.LifeMinCount + (s.LifeSecCount > 0 ? 1 : 0));  // begun minutes count whole
        saveMoment("InfiniteLife");
    });
}

int boosterStock(int booster) { return saved().getInt(format("BoosterNo%d", booster)); }
void addBooster(int booster, int amount) {
    saved().setInt(format("BoosterNo%d", booster), std::max(0, boosterStock(booster) + amount));
}

int chosenBooster() {
    const int booster = saved().getInt("WhichBooster");
    return boosterStock(booster) > 0 ? booster : NoBooster;
}

int takeChosenBooster() {
    const int booster = chosenBooster();
    saved().together([booster] {
        if (booster != NoBooster) addBooster(booster, -1);
        saved().setInt("WhichBooster", NoBooster);
    });
    return booster;
}

}  // namespace game
