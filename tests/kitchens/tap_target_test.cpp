/*
 * Places boxes of known size on a counter and asks findTapTarget which of them a point hits. The
 * fixture keeps one list of targets, to which add appends and which at searches, so the boxes of a
 * test compete with each other.
 */
#include "kitchens/tap_target.h"

#include "tests/kitchens/stage.h"

namespace game {
namespace {

struct Box : Node {
    Size size() const override { return own; }
    Size own;
};

class TapTargets : public testing::Test {
protected:
    Play play;
    Node* counter = play.open(std::make_unique<Node>());
    std::vector<TapTarget> targets;

    const Node* add(Rect at, bool answers = true) {
        Box* box = counter->add(std::make_unique<Box>());
        box->position = {at.x, at.y};
        box->own = {at.width, at.height};
        targets.push_back({box});
        if (answers) targets.back().answer = [](Point) {};
        return box;
    }
    const Node* at(float x, float y) const {
        const TapTarget* found = findTapTarget(targets, {x, y});
        return found ? found->figure : nullptr;
    }
};

TEST_F(TapTargets, ASmallOneIsAlsoHitBesideItButTakesNothingFromItsNeighbours) {
    const Node* glass = add({100, 100, 40, 60});
    const Node* tray = add({150, 50, 200, 100});
    const Node* bin = add({20, 100, 70, 70}, false);
    EXPECT_EQ(at(120, 130), glass);
    // The glass ends at x 140 and y 160: 5 beside it and 8 below it still hit, 12 below it no
    // longer does.
    EXPECT_EQ(at(145, 130), glass);
    EXPECT_EQ(at(120, 168), glass);
    EXPECT_EQ(at(120, 172), nullptr);
    EXPECT_EQ(at(152, 130), tray);
    EXPECT_EQ(at(250, 152), nullptr);  // a large target has no wider hit box
    EXPECT_EQ(at(88, 130), bin);
    EXPECT_EQ(at(95, 130), glass);
}

TEST_F(TapTargets, ItsHitBoxIsStretchedWithTheLayout) {
    setLayoutScales({2048, 384});
    const Node* glass = add({100, 100, 20, 20});
    // The glass itself ends at 120 both ways. Its margin reaches 65 sideways but not 15 downwards,
    // so each direction has its own scale.
    EXPECT_EQ(at(185, 110), glass);
    EXPECT_EQ(at(195, 110), nullptr);
    EXPECT_EQ(at(110, 125), glass);
    EXPECT_EQ(at(110, 135), nullptr);
}

TEST_F(TapTargets, BetweenTwoSmallOnesTheNearerIsHitThatAnswers) {
    const Node* left = add({100, 100, 40, 40});
    const Node* right = add({160, 100, 40, 40});
    EXPECT_EQ(at(148, 120), left);
    EXPECT_EQ(at(152, 120), right);
    targets.front().answer = nullptr;
    // 148 is 8 from the left box and 12 from the right one, which gets the tap once the left has
    // no answer. Inside the left box, at 138, that makes no difference.
    EXPECT_EQ(at(148, 120), right);
    EXPECT_EQ(at(138, 120), left);
}

}  // namespace
}  // namespace game
