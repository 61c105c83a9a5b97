/*
 * Opens the simple boards, presses their buttons and checks the screens opened, the calls to the
 * activity and the saved values. Most tests go through the fixture's open, which waits until the
 * board takes taps, and then let time pass so that the button can finish its work. The last test
 * compares long lists of saved values before and after starting over.
 */
#include "core/restaurant.h"
#include "core/tasks.h"
#include "engine/text_format.h"
#include "tests/popups/boards.h"

namespace game {

TEST_F(Boards, EveryNoticeDoesWhatItsButtonSaysAndGivesTheTouchBack) {
    // What one button has to do. A case without leadsTo and asksFor expects the board simply to
    // close.
    struct Case {
        AlertKind kind;
        std::string button;
        Names leadsTo = {};
        std::string asksFor = {};  // of the activity, and the board stays
    };
    const std::string ok = "alert_life1_button.png";
    for (const Case& each :
         {Case{LifeFullAlert, ok}, Case{UnlockKeyAlert, ok}, Case{WorldLockAlert, ok},
          Case{InternetCheckAlert, "Alert_internet_check_button.png"},
          Case{TaskDoneAlert, "alert_achievement_hint_button.png"},
          Case{BoosterRewardAlert, "alert_booster_reward_button.png"}, Case{ResetAlert, "alert_reset_button2.png"},
          Case{NewFoodAlert, "Alert_new_food_button.png", {"map"}},
          Case{NewWorldAlert, "Alert_new_world_button.png", {"worlds"}},
          Case{SettingsAlert, "alert_settings_button1.png", {}, "ShareMail"},
          Case{InviteAlert, "alert_invite_button1.png", {}, "SharePoster"},
          Case{RateUsAlert, "alert_rate_us_button.png", {}, "showMoreApps https"}}) {
        SCOPED_TRACE(each.kind);
        // The cases share one fixture, so the list, the flag and the screen with its tap counter
        // start afresh for each of them.
        opened.clear();
        state().isFindNewJob = false;
        screen = play.open(std::make_unique<ScreenBelow>());
        open(each.kind);
        tap(each.button);
        // It must not double the effect: a second screen would show in the opened list, and a
        // second request in the count.
        tap(each.button);  // the second tap of an impatient player
        play.pass(1);
        EXPECT_EQ(opened, each.leadsTo);
        EXPECT_EQ(state().isFindNewJob, each.kind == BoosterRewardAlert || each.kind == UnlockKeyAlert);
        // The button has opened another screen, so there is no board to close and no touch to give
        // back.
        if (!each.leadsTo.empty()) continue;
        if (!each.asksFor.empty()) {
            EXPECT_EQ(play.activity->count(each.asksFor), 1);
            tap("alert_close.png");
            play.pass(1);
        }
        EXPECT_FALSE(isOpen());
        // With the board gone, a tap in the middle reaches the screen below, and it is the first
        // one to do so.
        play.tap(Point{512, 384});
        EXPECT_EQ(screen->taps, 1);
    }
}

TEST_F(Boards, ANewRestaurantIsShownOnTheMapHoweverItsBoardIsClosed) {
    open(NewFoodAlert);
    tap("alert_close.png");
    play.pass(1);
    EXPECT_EQ(opened, Names{"map"});
}

TEST_F(Boards, ALockedRestaurantCountsTheKeysBeforeIt) {
    // Saves 1, 4, 9 and 16 keys for the four restaurants, so that each sum shows which of them
    // were counted.
    for (int restaurant = 1; restaurant <= 4; ++restaurant)
        saved().setInt(format("KeyValue1_%d", restaurant), restaurant * restaurant);
    state().LockKeyLevelNo = 75;
    // Three restaurants give 1 + 4 + 9 = 14, and the fourth adds 16 to make 30.
    for (const auto& [before, keys] : {std::pair{1, "1"}, {3, "14"}, {4, "30"}}) {
        state().FindKeyNo = before;
        AllAlert* alert = open(UnlockKeyAlert);
        EXPECT_TRUE(play.find(keys) && play.find("75"));
        // Takes the board away at once, so that the next search can't find the numbers of the old
        // one.
        alert->remove();
    }
}

TEST_F(Boards, TheMusicFollowsItsSwitch) {
    saved().setBool("isBgSound", false);
    open(SettingsAlert);
    // The saved switch already counts when the board is opened, before anybody taps it.
    EXPECT_EQ(audio().musicVolume(), 0);
    tap("BT_sound1_off.png");
    play.pass(0.5);
    EXPECT_TRUE(saved().getBool("isBgSound"));
    EXPECT_EQ(audio().musicVolume(), 1);
    tap("BT_sound1_on.png");
    play.pass(0.5);
    EXPECT_FALSE(saved().getBool("isBgSound"));
    EXPECT_EQ(audio().musicVolume(), 0);
}

TEST_F(Boards, StartingOverIsAskedTwiceAndLeavesAFreshGameWithoutCoins) {
    // Gathers the keys that starting over has to restore. A new saved value that belongs to the
    // player's progress should be added here, or this test won't notice that it survives.
    std::vector<std::string> keys{"TotalDiamond", "TotalLife",  "WorldDoneNo",
                                  "WhichBooster", "BoosterNo3", "isAllLevelDone"};
    for (const Restaurant& each : restaurants()) {
        for (const char* item : {"NoOfPlate", "NoOfFrayer", "GlassMachineValue", "NoOfGlassUpgade", "DecorationNo"})
            keys.push_back(each.key(item));
        for (const std::string& item : each.ingredients) keys.push_back(each.ingredientKey(item));
        keys.push_back(each.sideKey());
        keys.push_back(format("KeyValue%d_%d", each.world(), each.number()));
        keys.push_back(format("WhichLevel%d_%d", each.world(), each.number()));
        for (int level = 1; level <= 25; ++level) {
            keys.push_back(format("LevelValue%d_%d_%d", each.world(), each.number(), level));
            keys.push_back(format("LevelStarValue%d_%d_%d", each.world(), each.number(), level));
        }
    }
    for (int number = 1; number <= TaskCount; ++number) {
        keys.push_back(task(number).counter);
        keys.push_back(format("TaskClaimCount%d", number));
    }
    // Reads all keys in the same order each time, so that two lists can be compared as a whole.
    const auto values = [&keys] {
        std::vector<int> all;
        for (const std::string& key : keys) all.push_back(saved().getInt(key));
        return all;
    };
    // Has to be read before the next line overwrites the values, because it is the state expected
    // at the end.
    const std::vector<int> fresh = values();
    for (const std::string& key : keys) saved().setInt(key, 7);
    const std::vector<int> played = values();

    open(ResetAlert);
    // The place is given in the coordinates of the question's picture and turned into a place on
    // the screen.
    const auto answer = [this](Point on) {  // of the second question
        play.tap(play.find("alert_reset2.png")->toWorld(on));
        play.pass(0.5);
    };
    // The question isn't there yet, so this tap must not answer it.
    play.tap(Point{512, 386});  // where the question will be
    tap("alert_reset_button1.png");
    play.pass(0.5);
    answer({390, 70});  // rather not
    // Refusing closes the question and leaves each value as it was.
    EXPECT_EQ(values(), played);
    tap("alert_reset_button1.png");
    play.pass(0.5);
    // The question covers the board and takes the input, so this button must not close the board
    // before the answer.
    tap("alert_reset_button2.png");  // under the question
    answer({160, 70});
    EXPECT_EQ(values(), fresh);
    // The coins are kept in the running state as well, which has to be emptied along with the
    // saved values.
    EXPECT_EQ(state().TotalCoin, 0);
    EXPECT_EQ(opened, Names{"map"});
}

}  // namespace game
