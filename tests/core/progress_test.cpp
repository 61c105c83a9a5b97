/*
 * Wins single stages and checks what that opens: the next stage, the next level, the next
 * restaurant or the next world. Keys drive the larger steps, so the second test starts two keys
 * short of a full restaurant and wins them one at a time.
 */
#include "core/progress.h"

#include <gtest/gtest.h>

#include "engine/text_format.h"
#include "tests/harness/play.h"

namespace game {
namespace {

// saveWonStage takes the stage from state(), so both numbers are set first. World and restaurant
// stay as the test chose them.
void winStage(int level, int stage) {
    state().LevelNumber = level;
    state().SubLevelNumber = stage;
    saveWonStage();
}

TEST(Progress, AWonStageOpensTheNextStageAndItsFirstOneTheNextLevel) {
    Play play;
    saved().setInt("LevelValue1_1_1", 1);

    winStage(1, 1);
    EXPECT_EQ(starsWon(1), 1);
    EXPECT_EQ(nextStage(1), 2);
    EXPECT_EQ(highestLevel(), 2);
    EXPECT_EQ(nextStage(2), 1);
    EXPECT_EQ(restaurantKeys(1, 1), 1);
    EXPECT_TRUE(state().isKeyAnimation);

    // Stage 1-2 holds no key, so the count stays at 1 and the mark for the key's flight is cleared
    // again.
    winStage(1, 2);
    EXPECT_EQ(nextStage(1), 3);
    EXPECT_EQ(highestLevel(), 2);
    EXPECT_EQ(restaurantKeys(1, 1), 1);
    EXPECT_FALSE(state().isKeyAnimation);
}

TEST(Progress, OnlyTheLastKeyOfARestaurantOpensWhatFollows) {
    struct Case {
        int world, restaurant;
        std::string opened;  // the first level of what follows
        int worldDone;
        bool allDone;
    };
    const Case cases[] = {
        {1, 2, "LevelValue1_3_1", 0, false},
        {1, 5, "LevelValue2_1_1", 1, false},
        {3, 5, "LevelValue3_5_1", 0, true},
    };
    for (const Case& one : cases) {
        // A new Play for each case keeps the keys and levels won in one from counting in the next.
        Play play;
        state().WorldNo = one.world;
        state().MainLevelNumber = one.restaurant;
        const int worldBefore = saved().getInt("WorldDoneNo");
        // Stages 24-1 and 25-3 both hold a key, so the count goes from 23 to 24 and then to 25.
        saved().setInt(format("KeyValue%d_%d", one.world, one.restaurant), 23);
        saved().setInt(one.opened, 4);  // as a reset of all progress leaves it

        winStage(24, 1);
        EXPECT_EQ(restaurantKeys(one.world, one.restaurant), 24);
        EXPECT_EQ(saved().getInt("WorldDoneNo"), worldBefore);
        EXPECT_FALSE(saved().getBool("isAllLevelDone"));
        EXPECT_EQ(saved().getInt(one.opened), 4);

        winStage(25, 3);
        EXPECT_EQ(restaurantKeys(one.world, one.restaurant), 25);
        // The last world does not raise this number. It sets isAllLevelDone instead, and as
        // nothing follows it, the saved 4 stays.
        EXPECT_EQ(saved().getInt("WorldDoneNo"), worldBefore + one.worldDone);
        EXPECT_EQ(saved().getBool("isAllLevelDone"), one.allDone);
        EXPECT_EQ(saved().getInt(one.opened), one.allDone ? 4 : 1);
    }
}

}  // namespace
}  // namespace game
