/*
 * Checks the way from the opening show to the title screen and on to the map, and the boards and
 * voices of the title. Most tests open the title directly and let three seconds pass, since the
 * play button comes in late and can't be found before. Outside effects are observed through
 * functions set on the platform and calls recorded by the activity. Values saved in one round of a
 * loop are still there in the next.
 */
#include <gtest/gtest.h>

#include "core/fresh_start.h"
#include "engine/text_format.h"
#include "screens/loading_screen.h"
#include "screens/main_screen.h"
#include "screens/register_screens.h"
#include "tests/harness/play.h"

namespace game {
namespace {

struct Title : testing::Test {
    Play play;
    // The member play is built before this body runs, so the screens are registered with the game
    // already set up.
    Title() { registerScreens(); }
    void openTitle() {
        play.open(std::make_unique<MainScreen>());
        play.pass(3);  // the play button has appeared
    }
};

TEST_F(Title, TheShowLeadsToTheTitleAndPlayToTheMap) {
    play.show(LoadingScreen::createScene());
    play.pass(4);
    // Neither a tap nor the back key cuts the show short: after 7.9 seconds it is still running,
    // and the title is there by 8.6.
    play.tap({512, 384});
    play.back();
    play.pass(3.9);
    EXPECT_FALSE(play.find("splash_bg.png"));
    play.pass(0.7);
    ASSERT_TRUE(play.find("splash_bg.png"));
    int taps = 0;
    for (const auto& effect : audio().effects()) taps += effect.file == "main panel tap.mp3";
    EXPECT_EQ(taps, 9);
    EXPECT_TRUE(play.heard("Char_jump.mp3"));

    play.pass(3);
    const Node* button = play.find("play_btn.png");
    play.tap(button);
    // The first tap starts the change of screens. The second tap and the back key come during it
    // and must not open the exit board.
    play.tap(button);
    play.back();
    EXPECT_FALSE(play.find("Alert_Exit2.png"));
    play.pass(1.6);
    EXPECT_TRUE(play.find("wa1_bg_1.png"));
    EXPECT_EQ(audio().music(), "level_bgm.mp3");
}

// World 1 opens without a download. From one finished world on, the pictures of the next one
// decide: with worldsDone 1, isLevel2Download leads to world 2 if it is true, and to the choice of
// worlds if not.
TEST_F(Title, PlayOpensTheFurthestWorldWhosePicturesAreHere) {
    const struct {
        int worldsDone;
        bool fetched;
        const char* opens;
    } cases[] = {{0, false, "wa1_bg_1.png"},
                 {1, false, "world_selection_bg.png"},
                 {1, true, "wa2_bg_1.png"},
                 {2, false, "world_selection_bg.png"},
                 {2, true, "wa3_bg_1.png"}};
    for (const auto& each : cases) {
        saved().setInt("WorldDoneNo", each.worldsDone);
        saved().setBool(format("isLevel%dDownload", each.worldsDone + 1), each.fetched);
        openTitle();
        play.tap(play.find("play_btn.png"));
        play.pass(1.6);
        EXPECT_TRUE(play.find(each.opens)) << each.worldsDone << each.fetched;
    }
}

TEST_F(Title, APlayerWhoseProgressCantBeSavedIsToldOnce) {
    int told = 0;
    platform().showMessage = [&](const std::string&, const std::string&) { ++told; };
    openTitle();
    EXPECT_EQ(told, 0);
    // /dev/null is no folder, so no file can be created below it and saving fails. The first
    // values are written again because this store starts without them.
    saved().open("/dev/null/values");
    writeFirstRunValues();
    openTitle();
    openTitle();
    EXPECT_EQ(told, 1);
}

TEST_F(Title, OneVoiceSpeaksAtATime) {
    play.open(std::make_unique<MainScreen>());
    std::vector<std::string> voices;
    // Forty taps at a tenth of a second make four seconds. Taps while a voice speaks must not
    // start another, so just these two sounds are heard, in this order.
    for (int tap = 0; tap < 40; ++tap) {  // long enough for the title's voice to speak once
        play.tap({674, 500});
        play.pass(0.1);
    }
    for (const auto& effect : audio().effects()) voices.push_back(effect.file);
    EXPECT_EQ(voices, (std::vector<std::string>{"welcome_splash.mp3", "title.mp3"}));
}

TEST_F(Title, TheBackKeyAsksBeforeLeaving) {
    openTitle();
    play.back();
    play.back();
    // The question about an ad is sent when the board opens; one call shows that the second press
    // of the key opened no second board.
    EXPECT_EQ(play.activity->count("isAvailAd"), 1);
    const Node* no = play.find("BT_No.png");
    ASSERT_TRUE(no);
    play.tap(play.find("play_btn.png"));  // the button is below the open board
    play.tap(no);
    // The board takes between 0.2 and 0.4 seconds to go, and a second tap in that time must not
    // disturb it.
    play.tap(no);
    play.pass(0.2);
    EXPECT_TRUE(play.find("Alert_Exit2.png"));
    play.pass(0.2);
    EXPECT_FALSE(play.find("Alert_Exit2.png"));
    EXPECT_EQ(state().indexScene, 0);

    // Both rounds use the same activity, so its counts add up. The round without an ad comes first
    // and must leave loadAdmob at 0.
    for (const bool adIsReady : {false, true}) {
        openTitle();
        play.back();
        state().isAvail = adIsReady;
        play.tap(play.find("BT_Yes.png"));
        EXPECT_EQ(
            play.activity->count(adIsReady ? "setValueForCheckScreen closeApp" : "setValueForCheckScreen closeApp1"),
            adIsReady ? 2 : 1);
        EXPECT_EQ(play.activity->count("loadAdmob"), adIsReady ? 1 : 0);
        play.pass(0.4);
        EXPECT_FALSE(play.find("Alert_Exit2.png"));  // the board closes even if the activity keeps the app running
    }
}

TEST_F(Title, TheInfoBoardOpensPagesAndStaysUntilItIsClosed) {
    std::vector<std::string> pages;
    platform().openAddress = [&](const std::string& page) { pages.push_back(page); };
    openTitle();
    play.tap(play.find("BT_info.png"));
    play.pass(1.4);
    const Node* link = play.find("BT_twitter.png");
    play.tap(link);
    play.tap(link);  // the animation of the first tap is still running
    play.pass(0.6);
    EXPECT_EQ(pages.size(), 1U);
    play.tap(play.find("alert_close.png"));
    play.pass(2);
    EXPECT_FALSE(play.find("social_media_alert.png"));
    play.tap(play.find("play_btn.png"));
    // Play works again once the board has gone, and the index of the scene moves from the title's
    // 0 to 1.
    EXPECT_EQ(state().indexScene, 1);
}

}  // namespace
}  // namespace game
