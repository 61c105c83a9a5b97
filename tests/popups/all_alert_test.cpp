/*
 * Opens pop-ups on a plain screen that counts the taps and back keys reaching it, and lets time
 * pass for their opening and closing. This shows which pictures can't be drawn, when a board takes
 * input, and that a watched video is kept for the board that pays for it.
 */
#include <set>

#include "core/reward_video.h"
#include "popups/board.h"
#include "tests/popups/boards.h"

namespace game {

TEST_F(Boards, NoPopUpShowsAGreyBox) {
    std::set<std::string> notDrawn;
    for (int level = 1; level <= 25; ++level) {
        // The other numbers follow from the level, so the boards are drawn in varied states: level
        // 1 gives sublevel 2 and world 3, level 2 gives sublevel 3 and world 1.
        state().Getno = state().LevelNumber = level;
        state().SubLevelNumber = level % 3 + 1;
        state().WorldNo = (level + 1) % 3 + 1;
        saved().setInt("MistyLevelNo", level % 2 * 4);
        for (int kind = NoAlert; kind <= InternetCheckAlert; ++kind) {
            const bool noWorldFollows = kind == NewWorldAlert && state().WorldNo == 3;
            if (!boardRecord(kind) || noWorldFollows) continue;
            screen = play.open(std::make_unique<ScreenBelow>());
            openAlert(screen, static_cast<AlertKind>(kind));
            play.pass(2.5);
            // Collected over all rounds, so that one failure names every picture concerned once.
            notDrawn.merge(play.notDrawn());
            director().resume();
        }
    }
    EXPECT_EQ(notDrawn, std::set<std::string>());
}

TEST_F(Boards, APopUpTakesAllInputUntilItIsGone) {
    AllAlert* alert = openAlert(screen, NoMoreJobAlert);
    play.pass(0.3);
    tap("alert_close.png");  // still opening
    play.pass(1);
    ASSERT_TRUE(isOpen());

    state().AlertNo = LevelFailAlert;  // what somebody else writes does not change it
    EXPECT_EQ(alert->kind(), NoMoreJobAlert);
    // Noted while the button still exists, since the same place is tapped again after the board
    // has gone.
    const Point button = play.find("alert_no_more_job_button.png")->toWorld({100, 40});
    tap("alert_close.png");
    play.tap(button);  // a closing board takes no more taps
    play.back();
    EXPECT_TRUE(isOpen());
    play.pass(1);
    EXPECT_FALSE(isOpen());
    EXPECT_FALSE(state().isFindNewJob);
    EXPECT_EQ(state().AlertNo, NoAlert);
    EXPECT_EQ(screen->taps + screen->backs, 0);
    play.tap(button);
    EXPECT_EQ(screen->taps, 1);
}

TEST_F(Boards, APopUpThatDoesNotExistIsNotOpened) {
    EXPECT_EQ(openAlert(screen, NoAlert), nullptr);
    EXPECT_FALSE(isOpen());
    EXPECT_EQ(state().AlertNo, NoAlert);
}

TEST_F(Boards, AVideoStaysDueUntilItsRewardIsPaid) {
    play.watchVideo();
    for (const AlertKind other : {LevelStartAlert, AchievementAlert, AddTimeAlert}) {
        screen = play.open(std::make_unique<ScreenBelow>());
        open(other);
        // None of these three boards may use up the reward, as it belongs to another one.
        EXPECT_TRUE(videoRewardDue()) << other;
    }
    tap("alert_customer_add_button2.png");
    play.pass(0.5);
    EXPECT_TRUE(state().isVideoForOffer);  // the kitchen pays it at once
    // The video that was already watched is used, so no other is asked for.
    EXPECT_EQ(play.activity->count("loadAdcolony_Reward"), 0);
}

}  // namespace game
