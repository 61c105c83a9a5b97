/*
 * Writes values into the saved store, calls the game's functions for money, lives, boosters and
 * tasks, and compares the store with its mirror in state(). Numbers outside their range are put in
 * on purpose, as the functions have to bring them back into it before they count. The last two
 * tests guard the saved names of the restaurants and the paths of their pictures.
 */
#include "core/economy.h"

#include <gtest/gtest.h>

#include <limits>

#include "core/fresh_start.h"
#include "core/restaurant.h"
#include "core/tasks.h"
#include "engine/files.h"
#include "engine/text_format.h"
#include "tests/harness/play.h"

namespace game {
namespace {

TEST(Economy, MoneyAndLivesAreSavedAndMirrored) {
    Play play;
    // Coins are kept by world, so the world is set before loadEconomy fills the mirror. 1000 + 250
    // then go to WorldTotalCoin2, while WorldTotalCoin1 keeps its 1000.
    state().WorldNo = 2;
    loadEconomy();
    addCoins(250);
    addDiamonds(-30);
    EXPECT_EQ(state().TotalCoin, 1250);
    EXPECT_EQ(saved().getInt("WorldTotalCoin2"), 1250);
    EXPECT_EQ(saved().getInt("WorldTotalCoin1"), 1000);
    EXPECT_EQ(state().TotalDiamond, diamondsAtStart - 30);

    addLife();
    EXPECT_EQ(state().TotalLife, 5) << "five at most";
    // Takes two more lives than the five there are.
    for (int i = 0; i < 7; ++i) takeLife();
    EXPECT_EQ(savedLives(), 0) << "and none below 0";
    addLife(2);
    addInfiniteLife(10);
    takeLife();
    EXPECT_EQ(state().TotalLife, 2) << "infinite life costs none";
    // The last minute is exclusive: exactly 10 minutes after the start a life costs again, and 2 -
    // 1 leaves 1.
    play.clock.minute += 10;
    takeLife();
    EXPECT_EQ(state().TotalLife, 1) << "its time is over";

    addBooster(DoubleCoin, 1);
    // Taking 2 from a stock of 1 leaves 0, not -1.
    addBooster(DoubleCoin, -2);
    EXPECT_EQ(boosterStock(DoubleCoin), 0);
}

TEST(Economy, NumbersChangedByHandCountWithinTheirRange) {
    Play play;
    saved().setInt("WorldTotalCoin1", -50);
    saved().setInt("TotalDiamond", -50);
    saved().setInt("TotalLife", 99);
    saved().setInt("BoosterNo2", -4);
    loadEconomy();
    EXPECT_EQ(state().TotalCoin, 0);
    EXPECT_EQ(state().TotalLife, maxLives);
    // The saved -50 has to count as 0 before the 3 are added, or -47 would be left.
    addDiamonds(3);
    EXPECT_EQ(state().TotalDiamond, 3);
    addBooster(DoubleCoin, 1);
    EXPECT_EQ(boosterStock(DoubleCoin), 1);
    constexpr int most = std::numeric_limits<int>::max();
    // One more would overflow the int, so the stock has to stay at the largest value.
    saved().setInt("BoosterNo2", most);
    addBooster(DoubleCoin, 1);
    EXPECT_EQ(boosterStock(DoubleCoin), most);
    // The 99 lives saved above count as maxLives before one is taken.
    takeLife();
    EXPECT_EQ(savedLives(), maxLives - 1);

    addBooster(7, 1);
    // 7 is no booster, so choosing it yields NoBooster and starts no double coins.
    saved().setInt("WhichBooster", 7);
    EXPECT_EQ(takeChosenBooster(), NoBooster);
    EXPECT_EQ(saved().getInt("DoubleCoinCount"), 0);
}

TEST(Tasks, CountersAnnounceTheirGoalsAndStopAtTheLast) {
    Play play;
    struct Case {
        int task;
        const char* counter;
        std::array<int, 3> goals;
    };
    const Case cases[] = {
        {1, "Burger_BurgerCount", {400, 900, 1500}},        {5, "Hotdog_Coffee", {100, 300, 600}},
        {31, "Pancake_PancakeCount", {500, 1100, 1800}},    {33, "Pancake_CakeCount", {75, 175, 300}},
        {45, "DuckConfit_CroissantCount", {100, 225, 375}}, {CustomersTask, "ALL_CustomerCount", {3000, 7000, 12000}},
        {LikesTask, "ALL_LikeCount", {400, 900, 1500}},     {UltraCookerTask, "UltraCookerCount", {10, 25, 45}},
    };
    for (const Case& each : cases) {
        SCOPED_TRACE(each.counter);
        const std::string done = format("isTaskDone%d", each.task);
        const std::string told = format("Alert_Open%d", each.task);
        for (const int goal : each.goals) {
            // Two below the goal, so that the first call must not reach it and the second must:
            // for 400 the counter goes 398, 399, 400.
            saved().setInt(each.counter, goal - 2);
            saved().setBool(done, false);
            // Starts as already told, because reaching a goal has to clear this mark for the new
            // goal to be announced.
            saved().setBool(told, true);
            countForTask(each.task);
            EXPECT_FALSE(saved().getBool(done));
            countForTask(each.task);
            EXPECT_TRUE(saved().getBool(done));
            EXPECT_FALSE(saved().getBool(told));
        }
        // The counter stands at the last goal by now, and a further call must not move it: 1500
        // stays 1500.
        countForTask(each.task);
        EXPECT_EQ(saved().getInt(each.counter), each.goals[2]);
    }
}

TEST(Restaurant, ItsSavedNamesNeverChange) {
    std::string names;
    for (const Restaurant& each : restaurants()) {
        names += each.sideKey();
        for (const std::string& item : each.ingredients) names += each.ingredientKey(item);
        for (const std::string& counter : each.counters) names += counter;
        for (const std::string& hint : each.hints) names += hint;
    }
    // Folds the names into one number that depends on their letters and their order: "ab" gives
    // 97, then 31 * 97 + 98 = 3105. Unsigned arithmetic wraps around on overflow, and the cast
    // keeps letters from counting as negative, so the sum is the same on all platforms.
    std::uint32_t sum = 0;
    for (const char letter : names) sum = 31 * sum + static_cast<unsigned char>(letter);
    EXPECT_EQ(sum, 1357944516U) << "players would lose upgrades, tasks or lessons";
}

TEST(Restaurant, ItsPicturesLieInTheArchiveOfItsWorld) {
    Play play;
    // In the world that Play starts in, the bare file name is enough. World 3 puts its unzipped
    // folder and the folder of the restaurant in front, and shop pictures lie one folder deeper.
    EXPECT_EQ(kitchenFile("bu_bun.png"), "bu_bun.png");
    state().WorldNo = 3;
    state().MainLevelNumber = 4;
    EXPECT_EQ(currentRestaurant().className, "SteakTartare");
    EXPECT_EQ(kitchenFile("se_raw.png"), writablePath() + "UnzipWorld3/World3_Res/Steak tartare/se_raw.png");
    EXPECT_EQ(shopFile("se_upgrade1_1.png"),
              writablePath() + "UnzipWorld3/World3_Res/Steak tartare/upgrade/se_upgrade1_1.png");
}

}  // namespace
}  // namespace game
