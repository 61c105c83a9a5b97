/*
 * Tests what the player meets before and during a stage: the start board, the intro to the target
 * and the pause board. Each test writes saved values and global state, opens a board over a
 * screen, taps pictures by file name and lets time pass. It then checks which scenes were recorded
 * in opened, what was saved and whether the board is still there. Tests that open a board
 * repeatedly renew what must not carry over from the previous turn.
 */
#include "core/economy.h"
#include "tests/popups/boards.h"

namespace game {

// Start board

TEST_F(Boards, PlayNeedsALifeOrInfiniteLife) {
    struct Case {
        int lives;
        bool infinite;
        Names leadsTo;
    };
    for (const Case& each : {Case{1, false, {"kitchen"}}, Case{0, true, {"kitchen"}}, Case{0, false, {}}}) {
        saved().setInt("TotalLife", each.lives);
        // Infinite life from the second case would otherwise still run in the third, which needs
        // both kinds of life to be missing.
        each.infinite ? addInfiniteLife(10) : endInfiniteLife();
        opened.clear();
        screen = play.open(std::make_unique<ScreenBelow>());
        open(LevelStartAlert);
        tap("alert_start_button3.png");
        play.pass(0.5);
        EXPECT_EQ(opened, each.leadsTo);
        EXPECT_EQ(state().isBoosterRewardLifeZero, each.leadsTo.empty());
        EXPECT_EQ(audio().musicVolume(), 1);  // until a kitchen silences it
    }
    // The last case had neither a life nor infinite life, so a refused start closes the board too.
    EXPECT_FALSE(isOpen());
}

TEST_F(Boards, OneBoosterIsChosenAtATime) {
    saved().setInt("BoosterNo1", 2);
    saved().setInt("BoosterNo2", 0);
    saved().setInt("BoosterNo3", 1);
    open(LevelStartAlert);
    // Reads the choice right after the tap: it has to be saved at once, not when the stage starts.
    const auto chosenAfter = [&](const std::string& booster) {
        tap(booster);
        return saved().getInt("WhichBooster");
    };
    EXPECT_EQ(chosenAfter("alert_start_booster_1.png"), UltraCooker);
    EXPECT_EQ(chosenAfter("alert_start_booster_2_1.png"), UltraCooker);  // none in stock
    EXPECT_EQ(chosenAfter("alert_start_booster_3.png"), InstantCook);
    EXPECT_EQ(chosenAfter("alert_start_booster_3.png"), NoBooster);
}

TEST_F(Boards, AChosenBoosterShowsAsChosenOnTheNextStartBoardWhileItIsInStock) {
    saved().setInt("WhichBooster", InstantCook);
    for (const int stock : {1, 0}) {
        saved().setInt("BoosterNo3", stock);
        screen = play.open(std::make_unique<ScreenBelow>());
        open(LevelStartAlert);
        EXPECT_EQ(play.find("alert_start_booster_box_right.png") != nullptr, stock > 0);
    }
}

TEST_F(Boards, TheUpgradeHintLeadsToTheShopOnce) {
    state().Getno = state().LevelNumber = 3;
    open(LevelStartAlert);
    // While the hint is up, closing, starting and choosing a booster are all blocked.
    for (const char* off : {"alert_close_1.png", "alert_start_button3_1.png", "alert_start_booster_1.png"}) tap(off);
    play.pass(1);
    EXPECT_TRUE(isOpen());
    EXPECT_EQ(saved().getInt("WhichBooster"), NoBooster);
    tap("alert_start_button1.png");
    play.pass(0.5);
    EXPECT_EQ(opened, Names{"shop"});

    // The level numbers stay as they were set above, so the hint must stay away because it was
    // used, not because the level changed.
    screen = play.open(std::make_unique<ScreenBelow>());
    open(LevelStartAlert);
    EXPECT_FALSE(play.find("upgrade_button_indication.png"));
}

// Target intro

TEST_F(Boards, TheIntroShowsTheTargetAndStartsTheStage) {
    struct Case {
        int level, stage;
        double seconds;
        Names shown;
    };
    for (const Case& each :
         {Case{1, 1, 3.2, {"start_icon2_1.png", "100"}}, Case{15, 1, 4.3, {"start_icon1.png", "start_icon2_1.png"}},
          Case{14, 3, 5.2, {"23", "Keep everyone happy", "Don't throw food away"}},
          Case{18, 1, 5.2, {"start_icon3.png", "Beat the clock", "Don't burn food"}}}) {
        state().LevelNumber = each.level;
        state().SubLevelNumber = each.stage;
        state().isLevelStart = false;
        openAlert(screen, LevelTargetAlert);
        // ASSERT_TRUE leaves only this lambda, so after a missing picture the stage start is still
        // checked.
        const auto expectInView = [&] {
            for (const std::string& shown : each.shown) {
                const Node* node = play.find(shown);
                ASSERT_TRUE(node) << shown;
                const float left = node->toWorld({0, 0}).x;
                EXPECT_TRUE(left > 0 && left + node->size().width < 1024) << shown;
            }
        };
        play.pass(1.6);  // all icons have arrived
        expectInView();
        // Brings the time to 1.1 seconds before the end. For 3.2 seconds, the pictures are checked
        // at 1.6 and 2.1, the stage must not have started at 3.1 and must have at 3.3.
        play.pass(each.seconds - 1.6 - 1.1);
        expectInView();
        play.pass(1);
        EXPECT_FALSE(state().isLevelStart);
        play.pass(0.2);
        EXPECT_TRUE(state().isLevelStart);
        EXPECT_FALSE(isOpen());
    }
}

// Pause board

TEST_F(Boards, PauseHoldsTheStageUntilResumeOrAConfirmedQuit) {
    // Sets up both things that resuming has to undo: a paused loop, found again through
    // state().soundply, and a paused director.
    const auto pause = [&] {
        state().soundply = audio().play("cooking.mp3", true);
        audio().pause(state().soundply);
        director().pause();
        openAlert(screen, PauseAlert);
        play.frame();
    };
    saved().setInt("TotalLife", 3);
    pause();
    tap("alert_pause_button1.png");
    tap("alert_pause_button2.png");  // under the question
    EXPECT_TRUE(director().paused());
    play.tap(play.find("alert_life_lost.png")->toWorld({446, 359}));  // back to the pause board
    tap("alert_pause_button2.png");
    EXPECT_FALSE(isOpen() || director().paused());
    EXPECT_EQ(audio().effect(state().soundply)->state, Audio::Effect::State::playing);
    EXPECT_EQ(savedLives(), 3);

    // Resuming cost nothing, but a confirmed quit takes one of the three lives, sets MistyLevelNo
    // from 4 back to 0 and drops the key animation.
    state().isKeyAnimation = true;
    saved().setInt("MistyLevelNo", 4);
    pause();
    tap("alert_pause_button1.png");
    tap("alert_life_lost_button.png");
    EXPECT_EQ(opened, Names{"levels"});
    EXPECT_FALSE(director().paused() || state().isKeyAnimation);
    EXPECT_EQ(state().TotalLife, 2);
    EXPECT_EQ(saved().getInt("MistyLevelNo"), 0);
}

TEST_F(Boards, PauseExplainsHowToThrowFoodAwayOnlyWhereThatIsAllowed) {
    state().LevelNumber = 5;
    for (const int stage : {1, 2}) {  // the second one forbids it
        state().SubLevelNumber = stage;
        openAlert(screen, PauseAlert);
        EXPECT_EQ(play.find("Unwanted food? Tap its plate twice.") != nullptr, stage == 1);
        // Removed by its tag, so that the text from stage 1 can't be found when stage 2 is
        // checked.
        screen->removeChild(AlertTag);
    }
}

}  // namespace game
