/*
 * Plays a reward video over a running and over a paused game, and checks that the game beneath
 * gets neither frames nor taps until the video has ended and its reward is due.
 */
#include "desktop/activity.h"

#include <gtest/gtest.h>

#include "core/admob_helper.h"
#include "core/reward_video.h"
#include "tests/harness/play.h"

namespace game {
namespace {

// Counts the frames and taps that get through to the game.
class Clicker : public Layer {
public:
    int taps = 0;
    int frames = 0;
    Clicker() {
        everyFrame("count", [this] { ++frames; });
    }
    bool onTouchesBegan(Point) override {
        ++taps;
        return true;
    }
};

TEST(DesktopActivity, AVideoCoversTheStandingGameAndThenPays) {
    for (const bool wasPaused : {false, true}) {
        Play play;
        platform().log = [](const std::string&) {};
        desktop::useStandInActivity();
        auto* screen = play.open(std::make_unique<Clicker>());
        EXPECT_TRUE(AdmobHelper::isInternetConnected());

        AdmobHelper::loadAdcolony_Reward();
        // A second request must not add another video, as the picture has to be gone after about
        // two seconds.
        AdmobHelper::loadAdcolony_Reward();
        // The end of the video may lift its own pause, but not one that was there before.
        if (wasPaused) director().pause();
        play.frame();
        // Drops the frames counted before the video covered the game.
        screen->frames = 0;
        play.pass(1);
        play.tap({500, 300});
        EXPECT_EQ(screen->frames, 0);
        EXPECT_EQ(screen->taps, 0);
        EXPECT_NE(play.find("video_stand_in.png"), nullptr);
        EXPECT_FALSE(videoRewardDue());

        play.pass(1.1);
        EXPECT_TRUE(videoRewardDue());
        EXPECT_EQ(play.find("video_stand_in.png"), nullptr);
        EXPECT_EQ(director().paused(), wasPaused);
        play.tap({500, 300});
        EXPECT_EQ(screen->taps, 1);
    }
}

}  // namespace
}  // namespace game
