#include "screens/world_map.h"

#include <gtest/gtest.h>

#include "core/screens.h"
#include "engine/text_format.h"
#include "popups/all_alert.h"
#include "screens/register_screens.h"
#include "tests/harness/play.h"

namespace game {
namespace {

struct Map : testing::Test {
    Play play;
    int levelScreens = 0;
    Map() {
        registerScreens();
        screens().levels = [this] {
            ++levelScreens;
            return std::make_unique<Scene>();
        };
        saved().setBool("isToadayBonus", true);  // no bonus board in the way
        saved().setInt("StoreDate", play.clock.day);
    }

    void setKeys(int world, std::initializer_list<int> keys) {
        int restaurant = 0;
        for (int held : keys) saved().setInt(format("KeyValue%d_%d", world, ++restaurant), held);
    }
    // Brings the restaurant into view as a finger would, and taps it.
    void visit(int world, int restaurant) {
        const std::string area = format("wa%d_dummy_%d.png", world, restaurant);
        for (int i = 0; i < 10; ++i) {
            const Rect box = play.find(area)->box();
            if (play.find(area)->parent()->toWorld({box.x + box.width, box.y}).x < 1024) break;
            play.drag({900, 700}, {100, 700});
        }
        play.tap(play.find(area));
    }
};

TEST_F(Map, ARestaurantOpensWithThe25thKeyOfTheOneBefore) {
    const struct {
        int world, keys, restaurant;
        bool open;
    } cases[] = {{1, 0, 1, true},   {1, 24, 2, false}, {1, 25, 2, true},
                 {2, 24, 2, false}, {3, 25, 2, true},  {1, 25, 3, false}};
    for (const auto& each : cases) {
        setKeys(each.world, {each.keys});
        levelScreens = 0;
        play.show(screens().map.at(each.world)());
        visit(each.world, each.restaurant);
        EXPECT_EQ(levelScreens, each.open ? 1 : 0) << each.world << each.keys << each.restaurant;
        play.pass(0.5);
        if (each.open) {
            EXPECT_EQ(state().MainLevelNumber, each.restaurant);
            continue;
        }
        EXPECT_EQ(state().AlertNo, UnlockKeyAlert);
        EXPECT_EQ(state().FindKeyNo, each.restaurant - 1);
        EXPECT_EQ(state().LockKeyLevelNo, 25 * (each.restaurant - 1));
    }
}

TEST_F(Map, OneTapIsForOneRestaurant) {
    play.open(std::make_unique<W1_Selection>());
    play.find("wa1_dummy_2.png")->position = play.find("wa1_dummy_3.png")->position = {512, 500};
    play.find("wa1_dummy_1.png")->position = {0, 0};
    play.tap({512, 500});
    EXPECT_EQ(state().FindKeyNo, 1);
}

TEST_F(Map, ShowsWhatIsOpenAndHowManyKeysAreHeld) {
    setKeys(1, {25, 7});
    play.open(std::make_unique<W1_Selection>());
    EXPECT_TRUE(play.find("25/25"));
    EXPECT_TRUE(play.find("7/25"));
    EXPECT_TRUE(play.find("32/50"));
    EXPECT_TRUE(play.find("32/100"));
    EXPECT_EQ(play.find("wa1_open_button.png")->position.x, 2018);

    setKeys(1, {25, 25, 25, 25, 25});
    play.open(std::make_unique<W1_Selection>());
    EXPECT_FALSE(play.find("wa1_open_button.png"));
    EXPECT_FALSE(play.find("level_lock.png"));
}

TEST_F(Map, NothingMovesUnderAPopUp) {
    const auto* map = play.open(std::make_unique<W1_Selection>());
    const Node* strip = play.find("wa1_bg_1.png");
    play.drag({100, 700}, {900, 700});
    EXPECT_EQ(strip->position.x, 512);
    openAlert(const_cast<W1_Selection*>(map), PauseAlert);
    play.drag({900, 700}, {100, 700});
    play.back();
    EXPECT_EQ(strip->position.x, 512);
    EXPECT_FALSE(director().fading());
}

TEST_F(Map, CelebratesTheNextRestaurantOnceAndKeepsWhatWasPlayedThere) {
    for (const int played : {0, 3}) {
        const int done = played == 0 ? 2 : 3;
        state().MainLevelNumber = done;
        setKeys(3, {25, 25, 25});
        saved().setBool(format("IsAllLevelDoneAlert1_%d_%d", 3, done), true);
        saved().setInt(format("LevelValue%d_%d_%d", 3, done + 1, 1), played);
        for (const bool first : {true, false}) {
            audio() = Audio();
            play.open(std::make_unique<W3_Selection>());
            play.pass(1.1);
            EXPECT_EQ(play.heard("unlock_food.mp3"), first);
            EXPECT_EQ(play.find("wa3_bg_1.png")->position.x < 0, first);
            EXPECT_EQ(saved().getInt(format("LevelValue%d_%d_%d", 3, done + 1, 1)), std::max(played, 1));
        }
    }
}

TEST_F(Map, TheAllDoneBoardWaitsForOtherBoards) {
    saved().setBool("isAllLevelDone", true);
    saved().setBool("isToadayBonus", false);  // the header opens the daily bonus first
    auto* map = play.open(std::make_unique<W1_Selection>());
    play.pass(0.5);
    EXPECT_EQ(state().AlertNo, DailyBonusAlert);
    for (const auto& child : map->children())
        if (child->child(AlertTag)) child->removeChild(AlertTag);
    play.pass(0.1);
    EXPECT_EQ(state().AlertNo, ResetAlert);
}

}  // namespace
}  // namespace game
