/*
 * Tests what follows a stage: the won and failed boards, the offers to go on, and the board for a
 * finished level. Each test prepares state and saved values, opens a board, taps its buttons and
 * compares the outcome with the values from before. Coins and key of a win are already saved when
 * the won board shows them, so it must not add them again, whereas surprises, doubled coins, lost
 * lives and paid offers change the saved values here. Several tests tap further buttons after the
 * first, because a board may change the scene only once.
 */
#include "core/economy.h"
#include "core/reward_video.h"
#include "engine/text_format.h"
#include "tests/popups/boards.h"

namespace game {

// Won board

TEST_F(Boards, TheWonBoardShowsWhatWasWonAndLeadsBackOnce) {
    const int keys = saved().getInt("KeyValue1_1");
    state().TotalLocalCoin = 300;  // with the booster
    state().isDoubleCoinBoosterActive = true;
    open(LevelDoneAlert);
    play.pass(0.2);
    // The count pauses at the amount without the booster, 300 / 2 = 150, and reaches the full 300
    // later.
    EXPECT_TRUE(play.find("150"));
    EXPECT_TRUE(play.find("1"));                      // diamond
    EXPECT_TRUE(play.find("alert_done2_split.png"));  // with the key
    play.pass(2);
    EXPECT_TRUE(play.find("300"));
    EXPECT_EQ(saved().getInt("KeyValue1_1"), keys);  // the win has saved it

    // Both buttons lead to the levels. Tapped together they may add only one entry to opened.
    tap("alert_close.png");
    tap("alert_done_button1.png");
    play.pass(2);
    EXPECT_EQ(opened, Names{"levels"});
}

TEST_F(Boards, EverySixthWonBoardOffersToDoubleTheCoins) {
    // Five won boards are counted already, so the first one here is the sixth and the one opened
    // at the end the seventh.
    state().DoneLevelCount = 5;
    state().TotalLocalCoin = 200;
    const int coins = state().TotalCoin;
    open(LevelDoneAlert);
    tap("bt_double_coin.png");
    play.pass(0.5);
    EXPECT_TRUE(state().isCoinDoubleAd);  // so that the kitchen leaves the video alone
    play.watchVideo();
    play.pass(0.1);
    EXPECT_TRUE(play.find("400"));
    EXPECT_EQ(saved().getInt("WorldTotalCoin1"), coins + 200);  // the win has paid the first 200
    EXPECT_FALSE(play.find("bt_double_coin.png"));
    // Both flags must be down after the payment, or the same video could still count as unpaid.
    EXPECT_FALSE(state().isCoinDoubleAd || videoRewardDue());

    screen = play.open(std::make_unique<ScreenBelow>());
    open(LevelDoneAlert);
    EXPECT_FALSE(play.find("bt_double_coin.png"));
}

TEST_F(Boards, SurprisesTakeAllTapsUntilTheyAreAccepted) {
    state().LevelNumber = 5;  // its first stage brings bonus coins, the fifth board in a row a booster
    saved().setInt("MistyLevelNo", 4);
    play.chance = 2;
    const int coins = state().TotalCoin;
    const int stock = boosterStock(InstantCook);
    open(LevelDoneAlert);
    play.pass(0.2);
    // The surprises are booked within 0.2 seconds of opening, before a box is tapped. The same
    // total is expected again after they are accepted, so accepting only closes them and pays
    // nothing more.
    EXPECT_EQ(boosterStock(InstantCook), stock + 1);
    EXPECT_EQ(state().TotalCoin, coins + 700);
    EXPECT_EQ(saved().getInt("MistyLevelNo"), 0);

    tap("alert_done_button1.png");  // before the box is there
    play.pass(2);
    tap("alert_close.png");
    tap("alert_mystery_box_button.png");
    play.pass(2.5);
    tap("alert_done_button1.png");
    tap("alert_surprise_button.png");
    play.pass(0.35);
    tap("alert_surprise_button.png");  // it shrinks with its board
    play.pass(1);
    EXPECT_EQ(state().TotalCoin, coins + 700);
    EXPECT_EQ(opened, Names{});

    // The same button that was ignored twice works now that the last surprise is gone.
    tap("alert_done_button1.png");
    play.pass(0.5);
    EXPECT_EQ(opened, Names{"levels"});
}

// Failed board

TEST_F(Boards, ALostStageCostsALifeAndCanBeTriedAgain) {
    struct Case {
        int lives;
        bool infinite;
        std::string button;
        int livesLeft;
        Names leadsTo;
    };
    const std::string retry = "alert_failed_button1.png";
    // The second case spends its only life on the lost stage, so the retry ends at the levels. The
    // third has 0 lives but infinite life, so nothing is taken and the retry is allowed. The last
    // two leave by the other buttons.
    for (const Case& each :
         {Case{3, false, retry, 2, {"kitchen"}}, Case{1, false, retry, 0, {"levels"}},
          Case{0, true, retry, 0, {"kitchen"}}, Case{2, true, "alert_failed_button2.png", 2, {"shop"}},
          Case{2, false, "alert_close.png", 1, {"levels"}}}) {
        saved().setInt("TotalLife", each.lives);
        each.infinite ? addInfiniteLife(10) : endInfiniteLife();
        // The case with one life sets this flag, and the cases after it expect it to be down.
        state().isOpenLifeAlert = false;
        opened.clear();
        screen = play.open(std::make_unique<ScreenBelow>());
        open(LevelFailAlert);
        EXPECT_TRUE(director().paused());
        EXPECT_EQ(savedLives(), each.livesLeft);
        tap(each.button);
        tap("alert_close.png");  // together they changed the scene twice
        tap(retry);
        play.pass(1.5);
        EXPECT_EQ(opened, each.leadsTo);
        // Only the case that began with one life has a retry refused, and the levels are then told
        // to open the life board.
        EXPECT_EQ(state().isOpenLifeAlert, each.lives == 1);
        EXPECT_FALSE(director().paused());
    }
}

TEST_F(Boards, ALifeThatCameBackDuringTheStageIsThereForTheRetry) {
    saved().setInt("TotalLife", 1);
    // The saved number drops from 1 to 0 with the loss, but a full lifeMinutes has passed since
    // this moment, so one life is due. The retry has to count it before deciding, or it would lead
    // to the levels as in the case with one life above.
    saveMoment("Life");
    play.clock.minute += lifeMinutes;
    open(LevelFailAlert);
    EXPECT_EQ(savedLives(), 0);
    tap("alert_failed_button1.png");
    play.pass(0.5);
    EXPECT_EQ(opened, Names{"kitchen"});
}

TEST_F(Boards, TheFailedBoardMarksTheBrokenConditions) {
    state().LevelNumber = 9;  // items, against the clock, nobody angry
    state().isCondition2Fail = true;
    state().DoneTargetValue = 3;
    open(LevelFailAlert);
    const Node* angry = play.find("alert_failed_angry.png");
    const Node* broken = play.find("alert_failed_sign2.png");
    ASSERT_TRUE(angry && broken);
    // Three conditions stand side by side, so the position tells which of them carries the broken
    // sign. It must be the one about angry customers.
    EXPECT_NEAR(broken->position.x, angry->position.x, 5);
    EXPECT_TRUE(play.find("alert_failed_sign1.png"));
    EXPECT_TRUE(play.find("3"));
}

// Offers

TEST_F(Boards, AnOfferIsBoughtOrDeclined) {
    struct Case {
        AlertKind kind;
        // Pointers to members let one loop check a different flag for each offer.
        bool GameState::*bought;
        bool GameState::*declined;
    };
    for (const Case& each :
         {Case{AddCustomerAlert, &GameState::isCustomerAdd_UseDiamond, &GameState::isOutOfTime_Ch_Close},
          Case{AddTimeAlert, &GameState::isTimeFinish, &GameState::isOutOfTime_Ch_Close},
          Case{ExtraChanceAlert, &GameState::isGetChance, &GameState::isChance_Close}}) {
        // The first two offers share this flag. Without the reset, the second would find it
        // already set by the first and look declined after a purchase.
        state().isOutOfTime_Ch_Close = false;
        state().isCondition1Fail = true;
        // Makes the balance exactly 49, whatever it was before. That is one short of the price: 49
        // is refused, and 50 leaves 0.
        addDiamonds(49 - state().TotalDiamond);
        open(each.kind);
        tap("alert_customer_add_button1.png");
        play.pass(0.6);
        EXPECT_TRUE(isOpen());
        // Full size shows that the refused purchase hasn't left the board halfway through closing.
        EXPECT_EQ(play.find("alert_start_note_board.png")->scale, Scale(1));  // not enough

        addDiamonds(1);
        tap("alert_customer_add_button1.png");
        play.pass(0.5);
        EXPECT_FALSE(isOpen());
        EXPECT_TRUE(state().*each.bought);
        EXPECT_FALSE(state().*each.declined);
        EXPECT_EQ(saved().getInt("TotalDiamond"), 0);
        EXPECT_EQ(state().isCondition1Fail, each.kind != ExtraChanceAlert);  // forgiven

        // Set again because a bought extra chance has just cleared it, while declining must leave
        // it alone.
        state().isCondition1Fail = true;
        open(each.kind);
        tap("alert_close.png");
        play.pass(1);
        EXPECT_FALSE(isOpen());
        EXPECT_TRUE(state().*each.declined);
        EXPECT_TRUE(state().isCondition1Fail);  // the failed board marks it
    }
}

TEST_F(Boards, TheOffersForMoreCustomersAndTimeShowTheResultSoFar) {
    state().LevelNumber = 6;
    state().SubLevelNumber = 2;  // 24 dishes
    state().DoneTargetValue = 20;
    for (const AlertKind offer : {AddCustomerAlert, AddTimeAlert}) {
        open(offer);
        EXPECT_TRUE(play.find("alert_failed_plate.png") && play.find("20") && play.find("24"));
        // Otherwise the pictures and numbers of the first offer could satisfy the check of the
        // second.
        screen->removeChild(AlertTag);
    }
}

// Nothing left to play

TEST_F(Boards, AFinishedLevelLeadsToAnotherWhileThereIsOne) {
    open(NoMoreJobAlert);
    tap("alert_no_more_job_button.png");
    play.pass(0.5);
    EXPECT_FALSE(isOpen());
    // Reads the flag and lowers it in one step, so that the check at the end sees only what the
    // second board does.
    EXPECT_TRUE(std::exchange(state().isFindNewJob, false));

    // Three stars in all 25 levels leave no other level to go to. The button then has another
    // picture, and tapping it neither closes the board nor asks for a new level.
    for (int level = 1; level <= 25; ++level) saved().setInt(format("LevelStarValue%d_%d_%d", 1, 1, level), 3);
    open(NoMoreJobAlert);
    tap("alert_no_more_job_button_1.png");
    play.pass(0.5);
    EXPECT_TRUE(isOpen());
    EXPECT_FALSE(state().isFindNewJob);
}

}  // namespace game
