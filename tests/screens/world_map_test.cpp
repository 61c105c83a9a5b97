/*
 * Plays the map screens of three worlds through the Play harness and checks when a restaurant
 * opens, how the map scrolls, and which signs and boards appear. Each test writes its saved values
 * before it shows the screen, and shows the screen anew after changing them. The fixture swaps the
 * level screen for a counter, so a successful tap is seen as a number and no real level is built.
 */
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
        // Set after registerScreens(), so that this counting factory is the one in place when a
        // house is tapped.
        screens().levels = [this] {
            ++levelScreens;
            return std::make_unique<Scene>();
        };
        saved().setBool("isToadayBonus", true);  // the daily present doesn't open
        saved().setInt("StoreDate", play.clock.day);
    }

    // Numbers the restaurants from 1 by their place in the list: setKeys(1, {25, 7}) writes
    // KeyValue1_1 = 25 and KeyValue1_2 = 7. Restaurants beyond the list keep what they had.
    void setKeys(int world, std::initializer_list<int> keys) {
        int restaurant = 0;
        for (int held : keys) saved().setInt(format("KeyValue%d_%d", world, ++restaurant), held);
    }
    float left() const {  // position of the map's left edge on the screen
        const Node* map = play.find(format("wa%d_bg_1.png", state().WorldNo));
        return map->toWorld({0, 0}).x;
    }
    // Swipes until the restaurant is in view, then taps it.
    void visit(int world, int restaurant) {
        const Node* area = play.find(format("wa%d_dummy_%d.png", world, restaurant));
        const Rect box = area->box();
        // The box is in the parent's coordinates, so its right edge goes through the parent's
        // toWorld. It is worked out anew on each call because every swipe moves the map.
        const auto cutOff = [&] { return area->parent()->toWorld({box.x + box.width, box.y}).x > 1024; };
        for (int swipe = 1; swipe <= 5 && cutOff(); ++swipe) play.drag({900, 400}, {100, 400});
        play.tap(area);
    }
};

TEST_F(Map, ARestaurantOpensWithThe25thKeyOfTheOneBefore) {
    // Only the first restaurant's count is written, so the last row asks for restaurant 3 while
    // restaurant 2 has no keys. The alert must then name restaurant 2 and a total of 25 * (3 - 1)
    // = 50.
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

TEST_F(Map, FollowsTheFingerAndOpensAHouseOnlyForATap) {
    play.open(std::make_unique<W1_Selection>());
    play.drag({700, 400}, {400, 420});  // a swipe that starts and ends on a house
    EXPECT_EQ(left(), -300);
    play.drag({400, 300}, {400, 500});
    EXPECT_EQ(left(), -300);
    // Moving 800 to the right from -300 would give 500, but the map stops at its left end.
    play.drag({100, 400}, {900, 400});
    EXPECT_EQ(left(), 0);
    EXPECT_EQ(levelScreens, 0);
    play.drag({600, 400}, {605, 408});  // a tap with a trembling finger
    EXPECT_EQ(levelScreens, 1);
}

TEST_F(Map, AHousesSignsOpenItToo) {
    for (const char* sign : {"wa1_open_button.png", "map_key_sign_open.png"}) {
        levelScreens = 0;
        play.open(std::make_unique<W1_Selection>());
        play.tap(play.find(sign));
        EXPECT_EQ(levelScreens, 1) << sign;
    }
}

TEST_F(Map, AnOpenSignCoversNoKeyCount) {
    for (int world = 1; world <= 3; ++world) {
        for (int open = 1; open <= 5; ++open) {
            // With open = 3 the counts are 25, 25, 0, 0, 0: restaurant 3 is the last open one and
            // still shows 0/25.
            for (int restaurant = 1; restaurant <= 5; ++restaurant)
                saved().setInt(format("KeyValue%d_%d", world, restaurant), restaurant < open ? 25 : 0);
            play.show(screens().map.at(world)());
            const Rect sign = play.find("wa1_open_button.png")->box();
            const Node* count = play.find("0/25")->parent();
            // Taking left() away turns the screen position into one on the map, comparable with
            // the sign's box even if the map has scrolled.
            const Point at = count->parent()->toWorld(count->position) - Point{left(), 0};
            const Size size = count->size();
            // The position is the count's middle, hence the half sizes. The count may lie to
            // either side of the sign or past its far edge in y.
            EXPECT_TRUE(at.x + size.width / 2 <= sign.x || at.x - size.width / 2 >= sign.x + sign.width ||
                        at.y - size.height / 2 >= sign.y + sign.height)
                << world << open;
        }
    }
}

TEST_F(Map, ShowsWhatIsOpenAndHowManyKeysAreHeld) {
    setKeys(1, {25, 7});
    play.open(std::make_unique<W1_Selection>());
    // 25 + 7 = 32 keys are held in all; the three restaurants left unwritten add nothing.
    EXPECT_TRUE(play.find("25/25"));
    EXPECT_TRUE(play.find("7/25"));
    EXPECT_TRUE(play.find("32/50"));
    EXPECT_TRUE(play.find("32/100"));
    EXPECT_GT(play.find("wa1_open_button.png")->position.x, 1024);  // next to the second house

    setKeys(1, {25, 25, 25, 25, 25});
    play.open(std::make_unique<W1_Selection>());
    EXPECT_FALSE(play.find("wa1_open_button.png"));
    EXPECT_FALSE(play.find("level_lock.png"));
}

TEST_F(Map, NothingMovesUnderAPopUp) {
    auto* map = play.open(std::make_unique<W1_Selection>());
    openAlert(map, PauseAlert);
    play.drag({900, 400}, {100, 400});
    play.back();
    EXPECT_EQ(left(), 0);
    EXPECT_FALSE(director().fading());
}

TEST_F(Map, CelebratesTheNextRestaurantOnceAndKeepsWhatWasPlayedThere) {
    // The second round uses another restaurant, 4 instead of 3, because the first has already been
    // celebrated by then.
    for (const int played : {0, 3}) {
        const int done = played == 0 ? 2 : 3;
        state().MainLevelNumber = done;
        setKeys(3, {25, 25, 25});
        saved().setBool(format("IsAllLevelDoneAlert1_%d_%d", 3, done), true);
        saved().setInt(format("LevelValue%d_%d_%d", 3, done + 1, 1), played);
        for (const bool first : {true, false}) {
            // Starts with fresh audio, so a sound from the earlier opening isn't heard again.
            audio() = Audio();
            play.open(std::make_unique<W3_Selection>());
            play.pass(1.1);
            EXPECT_EQ(play.heard("unlock_food.mp3"), first);
            EXPECT_EQ(left() < 0, first);
            // A level value of 0 is raised to 1, while a 3 from earlier play stays 3.
            EXPECT_EQ(saved().getInt(format("LevelValue%d_%d_%d", 3, done + 1, 1)), std::max(played, 1));
        }
    }
}

TEST_F(Map, TheAllDoneBoardWaitsForOtherBoards) {
    saved().setBool("isAllLevelDone", true);
    saved().setBool("isToadayBonus", false);  // the daily present opens first
    auto* map = play.open(std::make_unique<W1_Selection>());
    play.pass(0.5);
    EXPECT_EQ(state().AlertNo, DailyBonusAlert);
    // Takes the alert off whichever child holds it. Only that child's own list changes, so the
    // loop over the map's children stays valid.
    for (const auto& child : map->children())
        if (child->child(AlertTag)) child->removeChild(AlertTag);
    play.pass(0.1);
    EXPECT_EQ(state().AlertNo, ResetAlert);
}

}  // namespace
}  // namespace game
