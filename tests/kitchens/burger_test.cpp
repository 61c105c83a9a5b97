/*
 * Plays stage 1-1 as a beginner with Cook's taps alone, and expects a finished level with at least
 * the target's coins.
 */
#include <gtest/gtest.h>

#include "kitchens/burger/burger.h"
#include "popups/all_alert.h"
#include "tests/harness/cook.h"

namespace game {
namespace {

TEST(Burger, FirstStageIsPlayedThroughItsTutorialAndWon) {
    Play play;
    Kitchen* kitchen = Cook::startStage(play, Burger::record(), 1, 1, true);
    Cook cook(play, *kitchen);
    cook.workUntilEnd();
    EXPECT_TRUE(state().isLevelDone);
    EXPECT_GE(state().TotalLocalCoin, kitchen->stage.TargetValue);
}

}  // namespace
}  // namespace game
