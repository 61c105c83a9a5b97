#include <gtest/gtest.h>

#include "core/economy.h"
#include "core/progress.h"
#include "popups/all_alert.h"
#include "screens/level_ring.h"
#include "screens/selection_header_btn.h"
#include "screens/world_sub_selection.h"
#include "tests/harness/play.h"

namespace game {
namespace {

class LevelScreen : public testing::Test {
protected:
    LevelScreen() {
        saved().setInt("StoreDate", play.clock.day);
        saved().setBool("isToadayBonus", true);
    }

    void show() { screen = play.open(std::make_unique<World_SubSelection>()); }

    template <class Part>
    Part* part() const {
        for (const auto& child : screen->children())
            if (auto* found = dynamic_cast<Part*>(child.get())) return found;
        return nullptr;
    }

    AlertKind opened() const {
        const auto* alert = dynamic_cast<AllAlert*>(screen->child(AlertTag));
        return alert ? alert->kind() : NoAlert;
    }
    void closeAlert() {
        screen->removeChild(AlertTag);
        play.frame();
    }

    void standAt(int highest) {  // with all stages won before it
        saved().setInt("WhichLevel1_1", highest);
        saved().setInt(format("LevelValue1_1_%d", highest), 1);
        for (int level = 1; level < highest; ++level) {
            saved().setInt(format("LevelValue1_1_%d", level), 4);
            saved().setInt(format("LevelStarValue1_1_%d", level), 3);
        }
    }

    void win(int level, int stage, int coins) {
        state().LevelNumber = level;
        state().SubLevelNumber = stage;
        state().TotalLocalCoin = coins;
        state().isLevelDone = true;
        saveWonStage();
    }

    Play play;
    World_SubSelection* screen = nullptr;
};

TEST_F(LevelScreen, PaysAWonStageOnceEvenWhenItIsLeftAtOnce) {
    standAt(9);
    saved().setInt("LevelValue1_1_7", 2);
    saved().setInt("LevelStarValue1_1_7", 1);
    saved().setInt("KeyValue1_1", 7);
    const int coins = state().TotalCoin;
    const int diamonds = state().TotalDiamond;
    win(7, 2, 150);  // a key stage

    show();
    EXPECT_EQ(saved().getInt("WorldTotalCoin1"), coins + 150);
    EXPECT_EQ(saved().getInt("TotalDiamond"), diamonds + 2);
    EXPECT_TRUE(play.find(format("%d", coins)));  // still flying
    EXPECT_TRUE(play.find("7/25"));
    play.pass(0.5);

    show();  // left and entered again
    EXPECT_EQ(saved().getInt("WorldTotalCoin1"), coins + 150);
    EXPECT_TRUE(play.find(format("%d", coins + 150)));
    EXPECT_TRUE(play.find("8/25"));
}

TEST_F(LevelScreen, TheNextStartBoardFollowsWhenTheRewardsHaveLanded) {
    standAt(9);
    saved().setInt("LevelValue1_1_9", 2);
    const int coins = state().TotalCoin;
    win(7, 3, 150);
    show();
    play.pass(1.1);
    EXPECT_TRUE(play.find(format("%d", coins + 150)));
    EXPECT_EQ(opened(), NoAlert);
    play.pass(0.6);
    EXPECT_EQ(opened(), LevelStartAlert);
    EXPECT_EQ(state().LevelNumber, 9);
    EXPECT_EQ(state().SubLevelNumber, 2);
}

TEST_F(LevelScreen, ASwipeTurnsTheRingByOneLevelASecond) {
    standAt(2);
    show();
    auto* ring = part<LevelRing>();
    const Point grass{650, 250};
    play.drag(grass, {400, 250});  // a second
    EXPECT_EQ(ring->front(), 3);
    play.pass(1);
    const Point front = ring->level(3)->position;
    play.drag(grass, {700, 250});
    play.pass(1);
    EXPECT_EQ(ring->front(), 2);
    EXPECT_EQ(ring->level(2)->position, front);
    for (int i = 0; i < 3; ++i) {
        play.drag(grass, {700, 250});
        play.pass(1);
    }
    EXPECT_EQ(ring->front(), 1);  // there is none before the first
}

TEST_F(LevelScreen, NothingIsLeftOverFromAStageThatWasNotWon) {
    state().isKeyAnimation = true;
    show();
    EXPECT_TRUE(play.find("0/25"));

    standAt(25);
    saved().setInt("LevelStarValue1_1_25", 3);
    state().isFindNewJob = true;  // but there is none
    play.pass(0.1);
    EXPECT_EQ(opened(), NoAlert);
    EXPECT_FALSE(state().isFindNewJob);
}

}  // namespace
}  // namespace game
