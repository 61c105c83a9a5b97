/*
 * Runs the effects on a layer of their own, lets play time pass, and checks the sounds heard and
 * the state in which the nodes are left. The effects work over time, so the checks stand just
 * before or just after the moment at which something has to change. The fixture gives each test a
 * fresh Play and table.
 */
#include "core/unused/effects.h"

#include <gtest/gtest.h>

#include "core/unused/pouring.h"
#include "tests/harness/play.h"

namespace game {
namespace {

// The opened scene owns the layer, and table merely points at it. play is declared first because
// the constructor's body needs it complete.
class Effects : public testing::Test {
protected:
    Effects() { table = play.open(std::make_unique<Layer>()); }
    Play play;
    Layer* table;
};

TEST_F(Effects, ASoundIsRepeatedUnlessTheSceneIsAtSomething) {
    // The second call comes while repeats of the first are still due and must add nothing, so 3
    // sounds are heard instead of 6.
    for (int twice = 0; twice < 2; ++twice) SFXSound("cut.mp3", 0.5f, 3);
    play.pass(2);
    EXPECT_EQ(audio().effects().size(), 3u);

    play.chance = 14;  // the last of the voices
    Apprication();
    EXPECT_TRUE(play.heard("marvelous.mp3"));
}

TEST_F(Effects, APriceIsPaidOnlyInFull) {
    // 51 is one coin too many and leaves the mark unset. A price of exactly 50 is paid and leaves
    // 0.
    saved().setInt("CoinCount", 50);
    EXPECT_FALSE(CheckCoin(51, "hasHat"));
    EXPECT_FALSE(saved().getBool("hasHat"));
    EXPECT_TRUE(CheckCoin(50, "hasHat"));
    EXPECT_TRUE(saved().getBool("hasHat"));
    EXPECT_EQ(saved().getInt("CoinCount"), 0);
}

TEST_F(Effects, ANodeLeavesTheScreenAndComesBack) {
    const Point home{512, 384};
    // Pairs a way out with a way in. Ways out 1 to 4 move the node, while 0 and 5 are unknown and
    // leave it in place. Whatever the way in, unknown ones included, the node has to end at home
    // and idle.
    for (const auto& [out, in] : {std::pair{1, 1}, {2, 2}, {3, 3}, {4, 4}, {1, 5}, {0, 0}, {5, 6}}) {
        Sprite* node = table->addSprite("coin_1.png", home);
        CommonExitWithEffect(node, out);
        play.pass(1);
        const bool known = out >= 1 && out <= 4;
        EXPECT_EQ(node->position == home, !known) << out;
        CommonEntryEffect(node, in, true);
        play.pass(3.5);
        EXPECT_NEAR(node->position.x, home.x, 0.1) << in;
        EXPECT_NEAR(node->position.y, home.y, 0.1) << in;
        EXPECT_FALSE(node->busy());
    }
}

TEST_F(Effects, EveryContainerIsPouredOutAndLeaves) {
    struct Case {
        const Pouring& how;
        // The tag alone does not settle the side: with 999 BottleUsed leaves to the left, but
        // WaterUsed1 to the right.
        int tag;
        bool leavesLeft;
    };
    for (const Case& each :
         {Case{BottleUsed, 999, true}, Case{WaterUsed, 1, false}, Case{WaterUsed1, 999, false},
          Case{FlourUsed, 999, true}, Case{OilUsed, 1, false}, Case{CreamUsed, 999, false}, Case{MilkUsed, 1, false}}) {
        Sprite* container = table->addSprite("milk_1.png", {200, 200});
        container->tag = each.tag;
        Sprite* bowl = table->addSprite("milk_1.png", {500, 200});
        // Starts invisible and at half size, because some ways of pouring fade the bowl in and
        // others let it grow. The check below accepts either.
        bowl->opacity = 0;
        bowl->scale = 0.5f;
        Particles* stream = table->addParticles("starParticle.plist", {500, 300});
        // Stopped first, so that a running stream later proves that pour started it.
        stream->stop();

        pour(each.how, container, {450, 300}, stream, bowl, {200, 200}, false);
        // A tenth of a second after the approach and the hold, the stream has to be running.
        play.pass(each.how.approach + each.how.holds + 0.1);
        EXPECT_TRUE(stream->emitting());
        EXPECT_EQ(audio().effects().back().file, each.how.sound);
        EXPECT_EQ(container->rotation > 0, each.leavesLeft);  // towards the bowl

        play.pass(6);
        EXPECT_FALSE(stream->emitting());
        EXPECT_TRUE(bowl->opacity == 255 || bowl->scale == Scale(1));
        EXPECT_EQ(container->rotation, 0);
        // Both ends lie 900 away from the start at x = 200.
        EXPECT_EQ(container->position.x, each.leavesLeft ? -700 : 1100);
    }
}

TEST_F(Effects, APieceIsGoneBeforeTheBowlAnswers) {
    Sprite* piece = table->addSprite("coin_1.png", {500, 400});
    Sprite* bowl = table->addSprite("milk_1.png", {500, 200});
    const float seconds = EffectUsedMove(table->addSprite("milk_1.png", {200, 200}), {450, 300}, piece, bowl, false);
    play.pass(1.6);
    EXPECT_FALSE(piece->visible);
    play.pass(1.3);
    EXPECT_FALSE(play.heard("whoo_came.mp3"));
    play.pass(0.2);
    EXPECT_TRUE(play.heard("whoo_came.mp3"));
    EXPECT_FALSE(play.heard("particle.mp3"));
    // 3.1 seconds have passed by now, so this ends 0.1 after the duration that EffectUsedMove
    // returned.
    play.pass(seconds - 3);
    EXPECT_TRUE(play.heard("particle.mp3"));
}

}  // namespace
}  // namespace game
