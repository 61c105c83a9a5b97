// What must hold in every restaurant; each new one is tested here by its record alone.
#include <gtest/gtest.h>

#include "core/restaurant.h"
#include "engine/stand_ins/stand_ins.h"
#include "restaurants/open_restaurants.h"
#include "tests/harness/cook.h"

namespace game {
namespace {

class Restaurants : public testing::TestWithParam<OpenRestaurant> {
protected:
    Play play;
    const KitchenRecord& record = *GetParam().record;
};

// With everything bought and everybody served, each coin stage without a clock can be won.
TEST_P(Restaurants, EveryTargetCanBeReached) {
    Cook::buyEverything(record);
    const Equipment equipment(record);
    const Restaurant& owner = restaurant(record.kitchenNo);
    for (int level = 1; level <= 25; ++level) {
        for (int stage = 1; stage <= 3; ++stage) {
            const StageRule& rule = stageRule(level, stage);
            if (rule.target != TargetKind::Coins || rule.timed()) continue;
            int coins = 0;
            for (const Order& order : stageOrders(record.kitchenNo, level, stage).orders) {
                coins += equipment.coins(record.menu[order.first - 1].food);
                if (order.second) coins += equipment.coins(record.menu[order.second - 1].food);
            }
            EXPECT_GE(coins, LevelTarget(owner.world(), owner.number(), level, stage)) << level << "-" << stage;
        }
    }
}

// Played by taps from the first stage to the last, each kitchen is won.
TEST_P(Restaurants, AGoodCookWinsTheirStages) {
    Cook::buyEverything(record);
    play.step = longestFrameStep;
    for (int level = 1; level <= 25; ++level) {
        for (int stage = 1; stage <= 3; ++stage) {
            Kitchen* kitchen = Cook::startStage(play, record, level, stage);
            Cook(play, *kitchen).workUntilEnd(0.2);
            EXPECT_TRUE(state().isLevelDone) << level << "-" << stage << ": " << state().DoneTargetValue << " of "
                                             << kitchen->stage.TargetValue << " done " << kitchen->stage.DoneCustomers;
        }
    }
}

// Everything that a kitchen shows has been drawn, from the first level of its goods to the last.
TEST_P(Restaurants, NoKitchenShowsAGreyBox) {
    std::set<std::string> notDrawn;
    for (const bool allBought : {false, true}) {
        if (allBought) Cook::buyEverything(record);
        for (const int level : {1, 3, 11, 17, 24}) {
            Kitchen* kitchen = Cook::startStage(play, record, level, 1, !allBought);
            Cook cook(play, *kitchen);
            for (int look = 0; look < 10; ++look) {
                cook.work(5, 0.3);
                notDrawn.merge(play.notDrawn());
            }
            for (const HintStep& hint : record.hints) {
                if (!hint.picture.empty() && !hasStandIn(kitchen->own(hint.picture))) notDrawn.insert(hint.picture);
            }
        }
    }
    EXPECT_EQ(notDrawn, std::set<std::string>());
}

INSTANTIATE_TEST_SUITE_P(All, Restaurants, testing::ValuesIn(openRestaurants()),
                         [](const auto& open) { return restaurant(open.param.record->kitchenNo).className; });

}  // namespace
}  // namespace game
