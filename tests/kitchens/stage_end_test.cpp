/*
 * Checks how a stage of the Burger restaurant ends: won, lost, or rescued by an offer of more
 * customers or more time. A test starts a stage, lets simulated time pass or sets coins and clock
 * directly, and then reads the state, the save and the open board. The result is set about a
 * second before its board opens, so several tests look at the flags in between and then wait for
 * the board.
 */
#include "core/economy.h"
#include "core/reward_video.h"
#include "restaurants/open_restaurants.h"
#include "tests/kitchens/stage.h"

namespace game {
namespace {

using StageEnds = Stage;

TEST_F(StageEnds, MoneyProgressAndKeyAreSavedBeforeTheWonBoardOpens) {
    const int coins = saved().getInt("WorldTotalCoin1");
    const int diamonds = saved().getInt("TotalDiamond");
    start(1, 1);
    cook().workUntilEnd();
    EXPECT_EQ(board(), NoAlert);
    EXPECT_GE(state().TotalLocalCoin, 100);
    EXPECT_EQ(saved().getInt("WorldTotalCoin1"), coins + state().TotalLocalCoin);
    EXPECT_EQ(saved().getInt("TotalDiamond"), diamonds + 1);
    EXPECT_EQ(saved().getInt("KeyValue1_1"), 1);
    EXPECT_EQ(saved().getInt("LevelValue1_1_1"), 2);
    EXPECT_TRUE(waitForBoard(LevelDoneAlert, 1.1));
}

TEST_F(StageEnds, AStageWithoutServedCustomersIsLostAfterItsOffer) {
    start(1, 2);
    EXPECT_TRUE(waitForBoard(AddCustomerAlert, 300));
    // The eight customers of stage 1-2 have gone without food, and the offer still comes before
    // the failed board.
    EXPECT_EQ(kitchen->stage.DoneCustomers, 8);
    play.pass(1);
    tap("alert_close.png");
    EXPECT_TRUE(waitForBoard(LevelFailAlert, 3));
    EXPECT_EQ(state().DoneTargetValue, 0);
}

TEST_F(StageEnds, ThreeMoreCustomersMayRescueAStage) {
    saved().setInt("TotalDiamond", 60);
    loadEconomy();
    start(1, 2);
    EXPECT_TRUE(waitForBoard(AddCustomerAlert, 300));
    state().TotalLocalCoin = kitchen->stage.TargetValue - 20;
    play.pass(1);
    tap("alert_customer_add_button1.png");
    play.pass(1);
    // The offer costs 60 - 10 = 50 diamonds. One of the three new customers enters within the
    // first second, and 8 + 3 = 11 have entered 20 seconds later.
    EXPECT_EQ(saved().getInt("TotalDiamond"), 10);
    EXPECT_EQ(kitchen->customers.EnteredCustomers().size(), 9U);
    play.pass(20);
    EXPECT_EQ(kitchen->customers.EnteredCustomers().size(), 11U);
    cook().workUntilEnd();
    EXPECT_EQ(kitchen->stage.DoneCustomers, 11);
    EXPECT_TRUE(state().isLevelDone);
}

TEST_F(StageEnds, ATimedStageIsWonLostAndRescued) {
    Cook::buyEverything(Burger::record());
    start(4, 2);
    cook().workUntilEnd();
    EXPECT_TRUE(state().isLevelDone);
    EXPECT_EQ(kitchen->stage.LimitValue, 0);
    EXPECT_TRUE(waitForBoard(LevelDoneAlert, 1.1));

    start(4, 2);
    play.pass(kitchen->stage.LimitValue + 0.1);
    EXPECT_TRUE(state().isLevelFail && state().isCondition1Fail);
    EXPECT_TRUE(waitForBoard(AddTimeAlert, 1.1));
    play.pass(1);
    watchVideoOnOffer();
    EXPECT_EQ(kitchen->stage.LimitValue, 10);
    EXPECT_FALSE(state().isLevelFail || state().isCondition1Fail);
    // The target is met by hand, so the stage is won as soon as the ten seconds from the video
    // have run out.
    kitchen->stage.TargetProgress = kitchen->stage.TargetValue;
    play.pass(10.1);
    EXPECT_TRUE(state().isLevelDone);
}

TEST_F(StageEnds, BoughtTimeBringsNewPatienceWhereNobodyMayTurnAngry) {
    start(9, 1);
    // The clock thus ends with two seconds of patience left. After the purchase 28 more seconds
    // pass, which the old patience would not last, so the stage goes on only if the customers got
    // new patience.
    kitchen->stage.LimitValue = 28;  // two seconds before the first customer turns angry
    ASSERT_TRUE(waitForBoard(AddTimeAlert, 30));
    play.pass(45);
    EXPECT_EQ(kitchen->stage.DoneCustomers, 0) << "nobody leaves while the offer is open";
    buyOffer();
    EXPECT_EQ(kitchen->stage.LimitValue, 30);
    play.pass(28);
    EXPECT_FALSE(kitchen->stage.stopped());
}

TEST_F(StageEnds, CoinsThatFlyWhenTheClockEndsCountForTheTarget) {
    start(9, 2);
    ASSERT_TRUE(waitFor([&] { return kitchen->stage.LimitValue == 1; }, 300));
    state().TotalLocalCoin = kitchen->stage.TargetValue - 1;
    play.pass(0.5);
    for (const Food food : cook().wanted()) kitchen->serving.serve(food, {500, 300});
    // 0.5 + 0.6 seconds lie just past the last second of the clock. The stage still counts as
    // playing while the coins fly, and when they land they bring the one coin that is missing.
    play.pass(0.6);
    EXPECT_EQ(kitchen->stage.LimitValue, 0);
    EXPECT_TRUE(kitchen->playing());
    play.tap(kitchen->dishes->RawTray());  // time is up, so this does nothing
    EXPECT_EQ(kitchen->dishes->cookers()[0].state, Cooking::Free);
    play.pass(0.5);
    EXPECT_TRUE(state().isLevelDone);
    EXPECT_TRUE(waitForBoard(LevelDoneAlert, 1.1));
}

// A customer who was served only in part pays when he leaves angry, which may be after the clock's end.
TEST_F(StageEnds, CoinsPaidBeforeTheOfferOpensWinTheStage) {
    start(9, 2);
    ASSERT_TRUE(waitFor([&] { return kitchen->stage.LimitValue == 0; }, 300));
    // The loss is already set here. Coins that reach the target before the offer opens turn it
    // into a win, and the offer is left out.
    ASSERT_TRUE(state().isLevelFail);
    state().TotalLocalCoin = kitchen->stage.TargetValue - 1;
    for (const Food food : cook().wanted()) kitchen->serving.serve(food, {500, 300});
    EXPECT_TRUE(waitForBoard(LevelDoneAlert, 4));
    EXPECT_FALSE(state().isAddMoreCustomerOrTime);
}

TEST_F(StageEnds, CoinsThatLandAfterTheStageIsWonAreSaved) {
    saved().setInt("WhichBooster", DoubleCoin);
    saved().setInt("BoosterNo2", 1);
    const int coins = saved().getInt("WorldTotalCoin1");
    start(9, 2);
    state().TotalLocalCoin = kitchen->stage.TargetValue;
    ASSERT_TRUE(waitFor([&] { return state().isLevelDone; }, 300));
    // The booster doubles the coins at the end, so the target counts twice in the save. Coins that
    // land later are added to the save as well, by the time the board is open.
    const int atTheEnd = 2 * kitchen->stage.TargetValue;
    EXPECT_EQ(saved().getInt("WorldTotalCoin1"), coins + atTheEnd);
    for (const Food food : cook().wanted()) kitchen->serving.serve(food, {500, 300});
    EXPECT_TRUE(waitForBoard(LevelDoneAlert, 4));
    EXPECT_GT(state().TotalLocalCoin, atTheEnd);
    EXPECT_FALSE(play.find(std::to_string(state().TotalLocalCoin))) << "the header never shows the doubled coins";
    EXPECT_EQ(saved().getInt("WorldTotalCoin1"), coins + state().TotalLocalCoin);
}

TEST_F(StageEnds, ASecondLostClockOpensTheFailedBoard) {
    start(5, 1);
    // The clock of stage 5-1 starts at 45 seconds and the board follows about one second after its
    // end, so 47 are enough. The video adds 10, hence the 12 seconds for the second loss.
    EXPECT_TRUE(waitForBoard(AddTimeAlert, 47));
    play.pass(1);
    watchVideoOnOffer();
    EXPECT_TRUE(waitForBoard(LevelFailAlert, 12));
    EXPECT_TRUE(state().isCondition1Fail);
}

TEST_F(StageEnds, TheEndWaitsForAnOpenPopUp) {
    start(1, 1);
    cook().workUntilEnd();
    openAlert(kitchen, ExtraChanceAlert);
    play.pass(3);
    EXPECT_NE(board(), LevelDoneAlert);
    // The delay before the board has run out behind the pop-up, so the board follows at once when
    // the pop-up is gone.
    kitchen->removeChild(AlertTag);
    EXPECT_TRUE(waitForBoard(LevelDoneAlert, 0.1));
}

TEST_F(StageEnds, AVideoPaysOnlyForTheOfferThatAskedAndStaysDueUntilThen) {
    start(5, 1);
    // The reward stays due through play and while the offer opens, without changing the clock: 45
    // - 5 = 40. Asking for the video then pays it at once, and no new video is loaded.
    play.watchVideo();  // in an earlier session that ended before the reward was paid
    play.pass(5.1);
    EXPECT_EQ(kitchen->stage.LimitValue, 40);
    EXPECT_TRUE(waitForBoard(AddTimeAlert, 47));
    play.pass(1);
    EXPECT_EQ(board(), AddTimeAlert);
    tap("alert_customer_add_button2.png");
    play.pass(0.5);
    EXPECT_EQ(board(), NoAlert);
    EXPECT_FALSE(videoRewardDue());
    EXPECT_EQ(play.activity->count("loadAdcolony_Reward"), 0);
}

TEST_F(StageEnds, ASeatFreedWhileTheStageIsLostIsTakenAgainAfterTheRescue) {
    start(5, 1);
    while (kitchen->stage.LimitValue > 0) play.frame();
    Customer& customer = kitchen->customers.customer(2);
    // Serving may change customer.order, so the loop runs over a copy.
    for (const OrderedItem& item : std::vector(customer.order)) kitchen->serving.serve(item.food, {500, 300});
    // Counted after the order is served, so a customer who took the free seat before the rescue
    // would show as a larger number.
    const std::size_t before = kitchen->customers.EnteredCustomers().size();
    EXPECT_TRUE(waitForBoard(AddTimeAlert, 1.1));
    play.pass(1);
    EXPECT_EQ(kitchen->customers.EnteredCustomers().size(), before);
    watchVideoOnOffer();
    EXPECT_GT(kitchen->customers.EnteredCustomers().size(), before);
}

TEST_F(StageEnds, ALostStageIsPlayedAgainFromItsBoard) {
    registerKitchens();
    start(5, 1);
    EXPECT_TRUE(waitForBoard(AddTimeAlert, 47));
    play.pass(1);
    tap("alert_close.png");
    EXPECT_TRUE(waitForBoard(LevelFailAlert, 3));
    play.pass(1);
    EXPECT_TRUE(director().paused());
    state().TotalLocalCoin = 10;
    tap("alert_failed_button1.png");
    play.pass(6);
    // Playing again builds a new kitchen, so the pointer must be fetched from the new scene before
    // its next use.
    kitchen = dynamic_cast<Kitchen*>(director().scene()->children().front().get());
    EXPECT_EQ(board(), NoAlert);
    EXPECT_TRUE(kitchen->playing());
    EXPECT_EQ(kitchen->customers.EnteredCustomers().size(), 1U);
    EXPECT_LT(kitchen->stage.LimitValue, 45);
    EXPECT_EQ(state().TotalLocalCoin, 0);
    EXPECT_FALSE(state().isCondition1Fail);
    EXPECT_TRUE(waitForBoard(AddTimeAlert, 47)) << "each stage has its own offer";
}

TEST_F(StageEnds, ThePauseButtonHoldsEverything) {
    start(5, 1);
    play.tap(kitchen->dishes->RawTray());
    play.pass(1);
    tap("bt_pause.png");
    ASSERT_EQ(board(), PauseAlert);
    const int left = kitchen->stage.LimitValue;
    // 20 seconds are far more than the patty needs to cook, which is about five, so Raw shows that
    // the pan stood still as well.
    play.pass(20);
    tap("alert_pause_button2.png");
    EXPECT_EQ(board(), NoAlert);
    EXPECT_EQ(kitchen->stage.LimitValue, left);
    EXPECT_EQ(kitchen->dishes->cookers()[0].state, Cooking::Raw);
    EXPECT_EQ(audio().effect(state().soundply)->state, Audio::Effect::State::playing);
}

TEST_F(StageEnds, BoostersAreTakenFromStockAndOnlyWhileThereIsOne) {
    saved().setInt("WhichBooster", DoubleCoin);
    saved().setInt("BoosterNo2", 1);
    start(1, 2);
    EXPECT_TRUE(state().isDoubleCoinBoosterActive);
    EXPECT_EQ(saved().getInt("BoosterNo2") + saved().getInt("WhichBooster"), 0);
    EXPECT_EQ(saved().getInt("DoubleCoinCount"), 1);
    // Rounded up, so that twice the half reaches an odd target too: a target of 101 gives 51 and
    // then 102. The win comes from the doubling.
    const int half = (kitchen->stage.TargetValue + 1) / 2;
    state().TotalLocalCoin = half;
    EXPECT_TRUE(waitFor([&] { return state().isLevelDone; }, 300));
    EXPECT_EQ(state().TotalLocalCoin, 2 * half);

    // The stock is empty now, so choosing the booster again has no effect and the stock does not
    // fall below 0.
    saved().setInt("WhichBooster", DoubleCoin);
    start(1, 2);
    EXPECT_FALSE(state().isDoubleCoinBoosterActive);
    EXPECT_EQ(saved().getInt("BoosterNo2"), 0);
}

}  // namespace
}  // namespace game
