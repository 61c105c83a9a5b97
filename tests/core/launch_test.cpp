/*
 * Takes the game through its launch, its stay in the background and its end, and checks that
 * screens open only where a kitchen or shop exists. The calls in natives come from the activity
 * and may arrive while the loop stands still or before there is a scene. An order to end must
 * therefore hit the running game but not a later one, while a reward must outlast both.
 */
#include "core/launch.h"

#include <gtest/gtest.h>

#include "core/natives.h"
#include "core/reward_video.h"
#include "core/screens.h"
#include "engine/view.h"
#include "tests/harness/play.h"

namespace game {
namespace {

TEST(Launch, StartsOnAnEmptyStoreAndRestsInTheBackground) {
    Play play;
    // Clears what Play has set up, so that the launch itself has to fill the state and the empty
    // store.
    state() = GameState();
    saved().open(":memory:");
    planView({.size = {1920, 1080}});
    std::vector<std::string> log;
    platform().log = [&](const std::string& line) { log.push_back(line); };
    // The launch has to open this scene, which is recognised by its picture.
    screens().loading = [] {
        auto layer = std::make_unique<Layer>();
        layer->addSprite("loading_bg.png", {});
        return Scene::with(std::move(layer));
    };
    GameApp app;

    EXPECT_TRUE(app.applicationDidFinishLaunching());
    EXPECT_EQ(log, std::vector<std::string>{"Landscape"});
    // The design measures 1024 by 768: 1920 / 1024 = 1.875 and 1080 / 768 = 1.40625. minscale is
    // the smaller of the two.
    EXPECT_FLOAT_EQ(state().scaleX, 1.875);
    EXPECT_FLOAT_EQ(state().scaleY, 1.40625);
    EXPECT_FLOAT_EQ(state().minscale, 1.40625);
    EXPECT_EQ(state().WorldNo, 1);
    EXPECT_EQ(state().TotalCoin, 1000);
    EXPECT_EQ(state().FoodCookTime[3], 3);
    EXPECT_TRUE(play.find("loading_bg.png"));

    audio().playMusic("bg.mp3");
    app.applicationDidEnterBackground();
    EXPECT_FALSE(director().loopRuns());
    EXPECT_TRUE(audio().musicPaused());
    natives::myCppFunction();  // a video covers the game
    play.frame();
    EXPECT_TRUE(videoRewardDue()) << "saved while the game is still in the background";
    app.applicationWillEnterForeground();
    EXPECT_TRUE(director().loopRuns());
    EXPECT_FALSE(audio().musicPaused());
    // Puts the default plan back, so that this size does not carry over into a later test.
    planView({});
}

TEST(Launch, TheActivityEndsTheGameThatRunsAndNoLaterOne) {
    Play play;
    // Both calls come before begin(), which has to drop the order to end but keep the reward.
    natives::endGame();
    natives::myCppFunction();
    director().begin();
    play.open(std::make_unique<Layer>());
    EXPECT_FALSE(director().ended());
    EXPECT_TRUE(videoRewardDue()) << "a watched video waits for the next game";

    // With the loop stopped no frame will follow, so endGame has to take effect at once.
    director().stopLoop();
    natives::endGame();
    EXPECT_TRUE(director().ended()) << "in the background";

    director().begin();
    // There is no scene yet, so the order has to hold until one is opened.
    natives::endGame();
    play.open(std::make_unique<Layer>());
    EXPECT_TRUE(director().ended()) << "before the first scene";
}

TEST(Screens, WhatIsNotThereIsNotOpened) {
    Play play;
    play.open(std::make_unique<Layer>());
    EXPECT_FALSE(openKitchen());
    for (const int nowhere : {-1, 0, 4, 9}) {
        state().WorldNo = nowhere;
        EXPECT_FALSE(openKitchen() || openShop());
    }
    // The five restaurants of world 1 come first, so restaurant 2 of world 2 has the place 5 + 2 =
    // 7.
    screens().kitchen[7] = [] { return Scene::with(std::make_unique<Layer>()); };
    state().WorldNo = 2;
    state().MainLevelNumber = 2;
    const Scene* before = director().scene();
    EXPECT_TRUE(openKitchen());
    EXPECT_NE(director().scene(), before);
}

}  // namespace
}  // namespace game
