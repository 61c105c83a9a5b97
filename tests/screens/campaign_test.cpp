/*
 * Plays the first world from the outside, by tapping pictures and cooking whole stages, then
 * checks the saved progress and what the next screen shows. The fixture's helpers act on whatever
 * scene is current: a tap looks up its picture, and winning a stage needs a kitchen on screen. The
 * shortcut to the last stage writes saved values, so it has to run before the level screen opens
 * and reads them. An ASSERT that fails in a helper leaves just that helper; the test itself goes
 * on.
 */
#include <gtest/gtest.h>

#include "core/progress.h"
#include "core/screens.h"
#include "engine/text_format.h"
#include "restaurants/open_restaurants.h"
#include "screens/register_screens.h"
#include "tests/harness/cook.h"

namespace game {
namespace {

struct Campaign : testing::Test {
    Play play;

    void tap(const std::string& picture) {  // waits for animations first
        play.pass(4);
        const Node* found = play.find(picture);
        ASSERT_TRUE(found) << picture;
        play.tap(found);
    }

    // The kitchen has to be the scene's first child. On another screen the cast gives null and the
    // helper ends before the cook starts.
    void winStage() {
        play.pass(5);
        Kitchen* kitchen = dynamic_cast<Kitchen*>(director().scene()->children().front().get());
        ASSERT_TRUE(kitchen);
        Cook(play, *kitchen).workUntilEnd();
        ASSERT_TRUE(state().isLevelDone);
    }

    void winAllButTheLastStage(const KitchenRecord& record) {
        const int number = state().MainLevelNumber;
        Cook::buyEverything(record);
        saved().setInt("MistyLevelNo", 0);  // so that no mystery box opens
        // One key short of the full count, so the level screen reads 24/25. Earlier levels get 3
        // stars and value 4, the last one 2 and 3, which leaves its third stage to be won for the
        // final key.
        saved().setInt(format("KeyValue1_%d", number), restaurantKeyCount - 1);
        saved().setInt(format("WhichLevel1_%d", number), lastLevel);
        for (int level = 1; level <= lastLevel; ++level) {
            const int won = level < lastLevel ? 3 : 2;
            saved().setInt(format("LevelStarValue1_%d_%d", number, level), won);
            saved().setInt(format("LevelValue1_%d_%d", number, level), won + 1);
        }
    }
};

TEST_F(Campaign, LeadsFromTheTitleThroughAWonStageToTheNext) {
    registerScreens();
    play.show(screens().title());
    tap("play_btn.png");
    tap("alert_daily_bonus_button1.png");  // takes the present
    tap("alert_daily_bonus_button2.png");  // closes the board
    tap("wa1_dummy_1.png");
    play.pass(1);
    ASSERT_TRUE(play.find("0/25"));
    const int coins = state().TotalCoin;
    const int diamonds = state().TotalDiamond;
    play.tap({487, 66});  // the current level
    tap("alert_start_button3.png");

    winStage();
    EXPECT_EQ(starsWon(1), 1);
    tap("alert_done_button1.png");

    tap("alert_close.png");  // closes the start board of the next stage
    EXPECT_EQ(state().TotalCoin, coins + state().TotalLocalCoin);
    EXPECT_EQ(state().TotalDiamond, diamonds + 1);
    EXPECT_EQ(restaurantKeys(1, 1), 1);
    EXPECT_TRUE(play.find("1/25"));
    EXPECT_EQ(state().LevelNumber, 2);
    EXPECT_EQ(state().SubLevelNumber, 1);
}

TEST_F(Campaign, EachLastKeyOpensTheNextRestaurantAndThatOfTheFifthTheNextWorld) {
    registerScreens();
    // Both values are needed to mark today's present as taken; its board would cover the level
    // screen.
    saved().setInt("StoreDate", play.clock.day);  // the daily present doesn't open
    saved().setBool("isToadayBonus", true);
    state().MainLevelNumber = 1;
    for (int number = 1; number <= 5; ++number) {
        SCOPED_TRACE(number);
        ASSERT_EQ(state().MainLevelNumber, number);
        winAllButTheLastStage(*openRestaurants().at(number - 1).record);
        play.show(screens().levels());
        EXPECT_TRUE(play.find("24/25"));
        play.tap({487, 66});
        tap("alert_start_button3.png");
        winStage();
        tap("alert_done_button1.png");
        // The fifth restaurant's last key brings the board for a new world, not the one for new
        // food, so the loop ends before it looks for that.
        if (number == 5) break;
        tap("Alert_new_food_button.png");
        tap(format("wa1_dummy_%d.png", number + 1));
        play.pass(1);
        EXPECT_TRUE(play.find("0/25"));
    }
    tap("Alert_new_world_button.png");
    play.pass(2);
    EXPECT_TRUE(play.find("world_2.png"));
    EXPECT_FALSE(play.find("world_2_1.png"));  // the lock of world 2
}

}  // namespace
}  // namespace game
