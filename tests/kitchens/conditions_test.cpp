/*
 * Breaks the conditions of real stages and follows what comes next. The stage stops and shows the
 * broken condition, a tap leads to the offer of a second chance, and the answer decides between
 * playing on and the fail board. The helpers follow this order: burn() ends with a stopped stage,
 * which tapConditionScreen() and takeSecondChance() need. The tests let short times pass between
 * the steps, before they tap the next pop-up.
 */
#include "tests/kitchens/stage.h"

namespace game {
namespace {

class Conditions : public Stage {
protected:
    void startBreakingBurn() {  // stage 3-2 forbids burnt food
        start(3, 2);
        burn();
    }
    // A failed ASSERT leaves only this helper, not the test that called it.
    void burn() {
        cookPatty();
        ASSERT_TRUE(waitFor([&] { return kitchen->stage.stopped(); }, burnTime + 1));
        play.pass(0.4);
    }
    // The stage no longer counts as stopped after this tap, although the offer is still
    // unanswered. So stopped() alone does not tell whether play goes on.
    void tapConditionScreen() {
        play.tap({512, 700});
        EXPECT_FALSE(kitchen->stage.stopped());
    }
    void takeSecondChance() {
        play.pass(0.4);
        tapConditionScreen();
        play.pass(1);
        watchVideoOnOffer();
    }
};

TEST_F(Conditions, ABrokenConditionIsForgivenOnce) {
    startBreakingBurn();
    EXPECT_TRUE(play.find("Don't burn out food."));
    // Patience must stay exactly equal over five seconds while the screen is open, and fall again
    // once the chance was taken.
    const float patience = kitchen->customers.customer(1).PatienceBar->percentage();
    play.pass(5);
    EXPECT_EQ(kitchen->customers.customer(1).PatienceBar->percentage(), patience);
    tapConditionScreen();
    EXPECT_EQ(board(), ExtraChanceAlert);
    play.pass(1);
    watchVideoOnOffer();
    play.pass(1);
    EXPECT_LT(kitchen->customers.customer(1).PatienceBar->percentage(), patience);

    burn();
    tapConditionScreen();
    // The second break leads straight to the fail board, with no new offer in between.
    EXPECT_TRUE(waitForBoard(LevelFailAlert, 0.3));
    EXPECT_TRUE(state().isCondition1Fail);
}

TEST_F(Conditions, AfterASecondChanceDoneFoodHasItsFullTimeAgain) {
    start(3, 2);
    play.tap(kitchen->dishes->RawTray());
    play.tap(kitchen->dishes->RawTray());
    ASSERT_TRUE(waitFor([&] { return kitchen->stage.stopped(); }, 20));
    // The second patty went in just after the first, so it is done and close to burning when the
    // first one stops the stage. The chance must give it the whole burnTime again: it lasts for
    // burnTime - 0.2 and burns in the 0.2 seconds after that.
    ASSERT_EQ(kitchen->dishes->cookers()[1].state, Cooking::Cooked);
    takeSecondChance();
    play.pass(burnTime - 0.2);
    EXPECT_FALSE(kitchen->stage.stopped());
    play.pass(0.2);
    EXPECT_TRUE(kitchen->stage.stopped());
}

TEST_F(Conditions, AfterASecondChanceNoBurntFoodIsLeft) {
    start(2, 1);  // this stage forbids throwing food away
    const std::vector<Cooker>& pans = kitchen->dishes->cookers();
    play.tap(kitchen->dishes->RawTray());
    play.tap(kitchen->dishes->RawTray());
    ASSERT_TRUE(waitFor([&] { return pans[0].state == Cooking::Burnt && pans[1].state == Cooking::Burnt; }));
    // Throwing away the first burnt patty breaks the condition. The second must then vanish by
    // itself, since clearing it by a tap would be another throw.
    play.tap(pans[0].figure);
    takeSecondChance();
    EXPECT_EQ(pans[1].state, Cooking::Free);
    EXPECT_FALSE(kitchen->stage.stopped());
}

TEST_F(Conditions, AfterASecondChanceNobodyIsAboutToTurnAngry) {
    start(3, 1);  // this stage forbids angry customers
    ASSERT_TRUE(waitFor([&] { return kitchen->stage.stopped(); }, 40));
    takeSecondChance();
    // The two checks place the next angry customer between 29 and 31 seconds after the chance.
    play.pass(29);
    EXPECT_FALSE(kitchen->stage.stopped());
    play.pass(2);
    EXPECT_TRUE(kitchen->stage.stopped());
}

TEST_F(Conditions, ARefusedChanceShowsThisStageAndItsBrokenCondition) {
    startBreakingBurn();
    // 777 and 3 differ so that the check on the board proves that the old value was overwritten by
    // this stage's progress.
    state().DoneTargetValue = 777;  // left over from the previous stage
    kitchen->stage.TargetProgress = 3;
    tapConditionScreen();
    play.pass(1);
    tap("alert_close.png");
    EXPECT_TRUE(waitForBoard(LevelFailAlert, 2));
    EXPECT_EQ(state().DoneTargetValue, 3);
    EXPECT_TRUE(state().isCondition1Fail);
}

TEST_F(Conditions, EverythingWaitsForTheAnswerAndAChanceLeavesTimeToUseIt) {
    start(18, 1);  // against the clock, nothing may burn
    burn();
    // With the limit at 1, a clock that still ran would show within the 45 seconds of each wait,
    // and so would newly arriving customers. Buying the offer then lifts the limit from 1 to 30.
    kitchen->stage.LimitValue = 1;
    const auto everythingWaits = [&] {
        const std::size_t entered = kitchen->customers.EnteredCustomers().size();
        play.pass(45);
        return kitchen->stage.LimitValue == 1 && kitchen->stage.DoneCustomers == 0 &&
               kitchen->customers.EnteredCustomers().size() == entered;
    };
    EXPECT_TRUE(everythingWaits());
    tapConditionScreen();
    EXPECT_TRUE(everythingWaits());
    buyOffer();
    EXPECT_EQ(kitchen->stage.LimitValue, 30);
}

// The burn uses up the chance, then the clock runs out and more time is refused. The fail board
// marks the clock's condition, not the forgiven burn.
TEST_F(Conditions, AfterAForgivenConditionALostClockIsMarked) {
    start(18, 1);
    burn();
    tapConditionScreen();
    play.pass(1);
    watchVideoOnOffer();
    ASSERT_TRUE(waitForBoard(AddTimeAlert, 90));
    play.pass(1);
    tap("alert_close.png");
    ASSERT_TRUE(waitForBoard(LevelFailAlert, 3));
    EXPECT_TRUE(state().isCondition1Fail);
    EXPECT_FALSE(state().isCondition2Fail);
}

TEST_F(Conditions, TheConditionThatBrokeIsTheOneMarked) {  // 14-3: angry customers first, then the bin
    start(14, 3);
    play.tap(kitchen->dishes->BaseTray());
    // The base just laid is thrown away by two taps on its plate, which breaks the second
    // condition while the first still holds.
    play.tap(kitchen->dishes->plates()[0].figure);
    play.tap(kitchen->dishes->plates()[0].figure);
    EXPECT_TRUE(kitchen->stage.stopped());
    EXPECT_FALSE(state().isCondition1Fail);
    EXPECT_TRUE(state().isCondition2Fail);
}

TEST_F(Conditions, NothingBreaksOnceTheLastCustomerIsServed) {  // 4-3: coins, nothing may burn
    Cook::buyEverything(Burger::record());
    start(4, 3);
    Cook player = cook();
    // Eleven customers are done and one order is open, so the next serving ends the stage. The
    // loop stops after 5000 turns if this never comes about.
    const auto last = [&] { return player.wanted().size() == 1 && kitchen->stage.DoneCustomers == 11; };
    for (int taps = 0; taps < 5000 && !last(); ++taps) {
        player.tapNext();
        play.pass(0.1);
    }
    ASSERT_TRUE(last());
    play.tap(kitchen->dishes->RawTray());
    ASSERT_TRUE(waitFor([&] { return kitchen->dishes->cookers()[0].state == Cooking::Cooked; }));
    // Leaves the patty 0.3 seconds before it burns. The last order is served in that gap, and the
    // patty's time runs out while the test waits for the board.
    play.pass(burnTime - 0.3);
    for (const Food food : player.wanted()) kitchen->serving.serve(food, {500, 300});
    EXPECT_TRUE(waitForBoard(LevelDoneAlert, 4));
    EXPECT_FALSE(kitchen->stage.stopped());
}

}  // namespace
}  // namespace game
