/*
 * Checks the level screen of a restaurant: how it shows a won stage, which boards it opens by
 * itself and in what order, and how taps and swipes on the ring of levels work. The tests write
 * progress into the saved values, book a won stage, and then open the screen, since it shows the
 * win on opening. Money and keys are saved with the win, but the numbers on screen follow when the
 * flying rewards land. Boards can hang on the screen or on its header, so the two are looked up
 * separately.
 */
#include <gtest/gtest.h>

#include "core/economy.h"
#include "core/progress.h"
#include "core/restaurant.h"
#include "engine/text_format.h"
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

    // Looks at the screen's direct children alone and returns the first of the type asked for, or
    // null if there is none.
    template <class Part>
    Part* part() const {
        for (const auto& child : screen->children())
            if (auto* found = dynamic_cast<Part*>(child.get())) return found;
        return nullptr;
    }

    AlertKind opened() const { return openAlertKind(screen); }
    // Takes the board away without its closing animation; the frame lets the screen open whatever
    // was waiting behind it.
    void closeAlert() {
        screen->removeChild(AlertTag);
        play.frame();
    }

    // A level's value is the stage to play next: 1 for a level just reached, 4 once its three
    // stages are won. standAt(3) thus gives levels 1 and 2 value 4 with 3 stars, and level 3 value
    // 1.
    void standAt(int highest) {  // all stages of the levels before it are won
        saved().setInt("WhichLevel1_1", highest);
        saved().setInt(format("LevelValue1_1_%d", highest), 1);
        for (int level = 1; level < highest; ++level) {
            saved().setInt(format("LevelValue1_1_%d", level), 4);
            saved().setInt(format("LevelStarValue1_1_%d", level), 3);
        }
    }

    // saveWonStage takes the level, stage and coins from the state, so these have to be set before
    // it runs. isLevelDone stays true for the screen that opens next.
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

TEST_F(LevelScreen, CountsAWonStagesMoneyWhenItHasLanded) {
    standAt(9);
    saved().setInt("LevelValue1_1_7", 2);
    saved().setInt("LevelStarValue1_1_7", 1);
    saved().setInt("KeyValue1_1", 7);
    const int coins = state().TotalCoin;
    const int diamonds = state().TotalDiamond;
    win(7, 2, 150);  // this stage earns a key

    EXPECT_EQ(saved().getInt("WorldTotalCoin1"), coins + 150);
    EXPECT_EQ(saved().getInt("TotalDiamond"), diamonds + 2);

    show();
    EXPECT_TRUE(play.find(format("%d", coins)) && play.find(format("%d", diamonds)));  // the coins are flying
    EXPECT_TRUE(play.find("7/25"));
    play.pass(0.5);

    // The second screen opens half a second after the first, before the rewards have landed. It
    // shows the full sum straight away, and the saved coins have grown by 150 once, not twice.
    show();  // the player leaves the screen and comes back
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
    // The board is for the level the player stands at, 9 with its second stage, and not for level
    // 7, which was played last.
    EXPECT_EQ(state().LevelNumber, 9);
    EXPECT_EQ(state().SubLevelNumber, 2);

    saved().setInt("TotalLife", 0);
    state().TotalLife = 0;
    play.pass(1);
    // The start board was opened while there were lives, so they are checked again when Start is
    // tapped.
    play.tap(play.find("alert_start_button3.png"));
    play.pass(1);
    EXPECT_EQ(opened(), LifeAlert);
}

TEST_F(LevelScreen, WhatOpensByItselfOpensOneAfterAnother) {
    play.clock.day = 2;  // so that the daily present is available, too
    standAt(3);
    // Two tasks are done but not announced yet. Opening the board of a task sets its Alert_Open
    // value, which keeps it from coming again.
    for (const int number : {1, 46}) saved().setBool(format("isTaskDone%d", number), true);
    for (const int number : {1, 46}) saved().setBool(format("Alert_Open%d", number), false);
    const int coins = state().TotalCoin;
    win(3, 1, 50);
    show();

    auto* header = part<Selection_Header_Btn>();
    // The daily present hangs on the header and comes first; the screen's own boards wait for it,
    // then for one another.
    ASSERT_TRUE(alertOpen(header));
    play.pass(1);
    EXPECT_EQ(opened(), NoAlert);
    header->removeChild(AlertTag);
    play.frame();
    for (const int number : {1, 46}) {
        EXPECT_EQ(opened(), TaskDoneAlert);
        EXPECT_TRUE(saved().getBool(format("Alert_Open%d", number)));
        // The coins still show the old sum, because the rewards don't land before the boards of
        // the tasks are closed.
        EXPECT_TRUE(play.find(format("%d", coins)));
        closeAlert();
    }
    play.tap(play.find("selection_header_button.png"));  // the rewards are still flying
    play.pass(2);
    // A board the player has opened holds back the start board even though the rewards have landed
    // by now.
    EXPECT_TRUE(alertOpen(header));
    EXPECT_EQ(opened(), NoAlert);
    EXPECT_TRUE(play.find(format("%d", coins + 50)));
    header->removeChild(AlertTag);
    play.frame();
    EXPECT_EQ(opened(), LevelStartAlert);
}

TEST_F(LevelScreen, The25thKeyIsAnnouncedOnceAlsoAfterTheAppWasClosed) {
    standAt(25);
    saved().setInt("LevelValue1_1_25", 3);
    saved().setInt("LevelStarValue1_1_25", 2);
    saved().setInt("KeyValue1_1", 23);
    win(25, 3, 10);
    show();
    play.pass(1.1);
    EXPECT_EQ(restaurantKeys(1, 1), 24);
    EXPECT_EQ(opened(), NoAlert);

    // Puts level 24 back to its first stage, so that one more win there brings the keys from 24 to
    // 25.
    saved().setInt("LevelValue1_1_24", 1);
    saved().setInt("LevelStarValue1_1_24", 0);
    win(24, 1, 10);
    // The next restaurant's first level is opened when the win is saved, without waiting for the
    // announcement.
    EXPECT_EQ(saved().getInt("LevelValue1_2_1"), 1);
    state().isLevelDone = false;  // the app was closed before the level screen opened
    show();
    play.frame();
    EXPECT_EQ(opened(), NewFoodAlert);
    EXPECT_TRUE(play.find("25/25"));
    closeAlert();
    EXPECT_EQ(opened(), NoAlert);
    show();
    play.pass(0.1);
    EXPECT_EQ(opened(), NoAlert);
}

TEST_F(LevelScreen, ATapOpensWhatTheLevelHasToOffer) {
    standAt(10);
    struct Case {
        int level, lives;
        bool infinite;
        AlertKind opens;
    };
    // Level 10 is the current one: it needs a life or infinite life to start. Level 9 is finished
    // and says so whatever the lives, and level 11 isn't reached yet, so its tap does nothing.
    const Case cases[] = {
        {10, 5, false, LevelStartAlert}, {10, 0, false, LifeAlert},     {10, 0, true, LevelStartAlert},
        {9, 5, false, NoMoreJobAlert},   {9, 0, false, NoMoreJobAlert}, {11, 5, false, NoAlert},
    };
    for (const Case& one : cases) {
        saved().setInt("TotalLife", one.lives);
        if (one.infinite) {
            addInfiniteLife(20);
        } else {
            // Infinite life is saved and would carry over into the cases after it, so every case
            // without it ends it first.
            endInfiniteLife();
        }
        show();
        play.tap(part<LevelRing>()->level(one.level));
        EXPECT_EQ(opened(), one.opens) << "level " << one.level << " with " << one.lives;
    }
}

TEST_F(LevelScreen, ASwipeTurnsTheRingByOneLevelASecond) {
    standAt(2);
    show();
    auto* ring = part<LevelRing>();
    const Point grass{650, 250};
    play.drag({487, 66}, {200, 66});  // a swipe that starts on the current level
    // The front level changes as soon as the swipe ends, while the ring takes a second to turn;
    // positions are therefore compared after a pass. The ring also turns to level 3, which isn't
    // reached yet.
    EXPECT_EQ(ring->front(), 3);
    EXPECT_EQ(opened(), NoAlert);
    play.pass(1);
    const Point front = ring->level(3)->position;
    play.drag(grass, {700, 250});
    play.pass(1);
    EXPECT_EQ(ring->front(), 2);
    EXPECT_EQ(ring->level(2)->position, front);
    // The first swipe turns from level 2 to 1, and the two after it change nothing.
    for (int i = 0; i < 3; ++i) {
        play.drag(grass, {700, 250});
        play.pass(1);
    }
    EXPECT_EQ(ring->front(), 1);  // the ring doesn't turn back beyond level 1
}

TEST_F(LevelScreen, ShowsNoGreyBoxInAnyRestaurant) {
    for (int kitchen = 0; kitchen < 15; ++kitchen) {
        // Fifteen kitchens, five to a world: kitchen 7, for example, is world 2 and restaurant 3.
        state().WorldNo = kitchen / 5 + 1;
        state().MainLevelNumber = kitchen % 5 + 1;
        win(1, 1, 10);
        show();
        play.pass(0.5);
        EXPECT_EQ(play.notDrawn(), std::set<std::string>()) << restaurant(kitchen + 1).className;
    }
}

TEST_F(LevelScreen, NothingIsLeftOverFromAStageThatWasNotWon) {
    // The flag for the key's animation stands alone, without a won stage, and must not add a key
    // to the count.
    state().isKeyAnimation = true;
    show();
    EXPECT_TRUE(play.find("0/25"));

    standAt(25);
    saved().setInt("LevelStarValue1_1_25", 3);
    // The request for a new job can't be met with all levels finished, so it is dropped rather
    // than kept for later.
    state().isFindNewJob = true;  // all levels are finished
    play.pass(0.1);
    EXPECT_EQ(opened(), NoAlert);
    EXPECT_FALSE(state().isFindNewJob);
}

}  // namespace
}  // namespace game
