/*
 * Plays the lessons of several stages by tapping stations and letting time pass, then checks the
 * hint on show, the saved flags and the number of customers who came in. The flags decide what is
 * taught: one that is set beforehand skips its lesson, and finishing a lesson sets its own. Times
 * add up within a test, so a changed wait also shifts the checks after it.
 */
#include "tests/kitchens/stage.h"

namespace game {
namespace {

class Tutorials : public Stage {
protected:
    std::size_t customers() const { return kitchen->customers.EnteredCustomers().size(); }

    // Taps all other stations, which must do nothing, and then this one, which continues the tutorial.
    void onlyAnswers(const Node* wanted) {
        const DishLine& line = *kitchen->dishes;
        // Joins the food on the plates and the states of cookers and glasses into one text, so
        // that a tap with an effect on one of them shows as a difference.
        const auto state = [&] {
            std::string seen;
            for (const Plate& plate : line.plates()) seen += std::to_string(plate.food) + " ";
            for (const Cooker& cooker : line.cookers()) seen += std::to_string(static_cast<int>(cooker.state)) + " ";
            for (const Glass& glass : kitchen->drinks->glasses())
                seen += std::to_string(static_cast<int>(glass.state)) + " ";
            return seen;
        };
        const std::string before = state();
        const Node* stations[] = {line.BaseTray(), line.RawTray(), line.cookers()[0].figure, line.plates()[0].figure,
                                  kitchen->drinks->glasses()[0].figure};
        for (const Node* station : stations)
            if (station != wanted) play.tap(station);
        // Compared before the wanted tap, because afterwards a change could no longer be blamed on
        // the wrong stations.
        EXPECT_EQ(state(), before);
        play.tap(wanted);
        EXPECT_NE(state(), before);
    }
};

TEST_F(Tutorials, TheFirstStageLeadsByTheHandToTheWonBoard) {
    start(1, 1, true);
    play.pass(0.9);
    EXPECT_FALSE(kitchen->tutorial.showing());
    // 0.9 and 0.2 make 1.1 seconds, just past the moment when the hint appears.
    play.pass(0.2);  // the first customer started to walk one second ago
    EXPECT_TRUE(play.find("Tap on Burger Bun."));
    const DishLine& line = *kitchen->dishes;
    onlyAnswers(line.BaseTray());
    EXPECT_TRUE(play.find("bu_raw_indication.png") && play.find("Tap on Burger Patty."));
    onlyAnswers(line.RawTray());
    EXPECT_FALSE(play.find("Tap on Frying Pan."));
    EXPECT_TRUE(waitFor([&] { return play.find("Tap on Frying Pan.") != nullptr; }));
    play.pass(15);
    EXPECT_EQ(line.cookers()[0].state, Cooking::Cooked);  // food doesn't burn during the tutorial
    onlyAnswers(line.cookers()[0].figure);
    onlyAnswers(line.plates()[0].figure);
    EXPECT_TRUE(saved().getBool("isTikkiHint"));
    play.pass(50);
    EXPECT_EQ(customers(), 1U);  // only one customer, who doesn't lose patience
    onlyAnswers(kitchen->drinks->glasses()[0].figure);
    EXPECT_TRUE(saved().getBool("isJuiceHint"));
    EXPECT_FALSE(kitchen->tutorial.showing());
    play.pass(9.9);
    EXPECT_EQ(customers(), 3U);  // the second customer, and one more for the first seat
    play.pass(10.2);
    // 20.1 seconds after the drink two more have come, as in the first 9.9 seconds.
    EXPECT_EQ(customers(), 5U);

    cook().workUntilEnd();
    EXPECT_TRUE(state().isLevelDone);
    EXPECT_GE(state().TotalLocalCoin, 100);
    EXPECT_TRUE(waitForBoard(LevelDoneAlert));
    // The numbers in these keys are world, restaurant and level. Winning level 1 stores 2 for it,
    // and level 2 goes to 1.
    EXPECT_EQ(saved().getInt("LevelValue1_1_1"), 2);
    EXPECT_EQ(saved().getInt("LevelStarValue1_1_1"), 1);
    EXPECT_EQ(saved().getInt("WhichLevel1_1"), 2);
    EXPECT_EQ(saved().getInt("LevelValue1_1_2"), 1);
    EXPECT_EQ(saved().getInt("KeyValue1_1"), 1);
}

TEST_F(Tutorials, ADrinkTaughtInALaterStageSendsNobodyInTwice) {
    // With the burger lesson marked as learned, the stage goes straight to the drink, and a tap on
    // the glass ends the tutorial.
    saved().setBool("isTikkiHint", true);
    start(1, 1, true);
    play.pass(6);
    EXPECT_EQ(customers(), 1U);
    play.tap(kitchen->drinks->glasses()[0].figure);
    EXPECT_TRUE(saved().getBool("isJuiceHint"));
    play.pass(30);
    EXPECT_EQ(customers(), 4U);
}

TEST_F(Tutorials, TheFirstToppingIsShownOnAFinishedBurger) {
    start(3, 1, true);
    play.tap(kitchen->dishes->BaseTray());
    EXPECT_EQ(kitchen->dishes->plates()[0].food, Base);
    play.pass(2);
    // The topping is taught only once the patty lies on the bun, so a plate with nothing but Base
    // brings no hint.
    EXPECT_FALSE(kitchen->tutorial.showing());
    play.tap(kitchen->dishes->RawTray());
    play.tap(kitchen->dishes->RawTray());
    // Of the two taps on the raw tray only the first puts a patty on: the second cooker stays free
    // during this lesson.
    EXPECT_EQ(kitchen->dishes->cookers()[1].state, Cooking::Free);
    play.pass(6 + burnTime);  // the food has burnt, and the player can try again
    // Clears the burnt patty away, so that the same cooker can take the next one.
    play.tap(kitchen->dishes->cookers()[0].figure);
    cookPatty();
    // Puts the patty on the waiting bun, which finishes the burger and brings up the hint.
    play.tap(kitchen->dishes->cookers()[0].figure);
    EXPECT_TRUE(play.find("Tap on Cheese."));
    play.tap(kitchen->dishes->toppings()[0].figure);
    EXPECT_EQ(kitchen->dishes->plates()[0].food, Base | Main | Topping1);
    EXPECT_TRUE(saved().getBool("isCheeseHint"));
    EXPECT_FALSE(kitchen->tutorial.showing());
    play.pass(21);
    EXPECT_EQ(customers(), 4U);
}

TEST_F(Tutorials, TheClockStartsWhenThePastryIsLearned) {
    start(15, 1, true);
    EXPECT_TRUE(waitFor([&] { return play.find("Tap on Oven.") != nullptr; }));
    play.tap(kitchen->sides->machine().node());
    EXPECT_TRUE(waitFor([&] { return play.find("Tap on Pastry.") != nullptr; }));
    // The limit is still whole after the time spent at the oven, since the clock stands still
    // during the lesson.
    EXPECT_EQ(kitchen->stage.LimitValue, 105);
    play.tap(kitchen->sides->slots()[0].figure);
    EXPECT_TRUE(saved().getBool("isCakeHint"));
    // The tap on the pastry serves the waiting customer directly, without a plate in between.
    EXPECT_EQ(kitchen->customers.customer(1).ServedCount, 1);
    play.pass(2.1);
    // 2.1 seconds take two whole seconds off: 105 - 2 = 103.
    EXPECT_EQ(kitchen->stage.LimitValue, 103);
    EXPECT_EQ(customers(), 2U);
}

}  // namespace
}  // namespace game
