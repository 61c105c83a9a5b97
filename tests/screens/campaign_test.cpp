#include <gtest/gtest.h>

#include "core/progress.h"
#include "core/screens.h"
#include "screens/register_screens.h"
#include "tests/harness/cook.h"

namespace game {
namespace {

struct Campaign : testing::Test {
    Play play;

    void tap(const std::string& picture) {  // when all has come to rest
        play.pass(4);
        const Node* found = play.find(picture);
        ASSERT_TRUE(found) << picture;
        play.tap(found);
    }
};

TEST_F(Campaign, LeadsFromTheTitleThroughAWonStageToTheNext) {
    registerScreens();
    play.show(screens().title());
    tap("play_btn.png");
    tap("alert_daily_bonus_button1.png");  // claims
    tap("alert_daily_bonus_button2.png");  // and closes
    tap("wa1_dummy_1.png");
    play.pass(1);
    ASSERT_TRUE(play.find("0/25"));
    const int coins = state().TotalCoin;
    const int diamonds = state().TotalDiamond;
    play.tap({487, 66});  // the level in front
    tap("alert_start_button3.png");

    play.pass(5);
    Kitchen* kitchen = dynamic_cast<Kitchen*>(director().scene()->children().front().get());
    ASSERT_TRUE(kitchen);
    Cook(play, *kitchen).workUntilEnd();
    EXPECT_EQ(starsWon(1), 1);
    tap("alert_done_button1.png");

    tap("alert_close.png");  // of the next stage's start board
    EXPECT_EQ(state().TotalCoin, coins + state().TotalLocalCoin);
    EXPECT_EQ(state().TotalDiamond, diamonds + 1);
    EXPECT_EQ(restaurantKeys(1, 1), 1);
    EXPECT_TRUE(play.find("1/25"));
    EXPECT_EQ(state().LevelNumber, 2);
    EXPECT_EQ(state().SubLevelNumber, 1);
}

}  // namespace
}  // namespace game
