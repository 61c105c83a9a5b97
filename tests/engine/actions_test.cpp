/*
 * Runs actions on a node of a real scene and counts frames until their effects show. A frame lasts
 * a sixtieth of a second, so the frame counts follow from the durations, such as 6 frames for 0.1
 * s. Callbacks append letters to a string, which therefore records what ran and in which order.
 * The director is shared by the tests, so the fixture gives it a fresh scene before each one and
 * takes it away afterwards.
 */
#include <gtest/gtest.h>

#include "engine/director.h"
#include "engine/pictures.h"

using namespace engine;

namespace {

class Actions : public testing::Test {
protected:
    Actions() {
        auto scene = std::make_unique<Scene>();
        // The scene owns the node and the director then takes the scene; the plain pointer kept
        // here lasts only as long as that scene.
        node = scene->add(std::make_unique<Node>());
        director().run(std::move(scene));
    }
    ~Actions() override { director().run(nullptr); }

    // Inside the fixture this name hides the engine's action of the same name, which is why a test
    // below has to write engine::frames.
    static void frames(int count) {
        while (count-- > 0) director().frame();
    }
    Action note(char letter) {
        return call([this, letter] { notes += letter; });
    }

    Node* node;
    std::string notes;
};

TEST_F(Actions, BeginInTheNextFrameAndStandOnTheirTarget) {
    node->run(moveTo(0.1f, {60, 30}));
    EXPECT_TRUE(node->busy());
    // Three of six frames bring the node halfway, to x = 30. The seventh frame comes after the end
    // and must not carry it past the target.
    frames(3);
    EXPECT_NEAR(node->position.x, 30, 0.01);
    frames(4);
    EXPECT_EQ(node->position, (Point{60, 30}));
    EXPECT_FALSE(node->busy());

    // The posted function runs during the next frame, and the action it starts waits for the frame
    // after that.
    director().post([this] { node->run(note('x')); });
    frames(1);
    EXPECT_EQ(notes, "");
    frames(1);
    EXPECT_EQ(notes, "x");
}

TEST_F(Actions, SequencesKeepTheirTotalLengthAndSkipTimesOfZero) {
    // Thirty waits of 0.1 s end after 3 s, though no wait is a whole number of frames.
    node->run(sequence(repeat(30, sequence(wait(0.1f), wait(-0.5f), wait(0))), note('.')));
    // Thirty waits of 0.1 s make 180 frames. If each wait dropped its remainder at a frame's end,
    // the dot would come late; if the negative wait were subtracted, it would come early.
    frames(179);
    EXPECT_EQ(notes, "");
    frames(1);
    EXPECT_EQ(notes, ".");

    notes.clear();
    // All of this fits into one frame: the only real wait, 0.01 s, is shorter than a frame, and
    // steps without length are done on the spot.
    node->run(sequence(note('a'), wait(0), scaleTo(0, 0.5f), note('b'), wait(0.01f), note('c')));
    frames(1);
    EXPECT_EQ(notes, "abc");
    EXPECT_EQ(node->scale, Scale(0.5f));
}

TEST_F(Actions, RepeatsWithoutTimeTakeAFrameEach) {
    // A round without length has to end the frame's work, or an endless repeat would never give
    // control back.
    node->run(forever(note('r')));
    frames(3);
    EXPECT_EQ(notes, "rrr");
    EXPECT_TRUE(node->busy());
}

TEST_F(Actions, TogetherEndsWithItsLongestPart) {
    node->run(sequence(together(wait(0.5f), moveTo(0.25f, {10, 0}), sequence(wait(0.3f), note('m'))), note('e')));
    // The wait of 0.5 s decides, which is 30 frames; "m" comes after 18, and "e" may not follow
    // before the 30th.
    frames(29);
    EXPECT_EQ(notes, "m");
    frames(1);
    EXPECT_EQ(notes, "me");
}

TEST_F(Actions, StoppingInsideACallbackKeepsOnlyWhatIsStartedAfterIt) {
    // The callback runs at frame 6 and stops its own sequence as well as the second one, which was
    // due at frame 12. Only the sequence started after the stop survives, so neither "o" is
    // written.
    node->run(sequence(wait(0.1f), call([this] {
                           EXPECT_TRUE(node->busy());
                           node->stopActions();
                           EXPECT_FALSE(node->busy());
                           node->run(sequence(wait(0.1f), note('n')));
                       }),
                       note('o')));
    node->run(sequence(wait(0.2f), note('o')));
    frames(20);
    EXPECT_EQ(notes, "n");
}

TEST_F(Actions, APausedNodeHoldsAlsoWhatIsStartedLaterButNotItsChildren) {
    Node* child = node->add(std::make_unique<Node>());
    node->run(sequence(wait(0.1f), note('a')));
    frames(2);
    node->pause();
    node->run(note('b'));
    node->once("late", 0.05, [this] { notes += 't'; });
    child->run(sequence(wait(0.2f), note('c')));
    frames(60);
    EXPECT_EQ(notes, "c");
    EXPECT_TRUE(node->busy());
    node->resume();
    // Two of the six frames before "a" had passed when the node was paused. After resuming, "b"
    // comes at once, "t" after 3 frames (0.05 s) and "a" after the remaining 4.
    frames(6);
    EXPECT_EQ(notes, "cbta");
}

TEST_F(Actions, PictureFramesRunForRoundsOrForEver) {
    auto* sprite = node->add(std::make_unique<Sprite>("rest.png"));
    const std::vector<std::string> two{"1.png", "2.png"};
    sprite->run(sequence(engine::frames(two, 0.2f, 2), note('r')));
    // Each picture stands for 12 frames, so a round takes 24 and frame 26 lies in the second one.
    // After two rounds, at frame 48, the last picture stays.
    frames(26);
    EXPECT_EQ(sprite->picture(), "1.png");
    frames(22);
    EXPECT_EQ(notes, "r");
    EXPECT_EQ(sprite->picture(), "2.png");
    sprite->run(framesForever(two, 0.2f));
    frames(25);
    EXPECT_EQ(sprite->picture(), "1.png");
    EXPECT_TRUE(sprite->busy());
}

TEST_F(Actions, EasedMovesSwingBackAndStillStandOnTheirTarget) {
    // The first sign tells whether the node is behind its start after 15 frames, the second
    // whether it is beyond its target after 45; "=" means that it is not.
    const std::vector<std::pair<Action, std::string>> swings = {{easeBackIn(moveTo(1, {100, 0})), "<="},
                                                                {easeBackOut(moveBy(1, {100, 0})), "=>"},
                                                                {easeBackInOut(moveTo(1, {100, 0})), "<>"}};
    for (const auto& [move, ways] : swings) {
        // Every swing has to start from zero, because moveBy adds its distance to wherever the
        // node stands.
        node->position = {};
        node->run(repeat(1, move));  // the node runs a copy of the action
        frames(15);
        EXPECT_EQ(node->position.x < 0, ways[0] == '<');
        frames(30);
        EXPECT_EQ(node->position.x > 100, ways[1] == '>');
        frames(15);
        EXPECT_EQ(node->position, (Point{100, 0}));
    }
}

TEST_F(Actions, JumpTurnFadeAndProgress) {
    auto* bar = node->add(std::make_unique<ProgressBar>("bar.png", Fill::radial));
    bar->setPercentage(20);
    bar->run(progressTo(1, 140));
    node->run(together(jumpTo(1, {100, 0}, 50), rotateBy(1, 90), fadeTo(1, 55)));
    frames(30);
    EXPECT_NEAR(node->position.y, 50, 0.1);
    EXPECT_NEAR(node->position.x, 50, 0.1);
    // Halfway from 20 to 140 is 80. A target cut to 100 beforehand would give 60 here, so the
    // limit applies to the value shown and not to the action's course.
    EXPECT_NEAR(bar->percentage(), 80, 0.1);
    frames(30);
    EXPECT_EQ(node->position, (Point{100, 0}));
    EXPECT_EQ(node->rotation, 90);
    EXPECT_EQ(node->opacity, 55);
    EXPECT_EQ(bar->percentage(), 100);  // not more than 100
}

}  // namespace
