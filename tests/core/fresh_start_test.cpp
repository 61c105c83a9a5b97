/*
 * Checks the values written at the first launch and those left after the player gives up all
 * progress. The first test breaks the writing off halfway in a child process and then goes on with
 * the same file, which must end up complete. The others compare a new player's values with the
 * expected ones, and sort saved keys into those that a reset sets back and those that it must not
 * touch.
 */
#include "core/fresh_start.h"

#include <gtest/gtest.h>
#include <sqlite3.h>

#include <cstdlib>

#include "core/economy.h"
#include "core/restaurant.h"
#include "engine/text_format.h"
#include "tests/engine/own_folder.h"
#include "tests/harness/play.h"

namespace game {
namespace {

// Works on the file through a connection of its own, past saved(). Returns false if the statement
// fails, and closes the connection in that case too.
bool change(const std::string& file, const char* statement) {
    sqlite3* database = nullptr;
    sqlite3_open(file.c_str(), &database);
    const bool done = sqlite3_exec(database, statement, nullptr, nullptr, nullptr) == SQLITE_OK;
    sqlite3_close(database);
    return done;
}

TEST(FreshStart, AFirstRunCutShortStartsAgain) {
    Play play;
    const OwnFolder folder;
    const std::string file = folder.path + "values";
    // Opening the file creates the table that the trigger needs. It is closed again before another
    // connection changes it.
    saved().open(file);
    saved().close();
    // Makes the insertion of TotalLife fail, so the first run breaks off in the middle of its
    // values.
    ASSERT_TRUE(change(file,
                       "CREATE TRIGGER full BEFORE INSERT ON saved_values WHEN NEW.key = 'TotalLife' "
                       "BEGIN SELECT RAISE(ABORT, 'no more room'); END"));
    const auto runUntilTheLives = [&] {
        saved().open(file);
        // EXPECT_EXIT runs this in a child process, so the exit leaves the test itself alive. Code
        // 3 tells this end from others.
        platform().log = [](const std::string&) { std::_Exit(3); };  // the write that fails is the last thing it does
        writeFirstRunValues();
    };
    EXPECT_EXIT(runUntilTheLives(), testing::ExitedWithCode(3), "");
    ASSERT_TRUE(change(file, "DROP TRIGGER full"));

    saved().open(file);
    // A mark set too early would keep the next run from writing the missing values.
    EXPECT_FALSE(saved().getBool("isFirstTime"));
    writeFirstRunValues();
    // Opens the file once more, so that the values checked are those that reached it.
    saved().open(file);
    EXPECT_EQ(savedLives(), 5);
    EXPECT_EQ(saved().getInt("LevelValue1_1_1"), 1);

    // Makes the lives differ from a new player's 5, so that values written again would show as 5
    // instead of 4.
    takeLife();
    writeFirstRunValues();
    saved().setBool("isFirstTime", false);
    writeFirstRunValues();
    EXPECT_EQ(savedLives(), 4) << "a later run writes nothing, even where damage took the mark of the first";
}

TEST(FreshStart, ANewPlayerHasMoneyAndPlainKitchens) {
    Play play;
    EXPECT_EQ(state().TotalCoin, 1000);
    EXPECT_EQ(state().TotalDiamond, diamondsAtStart);
    EXPECT_EQ(state().TotalLife, 5);
    EXPECT_EQ(saved().getInt("BunchCount"), 1);
    EXPECT_TRUE(saved().getBool("isBgSound"));
    for (const Restaurant& each : restaurants()) {
        EXPECT_EQ(saved().getInt(each.key("NoOfPlate")), 2) << each.className;
        EXPECT_EQ(saved().getInt(each.key("GlassMachineValue")), 1) << each.className;
        EXPECT_EQ(saved().getInt(each.ingredientKey(each.ingredients.back())), 1) << each.className;
        EXPECT_EQ(saved().getInt(format("WhichLevel%d_%d", each.world(), each.number())), 1) << each.className;
    }
    EXPECT_EQ(saved().getInt("Burger_ToamtoValue"), 1);
}

TEST(FreshStart, GivingUpProgressKeepsSettingsAndWhatWasLearnt) {
    Play play;
    // Pairs a key with its value after the reset.
    const std::pair<const char*, int> lost[] = {
        {"WhichLevel3_5", 1},  {"LevelValue2_1_7", 0},  {"LevelStarValue1_1_1", 0}, {"LevelValue1_1_1", 1},
        {"KeyValue1_4", 0},    {"WorldTotalCoin2", 0},  {"TotalLife", 5},           {"TotalDiamond", diamondsAtStart},
        {"BoosterNo2", 0},     {"Hotdog_Coffee", 0},    {"ALL_LikeCount", 0},       {"TaskClaimCount51", 0},
        {"Pizza_BiskitNo", 0}, {"Snail_NoOfFrayer", 2}, {"Donut_FruitValue", 1},    {"IsInfiniteLifeStart", 0},
        {"WorldDoneNo", 0},    {"isAllLevelDone", 0},   {"WhichBooster", 0},        {"IsAllLevelDoneAlert1_3_5", 0},
    };
    // IsAllLevelDoneAlert21_1 stays although IsAllLevelDoneAlert1_3_5 goes, so the reset cannot
    // judge by the beginning of a name alone.
    const char* kept[] = {"isTikkiHint",        "isVegetableHint", "isLevel2Download", "DayClaimNo3",
                          "Burger_UnlockItem1", "VideoAdCount",    "AddCount",         "IsAllLevelDoneAlert21_1"};
    // 3 differs from all the values expected after the reset, so a key that was passed over shows
    // up.
    for (const auto& [key, value] : lost) saved().setInt(key, 3);
    for (const char* key : kept) saved().setInt(key, 3);
    saved().setBool("isBgSound", false);
    // Starts away from world 1, to show that the reset leads back there and refreshes the mirror
    // in state().
    state().WorldNo = 3;

    resetProgress();

    for (const auto& [key, value] : lost) EXPECT_EQ(saved().getInt(key), value) << key;
    for (const char* key : kept) EXPECT_EQ(saved().getInt(key), 3) << key;
    EXPECT_FALSE(saved().getBool("isBgSound"));
    EXPECT_EQ(state().WorldNo, 1);
    // Unlike a new player, who gets 1000 coins, one who starts over has none.
    EXPECT_EQ(state().TotalCoin, 0);
    EXPECT_EQ(state().TotalDiamond, diamondsAtStart);
}

}  // namespace
}  // namespace game
