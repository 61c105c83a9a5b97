/*
 * Checks the boards that give something away: lives, videos, daily bonuses, gift boxes and tasks.
 * The tests set the clock by hand and run a frame or open a board, which then works out from the
 * saved moments and counters what is due. Presents adds a purse that sums up what has been paid,
 * so that a test can compare one value instead of several. Reopening a board on a new screen
 * stands for leaving the game and coming back.
 */
#include "core/countdown.h"
#include "core/economy.h"
#include "core/fresh_start.h"
#include "core/reward_video.h"
#include "core/tasks.h"
#include "engine/pictures.h"
#include "engine/text_format.h"
#include "tests/popups/boards.h"

namespace game {

// Lives

TEST_F(Boards, TheBoardCountsDownToALifeAndGivesWhatTheClockOwes) {
    play.clock.hour = 10;
    saveMoment("Life");
    // A life takes 30 minutes. The moment was saved at 10:00, so at 10:29:57 three seconds are
    // left.
    play.clock.minute = 29;
    play.clock.second = 57;
    saved().setInt("TotalLife", 0);
    open(LifeAlert);
    EXPECT_TRUE(play.find("00:03"));
    play.clock.minute = 30;
    play.clock.second = 0;
    play.frame();
    EXPECT_EQ(savedLives(), 1);
    // The moment moves on when the life is paid, or the same half hour would be paid again.
    EXPECT_EQ(secondsSince("Life"), 0);  // the header counts from here
    EXPECT_TRUE(play.find("+1"));
    play.pass(3.5);
    EXPECT_TRUE(play.find("30:00"));

    // From 10:30 to 11:40 are 70 minutes, which hold two full half hours: 1 + 2 = 3 lives.
    play.clock.hour = 11;  // the game was put aside
    play.clock.minute = 40;
    play.frame();
    EXPECT_EQ(savedLives(), 3);

    // 3 + 2 = 5 lives are the full number, so the board has nothing left to offer and closes by
    // itself.
    addLife(2);  // of videos
    play.pass(7);
    EXPECT_FALSE(isOpen()) << "no life is missing";
}

TEST_F(Boards, LivesAreSoldOnlyWhereOneIsMissing) {
    saved().setInt("TotalLife", 2);
    // Brings the diamonds to exactly 250, whatever the game starts with.
    addDiamonds(250 - state().TotalDiamond);
    open(LifeAlert);
    tap("alert_life_button2.png");
    play.pass(0.5);
    EXPECT_EQ(play.activity->count("loadAdcolony_Reward"), 1);
    EXPECT_TRUE(state().isVideoForLife);  // the header pays it

    tap("alert_life_button1.png");
    // 2 + 3 = 5 lives fill the store before the purchase is carried out, so it must be dropped and
    // the 250 diamonds stay.
    addLife(3);  // comes while the button answers
    play.pass(0.5);
    EXPECT_EQ(state().TotalDiamond, 250);
    EXPECT_TRUE(play.find("alert_life_button1_1.png") && play.find("alert_life_button2_1.png"));
    // With 4 lives the buttons work again. The sale fills the lives up to 5 and costs 250 - 150 =
    // 100 diamonds.
    takeLife();
    play.frame();
    tap("alert_life_button1.png");
    play.pass(0.5);
    EXPECT_EQ(savedLives(), 5);
    EXPECT_EQ(state().TotalDiamond, 150);
    EXPECT_FALSE(isOpen());
}

// Videos

class Presents : public Boards {
protected:
    // Members left out are zero, so Purse{0, 2} means two diamonds and nothing else.
    struct Purse {
        int coins = 0, diamonds = 0, boosters = 0, minutes = 0;
        bool operator==(const Purse&) const = default;
    };
    // Coins and diamonds are counted from their starting amounts, boosters and minutes as they
    // stand now. Minutes of infinite life run out with the clock and are cut to whole ones.
    Purse purse() {  // what has been paid since the start
        return {saved().getInt("WorldTotalCoin1") - 1000, saved().getInt("TotalDiamond") - diamondsAtStart,
                boosterStock(1) + boosterStock(2) + boosterStock(3), infiniteLifeLeft().seconds / 60};
    }
    void take() {
        for (int taps = 0; taps < 2; ++taps) tap("alert_tap_to_continue.png");  // the second one pays nothing
        play.pass(4);
    }
    // Keeps the order of a real video: the button asks for it, its end makes the reward due, the
    // board shows the reward in a following frame, and a tap takes it.
    void watch() {
        tap("alert_watch_ad_button.png");
        play.pass(0.5);
        play.watchVideo();
        play.pass(0.1);
        take();
    }
};

TEST_F(Presents, TheSeriesOfVideosPaysFiveTimesFiveAndRestsBetween) {
    open(WatchVideoAlert);
    int minutes = 0;
    for (int bunch = 1; bunch <= 5; ++bunch) {
        EXPECT_TRUE(play.find(format("alert_watch_ad_box_%d.png", bunch)));
        for (int video = 1; video <= 5; ++video) watch();
        EXPECT_TRUE(play.find("alert_watch_ad_button1.png"));
        // Added up bunch by bunch, because the clock moves on by an hour below and uses up the
        // infinite life.
        minutes += purse().minutes;
        // The rest lasts 15 minutes, so after 14 the button must still be the waiting one.
        play.clock.minute = 14;
        play.frame();
        EXPECT_TRUE(play.find("alert_watch_ad_button1.png"));
        play.clock.minute = 0;
        ++play.clock.hour;
        play.frame();
    }
    // The minutes are zero here, since the last hour has passed as well.
    EXPECT_EQ(purse(), (Purse{260, 23, 5}));
    EXPECT_EQ(minutes, 60);
    EXPECT_EQ(play.activity->count("loadAdcolony_Reward"), 25);
    // After the fifth bunch the series begins again with the first.
    EXPECT_TRUE(play.find("alert_watch_ad_box_1.png"));
}

TEST_F(Presents, TheSeriesGoesOnWhereItWasLeft) {
    play.clock.hour = 10;
    saved().setInt("BunchCount", 3);
    // The count names the next video, so three have been watched, and the bar stands at 3 x 25 =
    // 75.
    saved().setInt("VideoAdCount", 4);
    open(WatchVideoAlert);
    const auto* bar = dynamic_cast<ProgressBar*>(play.find("alert_watch_progressBar_1.png")->children().front().get());
    EXPECT_EQ(bar->percentage(), 75);
    watch();
    watch();
    // The two videos ended the bunch at 10:00. Of the 15 minutes of rest, 10:20 have passed and
    // 04:40 are left.
    play.clock.minute = 10;
    play.clock.second = 20;
    screen = play.open(std::make_unique<ScreenBelow>());
    open(WatchVideoAlert);
    EXPECT_TRUE(play.find("04:40"));
    // The rest ended while the board was closed. Opening it has to notice that, go on to bunch 4
    // and clear the saved timer.
    play.clock.minute = 20;
    screen = play.open(std::make_unique<ScreenBelow>());
    open(WatchVideoAlert);
    EXPECT_TRUE(play.find("alert_watch_ad_button.png") && play.find("alert_watch_ad_box_4.png"));
    EXPECT_FALSE(saved().getBool("isRewardTimerStart"));
}

TEST_F(Presents, AShownRewardAloneTakesTapsAndWaitsForItsOwn) {
    open(WatchVideoAlert);
    play.watchVideo();
    play.pass(0.1);
    screen = play.open(std::make_unique<ScreenBelow>());  // the app was closed before the reward was taken
    open(WatchVideoAlert);
    // The shown reward lies over the board and takes this tap, so the board doesn't close.
    play.tap(play.find("alert_close.png"));
    play.pass(2);
    EXPECT_TRUE(isOpen());
    EXPECT_FALSE(videoRewardDue());
    // The change of screens neither loses the reward nor pays it twice: there are two diamonds,
    // and the count has moved from video 1 to 2.
    EXPECT_EQ(purse(), (Purse{0, 2}));
    EXPECT_EQ(saved().getInt("VideoAdCount"), 2);
}

// Daily bonus

TEST_F(Presents, AWeekOfBonusesFillsTheTrackAndBeginsAnew) {
    // These are running totals. The days add 100 coins, 2 diamonds, 300 coins, 4 diamonds, 500
    // coins, 6 diamonds and 700 coins, and the eighth day starts over with 100 coins.
    const std::vector<Purse> expected{{100}, {100, 2}, {400, 2}, {400, 6}, {900, 6}, {900, 12}, {1600, 12}, {1700, 12}};
    for (int day = 1; day <= 8; ++day) {
        play.clock.day = day;
        open(DailyBonusAlert);
        tap("alert_daily_bonus_button1.png");
        play.pass(0.5);
        EXPECT_EQ(purse(), expected.at(day - 1)) << day;
        tap("alert_daily_bonus_button2.png");
        play.pass(0.5);
        EXPECT_FALSE(isOpen());
        open(DailyBonusAlert);  // once more on the same day
        EXPECT_FALSE(play.find("alert_daily_bonus_button1.png")) << day;
        tap("alert_daily_bonus_button2.png");
        play.pass(0.5);
    }
    EXPECT_EQ(saved().getInt("GiftBonusCount"), 8);
    // The eighth claim has cleared the marks of the first week, so of these two days only the
    // first is marked.
    EXPECT_EQ(saved().getInt("DayClaimNo1") + saved().getInt("DayClaimNo2"), 1);
}

TEST_F(Presents, AnyOtherDateBringsTheNextBonusAlsoAnEarlierOne) {
    const LocalTime today{.day = 31};
    const LocalTime nextMonth{.day = 31, .month = 2};
    // The day is 31 in all the dates, so a comparison of the day alone would miss the new month
    // and the new year.
    const LocalTime nextYear{.day = 31, .month = 2, .year = today.year + 1};
    int claims = 0;
    // The last date lies before the one of the previous claim and still counts as another day.
    for (const LocalTime& date : {today, nextMonth, nextYear, today}) {
        play.clock = date;
        screen = play.open(std::make_unique<ScreenBelow>());
        open(DailyBonusAlert);
        tap("alert_daily_bonus_button1.png");
        play.pass(0.5);
        EXPECT_EQ(saved().getInt("GiftBonusCount"), ++claims);
    }
}

TEST_F(Presents, EachGiftBoxOpensOnceWhenItsTimeHasCome) {
    struct Case {
        std::string box;
        int presents;
        Purse holds;
    };
    for (const Case& each :
         {Case{"alert_daily_gift_box1.png", 8, {0, 0, 0, 10}}, Case{"alert_daily_gift_box2.png", 15, {0, 0, 1, 20}},
          Case{"alert_daily_gift_box3.png", 22, {0, 0, 2, 30}},
          Case{"alert_daily_gift_box4.png", 30, {0, 50, 2, 60}}}) {
        SCOPED_TRACE(each.box);
        // Empties the purse after the previous box, so that each box is compared on its own.
        addDiamonds(diamondsAtStart - state().TotalDiamond);
        endInfiniteLife();
        for (int booster = 1; booster <= 3; ++booster) addBooster(booster, -boosterStock(booster));
        screen = play.open(std::make_unique<ScreenBelow>());
        // One present short of the box, which then says how many days are missing and gives
        // nothing.
        saved().setInt("GiftBonusCount", each.presents - 1);
        open(DailyBonusAlert);
        tap(each.box);
        play.pass(0.5);
        EXPECT_TRUE(play.find("Play 1 more days to get this reward!"));
        EXPECT_FALSE(play.find("alert_tap_to_continue.png"));

        // Changed while the board is open: the box looks at the count when it is tapped.
        saved().setInt("GiftBonusCount", each.presents);
        tap(each.box);
        EXPECT_EQ(purse(), Purse{});  // it waits for a tap of its own
        take();
        EXPECT_EQ(purse(), each.holds);
        EXPECT_FALSE(play.find(each.box));
        screen = play.open(std::make_unique<ScreenBelow>());
        open(DailyBonusAlert);
        EXPECT_FALSE(play.find(each.box));
    }
    EXPECT_EQ(boosterStock(DoubleCoin), 1);  // only the last one holds it
}

// Tasks

TEST_F(Boards, ATaskLeadsFromItsCounterToItsDiamonds) {
    // The step from 99 to 100 completes a stage and announces the task. The counter is then raised
    // to 375, which is enough for all three stages.
    saved().setInt("Snail_CakeCount", 99);
    countForTask(39);
    saved().setInt("Snail_CakeCount", 375);
    open(TaskDoneAlert);
    EXPECT_TRUE(play.find("alert_achievement39_1.png"));
    tap("alert_achievement_hint_button.png");
    play.pass(1);
    ASSERT_FALSE(isOpen());

    open(AchievementAlert);  // the list scrolls to the task and takes no claim meanwhile
    tap("alert_achievement_button.png");
    // The tap came while the list was still scrolling, so nothing has been paid.
    EXPECT_EQ(state().TotalDiamond, diamondsAtStart);
    play.pass(1);
    // Totals again: the three stages pay 2, 4 and 6 diamonds, one for each tap.
    for (const int paid : {2, 6, 12}) {  // all three stages are complete
        tap("alert_achievement_button.png");
        play.pass(0.7);
        EXPECT_EQ(state().TotalDiamond, diamondsAtStart + paid);
    }
    EXPECT_FALSE(play.find("alert_achievement_button.png"));
    EXPECT_TRUE(play.find("alert_achievement_base1.png") && play.find("alert_achievement_star3.png"));
    EXPECT_EQ(saved().getInt("TaskClaimCount39"), 3);
}

TEST_F(Boards, EveryAnnouncedTaskIsScrolledIntoView) {
    // Tasks from near the beginning, the middle and the end of the list, where scrolling could
    // stop too early or go too far.
    for (const int number : {2, 4, 27, 48, 51}) {
        state().ScrollPositionGetNo = number;
        screen = play.open(std::make_unique<ScreenBelow>());
        open(AchievementAlert);
        play.pass(1);
        // A point within the task's picture, turned into its place on the screen, has to lie in
        // the visible part of the list.
        const float y = play.find(format("alert_achievement%d_1.png", number))->toWorld({273, 64}).y;
        EXPECT_TRUE(y > 170 && y < 550) << number << " at " << y;
    }
}

}  // namespace game
