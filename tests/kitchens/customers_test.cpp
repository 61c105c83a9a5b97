/*
 * Checks when customers come and go, who gets the food, what they pay and which counters rise.
 * Where food is needed, the tests hand it straight to the kitchen's serving instead of cooking it,
 * so the results depend on the time passed and not on the pans. Customers are numbered from 1 in
 * the order of their arrival. Many checks lie just before or after a change, so the times passed
 * within a test add up and can't be altered singly.
 */
#include "tests/kitchens/stage.h"

namespace game {
namespace {

class CustomersTest : public Stage {
protected:
    Customer& customer(int number) { return kitchen->customers.customer(number); }
    std::size_t entered() const { return kitchen->customers.EnteredCustomers().size(); }
    bool serve(Food food) { return kitchen->serving.serve(food, {500, 300}); }
    void serveAll(Customer& customer) {
        // Items already served are skipped, because serving them again would feed another customer
        // or fail. The food goes to the first who ordered it, who need not be the customer given
        // here.
        for (const OrderedItem& item : customer.order) EXPECT_TRUE(item.served || serve(item.food));
    }
};

constexpr Food burger = Base | Main;

TEST_F(CustomersTest, ComeTenSecondsApartAndLeaveWhenTheirPatienceEnds) {
    start(1, 2);
    EXPECT_EQ(entered(), 1U);
    // One customer is there at the start and others come after 10, 20 and 30 seconds, which makes
    // four. At 41.3 seconds the fifth sits in the seat that the first has left.
    play.pass(30.1);
    EXPECT_EQ(entered(), 4U);
    EXPECT_EQ(customer(1).figure->animation(), "ch1_animation_sad");
    play.pass(2);
    EXPECT_EQ(customer(1).figure->animation(), "ch1_animation_angry");
    play.pass(9);
    EXPECT_EQ(customer(1).PatienceBar->percentage(), 0);
    play.pass(0.2);
    EXPECT_EQ(customer(5).seat, customer(1).seat);
    EXPECT_EQ(kitchen->stage.CustomersLeft, 7);
    EXPECT_EQ(saved().getInt("ALL_CustomerCount"), 0);
}

TEST_F(CustomersTest, NobodyComesToAStageThatIsNotThere) {
    start(1, 4);
    play.pass(5);
    EXPECT_EQ(entered(), 0U);
    EXPECT_TRUE(kitchen->playing());
}

TEST_F(CustomersTest, TheFirstWhoOrderedItIsServed) {
    start(1, 1);  // orders 12 2 11 1
    play.pass(32);
    // Reading 1 as a burger, the first goes to customer 1, the next two to customer 3 and the
    // fourth to customer 4. Nobody wants a fifth. Customers 3 and 4 are then complete, hence the
    // count of 2.
    EXPECT_TRUE(serve(burger));
    EXPECT_EQ(customer(1).ServedCount, 1);
    EXPECT_TRUE(serve(burger));
    EXPECT_TRUE(serve(burger));
    EXPECT_TRUE(customer(3).isServed);
    EXPECT_TRUE(serve(burger));
    EXPECT_FALSE(serve(burger));
    EXPECT_EQ(saved().getInt("Burger_BurgerCount"), 4);
    EXPECT_EQ(saved().getInt("ALL_CustomerCount"), 2);
}

TEST_F(CustomersTest, WhoLeavesAngryPaysForWhatHeGot) {
    start(1, 1);
    play.pass(3);
    serve(burger);
    // After 42 seconds he has gone without his full order. He still counts as done and leaves 10
    // coins for the burger.
    play.pass(39);
    EXPECT_FALSE(customer(1).isServed);
    EXPECT_EQ(state().TotalLocalCoin, 10);
    EXPECT_EQ(kitchen->stage.DoneCustomers, 1);
}

TEST_F(CustomersTest, CoinsCountWhenTheyHaveFlown) {
    start(1, 1);
    play.pass(2);
    serveAll(customer(1));
    play.pass(0.8);
    EXPECT_EQ(state().TotalLocalCoin, 0);
    play.pass(0.2);
    EXPECT_EQ(state().TotalLocalCoin, 18);
    EXPECT_TRUE(play.find("18"));
}

TEST_F(CustomersTest, OnlyQuickServiceIsLiked) {  // stage 2-3 has a target of likes
    start(2, 3);
    play.pass(1 + 23.8);
    serveAll(customer(1));
    EXPECT_EQ(kitchen->stage.TargetProgress, 1);
    // Customer 2 came ten seconds after customer 1, so he is served after waiting half a second
    // longer. The limit for a like lies within that half second.
    play.pass(10 + 0.5);
    serveAll(customer(2));
    EXPECT_EQ(kitchen->stage.TargetProgress, 1);
    EXPECT_EQ(saved().getInt("ALL_LikeCount"), 1);
}

TEST_F(CustomersTest, OneWhoIsServedWhileAngryLeavesContent) {
    start(1, 2);
    play.pass(35);
    serveAll(customer(1));
    play.pass(10);
    EXPECT_TRUE(customer(1).isServed);
    EXPECT_EQ(saved().getInt("ALL_CustomerCount"), 1);
    EXPECT_FALSE(customer(1).figure->visible);
}

TEST_F(CustomersTest, AnAngryOneStopsAStageThatForbidsIt) {
    start(3, 1);
    EXPECT_TRUE(waitFor([&] { return kitchen->stage.stopped(); }, 32));
    EXPECT_TRUE(play.find("Keep customers happy and let nobody leaves."));
}

TEST_F(CustomersTest, KeepComingWhileAClockRuns) {
    start(25, 1);
    ASSERT_EQ(kitchen->customers.count(), 42);
    EXPECT_EQ(customer(42).CharacterNo, 6);
    // Serves as a side effect of being asked, so each check by waitFor() feeds everyone who waits
    // at that moment.
    const auto serveEverybody = [&] {
        for (const Food food : cook().wanted()) serve(food);
        return entered() == 42;
    };
    EXPECT_TRUE(waitFor(serveEverybody, 100));
    EXPECT_TRUE(kitchen->playing());

    // A target of 1000 keeps the stage from being won, so it goes on until all 42 customers are
    // done.
    kitchen->stage.TargetValue = 1000;
    EXPECT_TRUE(waitFor([&] { return serveEverybody() && kitchen->stage.DoneCustomers == 42; }));
    EXPECT_EQ(saved().getInt("ALL_PlateCount"), kitchen->stage.TargetProgress);
    EXPECT_TRUE(waitForBoard(LevelFailAlert, 120)) << "in an empty kitchen, more time is worth nothing";
}

}  // namespace
}  // namespace game
