/*
 * Fills the saved values for a new game. writeFirstRunValues() and resetProgress() both go through
 * writeCampaign(), which sets world, restaurant, kitchenware, task and booster values; the first
 * run adds settings, daily bonus, download and hint values around it. Each of them writes in one
 * transaction, and the reset afterwards refreshes state(), which would otherwise hold the old
 * totals.
 */
#include "core/fresh_start.h"

#include <initializer_list>

#include "core/economy.h"
#include "core/game_state.h"
#include "core/restaurant.h"
#include "core/reward_video.h"
#include "core/tasks.h"
#include "engine/saved_values.h"
#include "engine/text_format.h"

namespace game {
namespace {

constexpr int worlds = 3;
constexpr int levels = 25;

// The type of the value picks the overload: true or false goes to setBool(), a number to setInt().
void write(std::initializer_list<const char*> keys, int value) {
    for (const char* key : keys) saved().setInt(key, value);
}

void write(std::initializer_list<const char*> keys, bool value) {
    for (const char* key : keys) saved().setBool(key, value);
}

void writeWorld(int world, int coins) {
    saved().setInt(format("WorldTotalCoin%d", world), coins);
    saved().setBool(format("IsShowWorldDoneAlert%d", world), false);
    saved().setBool(format("isUpgradeFirstTime%d", world), false);
    saved().setBool(format("isUpgradeJuicerIndication%d", world), false);
}

// Writes 53 values for one restaurant: three of its own and two for each of 25 levels.
void writeProgress(int world, int number) {
    saved().setInt(format("WhichLevel%d_%d", world, number), 1);
    saved().setInt(format("KeyValue%d_%d", world, number), 0);
    saved().setBool(format("IsAllLevelDoneAlert1_%d_%d", world, number), false);
    for (int level = 1; level <= levels; ++level) {
        saved().setInt(format("LevelValue%d_%d_%d", world, number, level), 0);
        saved().setInt(format("LevelStarValue%d_%d_%d", world, number, level), 0);
    }
}

void writeKitchenware(const Restaurant& each) {
    saved().setInt(each.key("NoOfPlate"), 2);
    saved().setInt(each.key("NoOfFrayer"), 2);
    saved().setInt(each.key("GlassMachineValue"), 1);
    saved().setInt(each.key("NoOfGlassUpgade"), 1);
    saved().setInt(each.key("DecorationNo"), 0);
    saved().setInt(each.sideKey(), 0);
    for (const std::string& item : each.ingredients) saved().setInt(each.ingredientKey(item), 1);
}

// The values that the first run and a progress reset both write.
void writeCampaign(int coinsPerWorld) {
    write({"WorldNo"}, 1);
    write({"TotalDiamond"}, diamondsAtStart);
    write({"TotalLife"}, 5);
    write({"WorldDoneNo", "WhichBooster", "MistyLevelNo"}, 0);
    for (const char* moment : {"Life", "InfiniteLife", "VideoAd"}) forgetMoment(moment);
    write({"isLifeAddWhenRunningLife", "IsInfiniteLifeStart", "isRewardTimerStart"}, false);
    write({"isAllLevelDone", "isAllLevelShow"}, false);

    for (int world = 1; world <= worlds; ++world) writeWorld(world, coinsPerWorld);
    for (const Restaurant& each : restaurants()) {
        writeProgress(each.world(), each.number());
        writeKitchenware(each);
    }
    // Must follow the loop, which has set this value to 0. It also marks a saved game for
    // writeFirstRunValues(), even after a reset.
    saved().setInt(format("LevelValue%d_%d_%d", 1, 1, 1), 1);

    resetTasks();
    // Taking away the present stock leaves 0: a stock of 4 gets -4.
    for (const Booster& each : boosters) addBooster(each.kind, -boosterStock(each.kind));
}

}  // namespace

void writeFirstRunValues() {
    const bool hasLevels = saved().getInt("LevelValue1_1_1") > 0;  // a damaged file may lack only "isFirstTime"
    // Either sign is enough to leave the store untouched, so a second call changes nothing.
    if (saved().getBool("isFirstTime") || hasLevels) return;
    saved().transaction([] {
        write({"isFirstTime", "isSound", "isBgSound"}, true);
        writeCampaign(1000);
        write({"VideoAdCount", "BunchCount"}, 1);
        write({"AddCount", "LifeTimeValue", "StoreDate"}, 0);
        write({"BonusStoreDate", "BonusStoreMonth", "GiftBonusCount", "DailyPogressValue"}, 0);
        write({"isBonusReset", "isToadayBonus"}, false);
        setVideoRewardDue(false);
        for (int box = 1; box <= 4; ++box) saved().setInt(format("DailyGiftGet%d", box), 0);
        for (int day = 1; day <= 7; ++day) saved().setInt(format("DayClaimNo%d", day), 0);
        for (int world = 2; world <= worlds; ++world) saved().setBool(format("isLevel%dDownload", world), false);
        // Only the first run clears the hints; a reset leaves those already seen as they are.
        for (const Restaurant& each : restaurants()) {
            for (const std::string& hint : each.hints) saved().setBool(hint, false);
        }
    });
}

void resetProgress() {
    // A reset gives no coins, where the first run gives 1000 in each world.
    saved().transaction([] { writeCampaign(0); });
    state().DoneLevelCount = 0;
    // WorldNo comes first because loadEconomy() uses it to choose which world's coins to copy.
    state().WorldNo = saved().getInt("WorldNo");
    loadEconomy();
}

}  // namespace game
