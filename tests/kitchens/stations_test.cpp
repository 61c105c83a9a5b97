/*
 * Checks the stations of the Burger kitchen: plates, pans, toppings, the drink machine, the oven
 * and the boosters that speed them up or keep food from burning. A test taps the figures of a
 * running stage, lets time pass and reads the states, with plates, pans and glasses numbered from
 * 1 by the helpers. Upgrades and boosters are put in the save before the stage starts.
 */
#include "engine/drawing_order.h"
#include "tests/kitchens/stage.h"

namespace game {
namespace {

class Stations : public Stage {
protected:
    const DishLine& line() const { return *kitchen->dishes; }
    const Plate& plate(int number) const { return line().plates()[number - 1]; }
    const Cooker& cooker(int number) const { return line().cookers()[number - 1]; }
    const Glass& glass(int number) const { return kitchen->drinks->glasses()[number - 1]; }
    void tapTopping(int number) { play.tap(line().toppings()[number - 1].figure); }
    bool playing(const std::string& sound) const {
        for (const auto& effect : audio().effects())
            if (effect.file == sound && effect.state == Audio::Effect::State::playing) return true;
        return false;
    }
};

TEST_F(Stations, ToppingsGoToTheFirstPlateThatCanTakeThem) {
    Cook::buyEverything(Burger::record());
    start(12, 1);
    // No burger is there yet, so this tap leaves nothing behind for the plates.
    tapTopping(1);
    makeBurger();
    makeBurger();
    EXPECT_EQ(plate(2).food, Base | Main);
    tapTopping(1);
    tapTopping(2);
    EXPECT_EQ(plate(1).food, Base | Main | Topping1 | Topping2);
    tapTopping(3);  // the first burger takes no more toppings
    EXPECT_EQ(plate(1).food, Base | Main | Topping1 | Topping2);
    EXPECT_EQ(plate(2).food, Base | Main | Topping3);
    // Plate 1 is full and plate 2 has this topping already, so neither takes it.
    tapTopping(3);
    EXPECT_EQ(plate(2).food, Base | Main | Topping3);
}

TEST_F(Stations, PansCookAndBurnAndTheirSoundEndsWithTheLastDonePiece) {
    start(1, 2);
    for (int taps = 0; taps < 3; ++taps) play.tap(line().RawTray());
    EXPECT_EQ(cooker(2).state, Cooking::Raw);
    play.pass(1);
    EXPECT_TRUE(playing("fryer.mp3"));
    play.pass(4.1);
    EXPECT_EQ(cooker(1).state, Cooking::Cooked);
    play.tap(cooker(1).figure);  // there is no bun on a plate yet
    EXPECT_EQ(cooker(1).state, Cooking::Cooked);
    play.tap(line().BaseTray());
    play.tap(cooker(1).figure);
    EXPECT_EQ(plate(1).food, Base | Main);
    EXPECT_EQ(cooker(1).state, Cooking::Free);
    // The second patty went in together with the first, so this wait takes it from cooked to
    // burnt. The sound goes on until the burnt piece is thrown away too.
    play.pass(burnTime);
    EXPECT_EQ(cooker(2).state, Cooking::Burnt);
    EXPECT_TRUE(playing("fryer.mp3"));
    play.tap(cooker(2).figure);
    EXPECT_EQ(cooker(2).state, Cooking::Free);
    EXPECT_FALSE(playing("fryer.mp3"));
}

TEST_F(Stations, SmokeOfAFrontPanHidesNoClockBehindIt) {
    Cook::buyEverything(Burger::record());
    start(1, 2);
    play.tap(line().RawTray());
    EXPECT_TRUE(waitFor([&] { return cooker(1).state == Cooking::Burnt; }));
    for (int taps = 0; taps < 3; ++taps) play.tap(line().RawTray());
    ASSERT_EQ(cooker(3).state, Cooking::Raw);

    int smoke = 0;  // position of the topmost smoke in the drawing order
    int clock = 0;  // position of the lowest clock
    int place = 0;
    const engine::DrawingOrder order(*director().scene());
    for (const engine::Shown& each : order.shown()) {
        ++place;
        const auto* cloud = dynamic_cast<const Particles*>(each.node);
        const auto* picture = dynamic_cast<const Sprite*>(each.node);
        // Later places are drawn on top. Keeping the last smoke but the first clock makes the
        // comparison cover every pair of the two.
        if (cloud && cloud->file() == "AUT1MSteamBlack.plist") smoke = place;
        if (picture && picture->picture() == "timer1_1.png" && clock == 0) clock = place;
    }
    EXPECT_GT(smoke, 0);
    EXPECT_GT(clock, smoke);
}

TEST_F(Stations, TwoQuickTapsThrowAnUnwantedPlateAway) {
    start(1, 2);
    play.tap(line().BaseTray());
    const auto tapTwice = [&](double pause) {
        play.tap(plate(1).figure);
        play.pass(pause);
        play.tap(plate(1).figure);
        // Half a second separates this pair from the taps that follow; a pause of 0.4 is already
        // too long for a double tap.
        play.pass(0.5);
    };
    tapTwice(0.4);
    EXPECT_EQ(plate(1).food, Base);
    tapTwice(0.1);
    EXPECT_EQ(plate(1).food, Nothing);

    makeBurger();  // two taps in a row: one serves the first burger
    makeBurger();
    ASSERT_EQ(plate(2).food, Base | Main);
    play.tap(plate(1).figure);
    EXPECT_EQ(plate(1).food, Nothing);
    play.tap(line().BaseTray());
    // The tap that served the burger came just before. It must not count as the first half of a
    // double tap, or the new bun would be thrown away.
    play.tap(plate(1).figure);
    EXPECT_EQ(plate(1).food, Base);
}

TEST_F(Stations, OneRunFillsEveryGlassThatIsMissingAtItsEnd) {
    Cook::buyEverything(Burger::record());
    start(1, 2);  // orders 11 2 12 11: two colas
    play.pass(3.0);
    EXPECT_EQ(glass(1).state, Filling::Empty);
    play.pass(0.5);
    EXPECT_EQ(glass(3).state, Filling::Full);
    play.tap(glass(1).figure);  // nobody has ordered a cola yet
    EXPECT_EQ(glass(1).state, Filling::Full);
    play.pass(21);
    play.tap(glass(1).figure);
    EXPECT_EQ(glass(1).state, Filling::Empty);
    play.pass(2.5);
    play.tap(glass(2).figure);
    EXPECT_EQ(glass(2).state, Filling::Empty);
    // Both are full 4.5 seconds after the first tap but only 2 after the second. A run takes more
    // than three seconds, so the one started for glass 1 has filled glass 2 as well.
    play.pass(2);
    EXPECT_EQ(glass(1).state, Filling::Full);
    EXPECT_EQ(glass(2).state, Filling::Full);
}

TEST_F(Stations, TheOvenFillsItsEmptySlots) {
    saved().setInt("Burger_CakeNo", 2);
    start(15, 2);
    const auto& slots = kitchen->sides->slots();
    const Node* oven = kitchen->sides->machine().node();
    const Scale full = oven->scale;
    play.tap(oven);
    play.pass(0.1);
    EXPECT_LT(oven->scale.x, full.x);
    play.pass(0.9);
    // The tap makes the oven shrink for a moment, and its scale has to come back exactly.
    EXPECT_EQ(oven->scale, full);
    play.tap(kitchen->sides->machine().node());
    play.pass(3.5);
    EXPECT_EQ(slots[0].state, Filling::Full);
    EXPECT_EQ(slots[1].state, Filling::Full);
    EXPECT_FALSE(kitchen->sides->running());
}

TEST_F(Stations, BoostersSpareTimeAndFire) {
    saved().setInt("BoosterNo1", 1);
    saved().setInt("BoosterNo3", 1);
    saved().setInt("WhichBooster", InstantCook);
    start(1, 2);
    play.pass(0.5);
    EXPECT_EQ(glass(1).state, Filling::Full);
    play.tap(line().RawTray());
    play.pass(0.1);
    EXPECT_EQ(cooker(1).state, Cooking::Cooked);
    play.pass(1);
    EXPECT_FALSE(playing("fryer.mp3"));

    // Starting a stage takes the chosen booster out of the save, so the next one must be chosen
    // anew.
    saved().setInt("WhichBooster", UltraCooker);
    start(1, 2);
    cookPatty();
    // Without the booster the patty would be burnt after burnTime; three seconds more show that
    // this one stays cooked.
    play.pass(burnTime + 3);
    EXPECT_EQ(cooker(1).state, Cooking::Cooked);
    EXPECT_EQ(saved().getInt("InstantCookCount"), 1);
    EXPECT_EQ(saved().getInt("UltraCookerCount"), 1);
}

// Toppings and the oven appear one after another as the level rises.
TEST_F(Stations, LevelsUnlockWhatTheyBring) {
    start(7, 2);
    // Starting stage 7-2 first brings no topping, as the one from level 3 is still missing. After
    // the level 3 stages it brings the second.
    EXPECT_EQ(saved().getInt("Burger_DecorationNo"), 0);
    start(3, 2);
    start(3, 3);
    EXPECT_EQ(line().toppings().size(), 1U);
    start(7, 2);
    EXPECT_EQ(line().toppings().size(), 2U);
    // The count follows the level being played, so an earlier level shows fewer toppings than were
    // unlocked.
    start(6, 2);
    EXPECT_EQ(line().toppings().size(), 1U);
    start(15, 2);
    EXPECT_TRUE(kitchen->sides);
    start(14, 1);
    EXPECT_FALSE(kitchen->sides);
}

}  // namespace
}  // namespace game
