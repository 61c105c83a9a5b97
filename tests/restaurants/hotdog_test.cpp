/*
 * Plays the hotdog kitchen by taps and checks its tutorial, its toppings, its coffee machine and
 * the goods from its shop. Purchases and saved values are put in place before a stage is started,
 * and the tests then look into the kitchen that the start returns.
 */
#include "restaurants/hotdog/hotdog.h"

#include <gtest/gtest.h>

#include "tests/harness/cook.h"

namespace game {
namespace {

// Each topping adds a bit of its own, so equality with this value also means that there is no
// topping.
constexpr Food hotdog = Base | Main;

struct HotdogKitchen : testing::Test {
    Play play;
    Kitchen* kitchen = nullptr;

    void start(int level, int stage) { kitchen = Cook::startStage(play, Hotdog::record(), level, stage); }
    void tap(const Node* node) {
        play.tap(node);
        // Keeps two taps on one plate from counting as a double tap.
        play.pass(0.4);
    }
};

TEST_F(HotdogKitchen, FirstStageIsPlayedThroughItsTutorialAndWon) {
    kitchen = Cook::startStage(play, Hotdog::record(), 1, 1, true);
    Cook(play, *kitchen).workUntilEnd();
    EXPECT_TRUE(state().isLevelDone);
    EXPECT_TRUE(saved().getBool("isHotdogTikkiHint"));
    EXPECT_TRUE(saved().getBool("isCoffeeHint"));
}

TEST_F(HotdogKitchen, ToppingsGoOnInEitherOrderAndOnAnEmptiedPlateAgain) {
    Cook::buyEverything(Hotdog::record());
    start(8, 1);
    const DishLine& line = *kitchen->dishes;
    const Node* lettuce = line.toppings()[0].figure;
    const Node* mustard = line.toppings()[1].figure;
    // The plate to fill must be the first free one, since the finished food isn't sent to a chosen
    // plate. The assertion catches a wrong guess.
    const auto cookFor = [&](int plate) {
        tap(line.BaseTray());
        tap(line.RawTray());
        play.pass(3);
        tap(line.cookers()[0].figure);
        ASSERT_EQ(line.plates()[plate].food, hotdog);
    };

    cookFor(0);
    tap(lettuce);
    tap(mustard);
    cookFor(1);
    tap(mustard);
    tap(lettuce);
    for (const int plate : {0, 1}) EXPECT_EQ(line.plates()[plate].food, hotdog | Topping1 | Topping2);

    play.tap(line.plates()[0].figure);  // nobody orders both toppings at this level, so two taps throw it away
    tap(line.plates()[0].figure);
    EXPECT_EQ(line.plates()[0].food, Nothing);
    cookFor(0);
    tap(mustard);
    EXPECT_EQ(line.plates()[0].food, hotdog | Topping2);
}

TEST_F(HotdogKitchen, ACoffeeServedWhileTheMachineRunsComesBackWithTheOthers) {
    saved().setInt("Hotdog_GlassMachineValue", 2);
    start(1, 1);
    play.pass(14);  // two customers have arrived; each wants a coffee
    const auto& cups = kitchen->drinks->glasses();
    tap(cups[0].figure);
    play.pass(2);
    // The first cup was served 2.4 seconds earlier, yet it is still empty after this tap. Three
    // seconds later both are full, so they were refilled together.
    tap(cups[1].figure);
    EXPECT_EQ(cups[0].state, Filling::Empty);
    EXPECT_EQ(cups[1].state, Filling::Empty);
    play.pass(3);
    EXPECT_EQ(cups[0].state, Filling::Full);
    EXPECT_EQ(cups[1].state, Filling::Full);
}

TEST_F(HotdogKitchen, HasWhatTheShopHasSold) {
    state().MainLevelNumber = 2;
    play.show(Hotdog_Upgrade::createScene());
    play.pass(0.6);
    for (const char* button : {"ho_upgrade1_1.png", "alert_upgrade_button.png"}) {
        play.tap(play.find(button));
        play.pass(1.6);
    }
    start(1, 1);
    // One purchase has brought the third plate, and the lock shows that more is still for sale.
    EXPECT_EQ(kitchen->dishes->plates().size(), 3u);
    EXPECT_TRUE(play.find("ho_plate_lock_2.png"));
}

}  // namespace
}  // namespace game
