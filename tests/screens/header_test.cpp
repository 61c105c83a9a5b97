/*
 * Checks the header with its lives, coins, diamonds and buttons on a bare screen that counts the
 * taps falling through to it. Time is the fixture's clock, set by hand, while animations move on
 * with frames and passes. Lives, moments and money live in the saved values, so they outlast a
 * screen: opening a new one shows whether a header picks up where the last one stopped. Boards
 * opened by the header become its children, and that is where the tests look for them.
 */
#include <gtest/gtest.h>

#include "core/countdown.h"
#include "core/economy.h"
#include "core/reward_video.h"
#include "engine/text_format.h"
#include "popups/all_alert.h"
#include "popups/reward.h"
#include "screens/selection_header_btn.h"
#include "tests/harness/play.h"

namespace game {
namespace {

// A header on a screen that counts the taps which reach it.
class Ground final : public Layer {
public:
    Ground() { header = add(std::make_unique<Selection_Header_Btn>(), Selection_Header_Btn::zOrder); }
    bool onTouchesBegan(Point) override {
        ++taps;
        return true;
    }
    // Points into the children, which own the header; valid as long as this screen is.
    Selection_Header_Btn* header;
    int taps = 0;
};

class Header : public testing::Test {
protected:
    // Stores the clock's day as that of the last present, so that the daily bonus stays shut
    // unless a test changes the day.
    Header() {
        play.clock = {10, 0};
        saved().setInt("StoreDate", play.clock.day);
        saved().setBool("isToadayBonus", true);
    }

    // Replaces the screen, so the tap count starts again at 0 and pointers into the former screen
    // must not be used any more.
    void show() { ground = play.open(std::make_unique<Ground>()); }
    AlertKind opened() const { return openAlertKind(ground->header); }

    Play play;
    Ground* ground = nullptr;
};

TEST_F(Header, GivesALifeBackForEveryHalfHour) {
    struct Case {
        LocalTime last, now;
        int lives, after;
        // Whether the header has saved a new moment to count from, which makes the seconds since
        // then 0.
        bool countsAnew;
    };
    // Whole half hours count: 10:05 to 10:34 is 29 minutes and gives nothing, 10:35 gives one
    // life. From 9:00 to 10:20 there are 80 minutes, so two lives, and the 20 left over are
    // dropped because counting starts anew. The sum stops at five lives. The fourth number of a
    // time is the day, so 22:50 to 0:20 on day 2 is 90 minutes and three lives.
    const Case cases[] = {
        {{10, 5}, {10, 34}, 3, 3, false}, {{10, 5}, {10, 35}, 3, 4, true},       {{10, 40}, {11, 9}, 3, 3, false},
        {{10, 40}, {11, 10}, 3, 4, true}, {{10, 15}, {12, 15}, 1, 5, true},      {{9, 0}, {10, 20}, 0, 2, true},
        {{9, 0}, {11, 10}, 0, 4, true},   {{22, 50}, {0, 20, 0, 2}, 0, 3, true}, {{9, 0}, {10, 30}, 5, 5, true},
        {{10, 0}, {10, 40}, 5, 5, false}, {{0, 10}, {0, 40}, 2, 3, true},        {{20, 0}, {20, 29, 0, 2}, 0, 5, true},
    };
    for (const Case& one : cases) {
        play.clock = one.last;
        // Saves the moment by the play clock, so the clock has to stand at the earlier time here
        // and may move on only afterwards.
        saveMoment("Life");
        saved().setInt("TotalLife", one.lives);
        play.clock = one.now;
        saved().setInt("StoreDate", one.now.day);
        show();
        EXPECT_EQ(savedLives(), one.after) << one.now.hour << ":" << one.now.minute;
        EXPECT_TRUE(play.find(format("%d/", one.after)));
        EXPECT_EQ(secondsSince("Life") == 0, one.countsAnew);
    }
}

TEST_F(Header, InfiniteLifeRunsByTheTimeOfDayInPlaceOfTheLives) {
    show();
    addInfiniteLife(10);
    play.frame();
    EXPECT_TRUE(infiniteLife());
    EXPECT_TRUE(play.find("10:00"));
    EXPECT_FALSE(play.find("5/"));

    play.clock = {10, 8};
    // Time is added to what is left: 2 of the 10 minutes remain at 10:08, and 60 more make 62,
    // which puts the end at 11:10.
    addInfiniteLife(60);
    play.frame();
    EXPECT_TRUE(play.find("62:00"));
    play.clock = {11, 9};
    show();  // another screen goes on with the clock
    EXPECT_TRUE(play.find("01:00"));

    play.clock = {11, 10};
    // This frame notices the end and records it. Without it, setting the clock back would bring
    // the infinite life to life again.
    play.frame();
    EXPECT_FALSE(infiniteLife());
    EXPECT_TRUE(play.find("5/"));
    play.clock = {10, 5};  // set back: it stays over
    show();
    EXPECT_FALSE(infiniteLife());
}

TEST_F(Header, SeesThePauseBetweenVideosEndForGood) {
    beginVideoPause();
    play.clock = {10, 14};
    show();
    EXPECT_TRUE(updateVideoPause());
    play.clock = {10, 20};
    // The pause is still on after 14 minutes and over after 20. The header has to see that in a
    // frame before the clock goes back.
    play.frame();
    play.clock = {10, 5};  // set back
    EXPECT_FALSE(updateVideoPause());
}

TEST_F(Header, CountsWhatPopUpsHavePaidWhenItArrives) {
    show();
    const int before = state().TotalCoin;
    // The money is saved at once, but the number on the header waits until the coins have arrived,
    // so a player who leaves early loses nothing.
    coins(70).give();
    EXPECT_EQ(saved().getInt("WorldTotalCoin1"), before + 70);
    play.frame();
    EXPECT_TRUE(play.find(format("%d", before)));
    play.pass(1.1);
    EXPECT_TRUE(play.find(format("%d", before + 70)));
}

TEST_F(Header, PaysTheLifeOfAVideoOnlyWhereOneIsMissing) {
    show();
    state().isVideoForLife = true;
    play.watchVideo();
    play.pass(0.1);
    EXPECT_EQ(savedLives(), 5);
    // The reward stays due while all five lives are there and is paid as soon as one is missing,
    // as the next lines show.
    EXPECT_TRUE(videoRewardDue()) << "nothing to pay: the five lives are complete";

    saved().setInt("TotalLife", 2);
    state().isVideoForLife = true;
    play.pass(0.1);
    EXPECT_EQ(savedLives(), 3);
    EXPECT_FALSE(videoRewardDue());
    EXPECT_TRUE(play.find("3/"));
}

TEST_F(Header, OpensItsBoardsAndBooksWhatTheyGive) {
    saved().setInt("TotalLife", 1);
    saved().setInt("TotalDiamond", 110);
    saved().setInt("Burger_ColaCount", 100);  // completes a task
    saved().setInt("VideoAdCount", 5);        // the next video gives infinite life
    show();
    // The board must be there right after the tap; the passes let it move in and each button
    // finish. After the last picture it has to be closed again, or it would catch the next tap.
    const auto tapThrough = [this](Point button, AlertKind opens, const std::vector<const char*>& pictures) {
        play.tap(button);
        EXPECT_EQ(opened(), opens);
        play.pass(0.7);
        for (const char* picture : pictures) {
            play.tap(play.find(picture));
            play.pass(1);
        }
        EXPECT_EQ(opened(), NoAlert);
    };
    const Point plus = play.find("selection_header_button.png")->toWorld({23, 23});
    tapThrough(plus, LifeAlert, {"alert_life_button1.png"});
    // The five lives cost 100 of the 110 diamonds, leaving 10; the finished task then adds 2,
    // which makes 12.
    EXPECT_TRUE(play.find("5/") && play.find("10"));
    tapThrough(onScreen(80, 640), AchievementAlert, {"alert_achievement_button.png", "alert_close.png"});
    EXPECT_TRUE(play.find("12"));

    play.tap(onScreen(972, 480));
    play.pass(0.7);
    play.watchVideo();
    play.pass(0.1);
    play.tap(play.find("alert_tap_to_continue.png"));
    play.pass(1);
    EXPECT_TRUE(infiniteLife());
    EXPECT_TRUE(play.find("10:00"));
}

TEST_F(Header, OneTapOpensOnePopUpAndGoesNoFurther) {
    show();
    play.tap(play.find("selection_header_button.png"));
    EXPECT_EQ(opened(), LifeFullAlert);
    // The open board keeps this tap from the menu button below it, so the menu doesn't come out.
    play.tap(play.find("BT_menu.png"));
    EXPECT_FALSE(play.find("BT_settings.png"));
    EXPECT_EQ(ground->taps, 0);

    saved().setInt("TotalLife", 4);
    show();
    play.tap(play.find("selection_header_button.png"));
    EXPECT_EQ(opened(), LifeAlert);

    show();
    play.tap(play.find("BT_menu.png"));
    play.tap(play.find("BT_settings.png"));  // the menu button still moves
    play.pass(0.4);
    EXPECT_EQ(opened(), NoAlert);
    play.tap(play.find("BT_rate_us.png"));
    // Two buttons tapped in the same moment: the first one wins and the second opens nothing.
    play.tap(play.find("BT_settings.png"));
    play.pass(0.4);
    EXPECT_EQ(opened(), RateUsAlert);
    EXPECT_EQ(ground->taps, 0);

    show();
    play.tap(play.find("BT_menu.png"));
    play.tap(onScreen(80, 640));  // the tasks need not wait for the menu
    EXPECT_EQ(opened(), AchievementAlert);
    play.tap({512, 300});
    EXPECT_EQ(ground->taps, 0);

    show();
    play.drag({972, 350}, {100, 350});  // a swipe from the edge of the screen is no tap on the button there
    EXPECT_EQ(opened(), NoAlert);
}

TEST_F(Header, TheDailyBonusOpensOnceADayAndWaitsForTheScreensOwnPopUp) {
    play.clock.day = 2;
    // Built by hand so that a pop-up can be put on the screen itself before it opens. Ownership
    // passes to play two lines below, and ground remains as a plain pointer.
    ground = new Ground;
    openAlert(ground, NoMoreJobAlert);
    play.open(std::unique_ptr<Ground>(ground));
    EXPECT_EQ(opened(), NoAlert);
    ground->removeChild(AlertTag);
    play.frame();
    EXPECT_EQ(opened(), DailyBonusAlert);

    state().isOpenLifeAlert = true;
    // The wish for the life board isn't lost while the daily bonus is open; it is met in the first
    // frame after that has gone.
    play.frame();
    EXPECT_EQ(opened(), DailyBonusAlert);
    ground->header->removeChild(AlertTag);
    play.frame();
    EXPECT_EQ(opened(), LifeAlert);

    show();
    EXPECT_EQ(opened(), NoAlert);
}

}  // namespace
}  // namespace game
