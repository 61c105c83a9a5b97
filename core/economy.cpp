/*
 * Keeps money, lives and boosters in the saved values and mirrors coins, diamonds and lives in
 * state() after each change. Changes to the number of lives go through setLives(), which holds
 * them within 0 and maxLives. Returned lives and infinite life depend on saved moments, and they
 * are brought up to date when a caller asks, as in mayPlay().
 */
#include "core/economy.h"

#include <algorithm>

#include "core/game_state.h"
#include "engine/saved_values.h"
#include "engine/text_format.h"

namespace game {
namespace {

std::string coinsKey(int world) { return format("WorldTotalCoin%d", world); }

void setLives(int lives) {
    saved().setInt("TotalLife", std::clamp(lives, 0, maxLives));
    state().TotalLife = savedLives();
}

// A period of at most 1440 minutes can end, because secondsSince() never returns more than one
// day.
int infiniteLifeMinutes() { return saved().getIntWithin("LifeTimeValue", 0, 24 * 60); }  // of the whole period

}  // namespace

void addCoins(int amount) { state().TotalCoin = saved().addInt(coinsKey(state().WorldNo), amount); }
int coinsOfWorld(int world) { return saved().getCount(coinsKey(world)); }
void addDiamonds(int amount) { state().TotalDiamond = saved().addInt("TotalDiamond", amount); }

void addLife(int lives) { setLives(savedLives() + lives); }

bool AddCalulatedLife() {
    // 65 minutes are 3900 s, and 3900 / 1800 gives two lives. setLives() cuts any surplus.
    const int owed = secondsSince("Life").value_or(0) / (lifeMinutes * 60);
    if (owed == 0 || (owed == 1 && savedLives() == maxLives)) return false;
    saved().transaction([owed] {
        // Restarting the moment keeps the same half hours from being paid twice.
        saveMoment("Life");
        addLife(owed);
    });
    return true;
}

void takeLife() {
    if (!infiniteLife()) setLives(savedLives() - 1);
}

void loadEconomy() {
    state().TotalDiamond = saved().getCount("TotalDiamond");
    state().TotalCoin = coinsOfWorld(state().WorldNo);
    state().TotalLife = savedLives();
}

int savedLives() { return saved().getIntWithin("TotalLife", 0, maxLives); }

bool infiniteLife() {
    if (!saved().getBool("IsInfiniteLifeStart")) return false;
    if (!infiniteLifeLeft().over()) return true;
    endInfiniteLife();
    return false;
}

bool mayPlay() {
    AddCalulatedLife();
    return savedLives() > 0 || infiniteLife();
}

TimeLeft infiniteLifeLeft() { return timeLeft("InfiniteLife", infiniteLifeMinutes()); }

void addInfiniteLife(int minutes) {
    const bool runs = !infiniteLifeLeft().over();
    saved().transaction([&] {
        saved().setBool("IsInfiniteLifeStart", true);
        // A running period keeps its start and grows in length: 60 minutes with 20 passed, plus
        // 30, become 90 with 70 left.
        saved().setInt("LifeTimeValue", runs ? infiniteLifeMinutes() + minutes : minutes);
        if (!runs) saveMoment("InfiniteLife");
    });
}

// A length of 0 makes infiniteLifeLeft() report over, so the saved moment need not be cleared.
void endInfiniteLife() {
    saved().transaction([] {
        saved().setBool("IsInfiniteLifeStart", false);
        saved().setInt("LifeTimeValue", 0);
    });
}

int boosterStock(int booster) { return saved().getCount(format("BoosterNo%d", booster)); }
void addBooster(int booster, int amount) { saved().addInt(format("BoosterNo%d", booster), amount); }

BoosterKind chosenBooster() {
    const int chosen = saved().getInt("WhichBooster");
    for (const Booster& each : boosters)
        if (each.kind == chosen && boosterStock(chosen) > 0) return each.kind;
    return NoBooster;
}

BoosterKind takeChosenBooster() {
    const BoosterKind chosen = chosenBooster();
    saved().transaction([chosen] {
        // Without a usable choice the loop matches nothing, and only the saved choice is cleared.
        for (const Booster& each : boosters) {
            if (each.kind != chosen) continue;
            addBooster(chosen, -1);
            countForTask(each.task);
        }
        saved().setInt("WhichBooster", NoBooster);
    });
    return chosen;
}

}  // namespace game
