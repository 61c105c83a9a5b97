/*
 * Checks when the glasses of a Steak stage fill, stand still and fill again, with the upgrades
 * bought beforehand. The tests play the stage frame by frame, read the glass states from the
 * running kitchen and count the pouring sounds. Each wait starts where the one before it ended, so
 * the expected seconds add up along a test.
 */
#include "kitchens/glass_machines.h"

#include <algorithm>

#include "restaurants/steak/steak.h"
#include "tests/kitchens/stage.h"

namespace game {
namespace {

// Three glasses, each with a machine that needs three seconds.
class GlassMachinesTest : public Stage {
protected:
    void start(int level, int stage) {
        Cook::buyEverything(Steak::record());
        kitchen = Cook::startStage(play, Steak::record(), level, stage);
    }

    const Glass& glass(int number) const { return kitchen->drinks->glasses()[number - 1]; }
    bool allAre(Filling state) const {
        return std::ranges::all_of(kitchen->drinks->glasses(), [&](const Glass& each) { return each.state == state; });
    }
    auto poured() const { return std::ranges::count(audio().effects(), "drink.mp3", &Audio::Effect::file); }

    // Plays on until the condition holds and returns the time that took, counted in frames of 1/60
    // second. A condition that stays false ends the wait at about 20, which then misses the
    // expected value.
    template <class Condition>
    double secondsUntil(Condition condition) {
        double passed = 0;
        for (; passed < 20 && !condition(); passed += 1.0 / 60) play.frame();
        return passed;
    }
};

constexpr double twoFrames = 2.0 / 60;

TEST_F(GlassMachinesTest, AllFillAtTheStartWithOneSound) {
    start(1, 2);
    EXPECT_TRUE(allAre(Filling::Empty));
    EXPECT_NEAR(secondsUntil([&] { return allAre(Filling::Running); }), 0.2, twoFrames);
    EXPECT_NEAR(secondsUntil([&] { return glass(1).state == Filling::Full; }), 2.9, twoFrames);
    EXPECT_TRUE(allAre(Filling::Full));
    EXPECT_EQ(poured(), 1);
}

TEST_F(GlassMachinesTest, OnlyAServedGlassIsFilledAgainAndAtOnce) {
    start(1, 2);  // the second and the third customer order a drink
    play.pass(5);
    play.tap(glass(2).figure);
    EXPECT_TRUE(allAre(Filling::Full));
    play.pass(20);
    play.tap(glass(2).figure);
    EXPECT_EQ(glass(2).state, Filling::Empty);
    EXPECT_EQ(poured(), 2);
    play.pass(1);
    EXPECT_EQ(glass(2).state, Filling::Running);
    play.tap(glass(1).figure);  // both glasses fill at the same time
    EXPECT_EQ(poured(), 3);
    // Glass 2 was tapped one second ago, so two of its three seconds are left. Glass 1 was tapped
    // just now and is done one second after glass 2.
    EXPECT_NEAR(secondsUntil([&] { return glass(2).state == Filling::Full; }), 2, twoFrames);
    EXPECT_NEAR(secondsUntil([&] { return glass(1).state == Filling::Full; }), 1, twoFrames);
}

TEST_F(GlassMachinesTest, NoneIsEverHalfFullWhereNothingTakesTime) {
    saved().setInt("BoosterNo3", 1);
    saved().setInt("WhichBooster", InstantCook);
    start(1, 2);
    // True for Running as well as Full, so the wait stops at the first change, and the check for
    // Full shows that no frame with Running came before it.
    const auto filling = [&] { return glass(1).state != Filling::Empty; };
    EXPECT_NEAR(secondsUntil(filling), 0.1, twoFrames);
    EXPECT_TRUE(allAre(Filling::Full));
    play.pass(25);
    play.tap(glass(1).figure);
    EXPECT_EQ(poured(), 2);
    EXPECT_LE(secondsUntil(filling), twoFrames);
    EXPECT_EQ(glass(1).state, Filling::Full);
}

TEST_F(GlassMachinesTest, BehindABrokenConditionTheyStandStill) {
    start(3, 2);
    play.pass(0.1);
    kitchen->stage.breakCondition(LevelCondition::Burn);
    play.pass(10);
    EXPECT_TRUE(allAre(Filling::Empty));
    play.tap({512, 700});
    play.pass(0.7);
    play.tap(play.find("alert_customer_add_button2.png"));
    play.pass(0.3);
    play.watchVideo();
    // The wait goes on where it stopped: 0.1 seconds before the break and 0.1 now make the usual
    // 0.2.
    EXPECT_NEAR(secondsUntil([&] { return allAre(Filling::Running); }), 0.1, twoFrames);
    EXPECT_NEAR(secondsUntil([&] { return allAre(Filling::Full); }), 2.9, twoFrames);
}

}  // namespace
}  // namespace game
