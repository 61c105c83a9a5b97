/*
 * Plays the pizza kitchen by taps and follows a pizza from the raw tray over a plate, where it
 * gets its toppings, into an oven and on to a customer or the bin. The oven keeps the toppings as
 * part of the food, so they decide who accepts the pizza and which pictures are shown. All ovens
 * share one sound, which has to last until the last pizza is out.
 */
#include "restaurants/pizza/pizza.h"

#include <gtest/gtest.h>

#include "core/boosters.h"
#include "tests/harness/cook.h"

namespace game {
namespace {

struct PizzaKitchen : testing::Test {
    Play play;
    Kitchen* kitchen = nullptr;

    void start(int level, int stage, bool beginner = false) {
        kitchen = Cook::startStage(play, Pizza::record(), level, stage, beginner);
    }
    const DishLine& line() const { return *kitchen->dishes; }
    // Ovens and plates are numbered from 1 here, as in their picture names and unlike the lists
    // behind them.
    const Cooker& oven(int number) const { return line().cookers()[number - 1]; }
    const Plate& plate(int number) const { return line().plates()[number - 1]; }
    void tap(const Node* node) {
        play.tap(node);
        play.pass(0.4);  // long enough that two taps are no double tap
    }
    // Needs an empty first plate, a free oven and toppings that are open at this level. With no
    // free oven the pizza would stay on the plate and the last assertion would fail.
    void putIntoOven(Food toppings) {
        tap(line().RawTray());
        for (const Tray& tray : line().toppings())
            if (toppings & tray.record->part) tap(tray.figure);
        ASSERT_EQ(plate(1).food, Main | toppings);
        tap(plate(1).figure);
        ASSERT_EQ(plate(1).food, Nothing);
    }
    bool ovenIsHeard() const {
        const Audio::Effect* loop = audio().effect(state().soundply);
        return loop && loop->file == "pizza_oven.mp3" && loop->state == Audio::Effect::State::playing;
    }
};

TEST_F(PizzaKitchen, APizzaIsToppedRawBakedAndServedFromTheOven) {
    saved().setInt("Pizza_DecorationNo", 2);
    start(8, 1);  // the first customer wants meat
    putIntoOven(Topping2);
    putIntoOven(Topping1 | Topping2);
    EXPECT_EQ(oven(1).state, Cooking::Raw);
    EXPECT_TRUE(play.find(kitchen->own("raw_deco_2_1.png")));
    // A raw pizza in the oven doesn't react to a tap.
    tap(oven(1).figure);
    EXPECT_EQ(oven(1).state, Cooking::Raw);
    EXPECT_TRUE(ovenIsHeard());
    play.pass(5);
    EXPECT_EQ(oven(2).food, Main | Topping1 | Topping2);
    tap(oven(2).figure);  // nobody ordered both toppings
    EXPECT_EQ(oven(2).state, Cooking::Cooked);
    tap(oven(1).figure);
    EXPECT_EQ(oven(1).state, Cooking::Free);
    EXPECT_EQ(kitchen->customers.customer(1).OrderValue, 18 + 14);
    EXPECT_TRUE(ovenIsHeard());  // the other pizza is still in the oven
    EXPECT_EQ(saved().getInt("Pizza_PizzaCount"), 1);
}

TEST_F(PizzaKitchen, ABurntPizzaIsThrownAwayWithItsToppings) {
    saved().setInt("Pizza_DecorationNo", 1);
    start(4, 2);
    putIntoOven(Topping1);
    // Five seconds of baking come first, and only then does the time until it burns begin.
    play.pass(5 + burnTime);
    ASSERT_EQ(oven(1).state, Cooking::Burnt);
    // One tap is enough for burnt food. No time may pass before the picture is looked for, since
    // its flight is over half a second later.
    play.tap(oven(1).figure);
    EXPECT_EQ(oven(1).state, Cooking::Free);
    EXPECT_FALSE(ovenIsHeard());
    EXPECT_TRUE(play.find(kitchen->own("burn_deco_1_1.png")));  // flies to the bin
    play.pass(0.5);
    EXPECT_FALSE(play.find(kitchen->own("burn_deco_1_1.png")));
}

TEST_F(PizzaKitchen, OnlyWhileAllOvensAreFullTwoTapsThrowARawPizzaAway) {
    start(1, 2);
    const auto tapTwice = [&] {
        play.tap(plate(1).figure);
        play.pass(0.1);
        tap(plate(1).figure);
    };
    // While an oven is free, the first of the two taps already sends the pizza there and the
    // second finds an empty plate.
    for (const int number : {1, 2}) {
        tap(line().RawTray());
        tapTwice();
        EXPECT_EQ(oven(number).state, Cooking::Raw);
    }
    tap(line().RawTray());
    // With both ovens full, two taps 0.4 seconds apart change nothing, while two taps 0.1 seconds
    // apart throw the pizza away.
    tap(plate(1).figure);
    tap(plate(1).figure);
    EXPECT_EQ(plate(1).food, Main);
    tapTwice();
    EXPECT_EQ(plate(1).food, Nothing);
}

TEST_F(PizzaKitchen, TwoQuickTapsThrowABakedPizzaAwayThatNobodyWants) {
    saved().setInt("Pizza_DecorationNo", 2);
    saved().setInt("BoosterNo1", 1);
    // The pizza has to be still Cooked after 20 seconds: a burnt one would go with a single tap
    // and say nothing about double taps.
    saved().setInt("WhichBooster", UltraCooker);
    start(8, 1);
    putIntoOven(Topping1 | Topping2);
    play.pass(20);
    tap(oven(1).figure);
    tap(oven(1).figure);
    EXPECT_EQ(oven(1).state, Cooking::Cooked);
    play.tap(oven(1).figure);
    play.tap(oven(1).figure);
    EXPECT_EQ(oven(1).state, Cooking::Free);
    EXPECT_FALSE(ovenIsHeard());
}

TEST_F(PizzaKitchen, ItsTutorialsLeadFromTheRawPizzaToTheServedOne) {
    const auto shown = [&](const char* picture, const char* text) {
        play.pass(1.2);
        EXPECT_TRUE(play.find(kitchen->own(picture))) << picture;
        EXPECT_TRUE(play.find(text)) << text;
    };
    start(1, 1, true);
    shown("raw_indication.png", "Tap on Pizza Bread.");
    tap(line().RawTray());
    shown("ready_indication.png", "Tap on Pan.");
    // A second raw pizza is refused while the lesson waits for the tap on the first.
    tap(line().RawTray());
    EXPECT_EQ(plate(2).food, Nothing);
    tap(plate(1).figure);
    // During baking there is a picture but no instruction, as nothing is to be tapped yet.
    EXPECT_TRUE(play.find(kitchen->own("cook_indication_1.png")));
    EXPECT_FALSE(play.find("Tap on Pan."));
    play.pass(20);
    ASSERT_EQ(oven(1).state, Cooking::Cooked);  // food doesn't burn during the tutorial
    shown("cook_indication.png", "Tap on Pan.");
    tap(oven(1).figure);
    shown("drink_indication.png", "Tap on Corn Capsicum Soup.");

    start(3, 1, true);
    play.pass(3);
    // This lesson stays hidden until a pizza lies on the plate, where a topping can go.
    EXPECT_FALSE(kitchen->tutorial.showing());
    tap(line().RawTray());
    shown("deco_indication.png", "Tap on Veggies.");
    // The lesson holds the plain pizza back, although an oven is free, until the topping is on it.
    tap(plate(1).figure);
    EXPECT_EQ(plate(1).food, Main);
    tap(line().toppings()[0].figure);
    EXPECT_EQ(plate(1).food, Main | Topping1);
    EXPECT_FALSE(kitchen->tutorial.running());
    EXPECT_TRUE(saved().getBool("isVegetableHint"));
}

}  // namespace
}  // namespace game
