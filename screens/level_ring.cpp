/*
 * Places the levels of the current restaurant on ten stops and turns the ring by animating them
 * between stops. A level's stop follows only from its distance to the front level, so the
 * constructor and turnTo() share stopOf() and no positions are stored. Each turn compares the old
 * and the new stop of every level and moves those that differ. A new turn is refused until the
 * last one has ended.
 */
#include "screens/level_ring.h"

#include <algorithm>

#include "core/game_state.h"
#include "core/stage_rules.h"
#include "engine/text_format.h"

namespace game {
namespace {

struct Stop {
    Point at;
    float scale;
};

// The positions on the ring, counterclockwise from the back. Each level moves from one to the next.
constexpr Point back{432, 408};
constexpr int leftBack = 0;
constexpr int inFront = 4;
constexpr int rightBack = 9;
const std::array<Stop, 10> stops{{{back, 1},
                                  {{135, 346}, 0.85f},
                                  {{38, 177}, 0.9f},
                                  {{154, -10}, 0.95f},
                                  {{360, -50}, 1},
                                  {{585, -30}, 0.95f},
                                  {{734, 104}, 0.9f},
                                  {{717, 275}, 0.85f},
                                  {{562, 376}, 0.8f},
                                  {back, 1}}};
// Points between the stops that a moving level passes, so that it follows the ring.
constexpr std::array<Point, 8> bends{
    {{286, 390}, {70, 287}, {48, 94}, {246, -46}, {478, -48}, {688, 31}, {736, 210}, {648, 335}}};

// With level 7 in front, level 7 gets stop 4, level 8 stop 5 and level 3 stop 0. Levels further
// away are clamped, so they gather at the two back stops.
int stopOf(int level, int front) { return std::clamp(level - front + inFront, leftBack, rightBack); }

// Expects `from` and `to` to be neighbouring stops. Each of the three paths takes one second in
// total, so the whole ring comes to rest together.
void moveLevel(Skeleton* level, int from, int to) {
    const Stop target = stops.at(to);
    const Action arrive = together(moveTo(0.5f, target.at), scaleTo(0.5f, target.scale));
    level->visible = true;
    if (from == rightBack) {
        level->run(sequence(wait(0.5f), arrive));
    } else if (to == rightBack) {
        level->run(sequence(moveTo(0.7f, target.at), wait(0.3f), scaleTo(0, target.scale)));
    } else {
        // Bend i lies between stops i and i + 1, so the smaller stop is the index: from 5 to 4
        // passes bend 4. There is no bend between stops 8 and 9, which the branches above handle.
        // A level that reaches the left back is hidden only after it has arrived.
        level->run(sequence(moveTo(0.5f, bends.at(std::min(from, to))), arrive, to == leftBack ? hide() : wait(0)));
    }
}

}  // namespace

// front_ is copied from highestOpen_, so highestOpen_ must stay declared before it. addLevel()
// needs both.
LevelRing::LevelRing()
    : Sprite(format("wa%d_sub_ring_1.png", state().WorldNo)), highestOpen_(highestLevel()), front_(highestOpen_) {
    for (int number = 1; number <= lastLevel; ++number) addLevel(number);
}

void LevelRing::addLevel(int number) {
    const int stop = stopOf(number, front_);
    const int stars = starsWon(number);
    Skeleton* level = levels_.at(number) = addSkeleton("skeleton", stops.at(stop).at);
    level->scale = stops.at(stop).scale;
    level->visible = stop != leftBack;

    if (number == highestOpen_ && stars < 3) {
        level->play("animation", true);
        level->attach("light");
    }
    level->attach(format("level_%d", number));
    if (stars > 0) level->attach(format("star_%d", stars));
    if (nextStage(number) > keyStage(number)) level->attach("key");
    if (number > highestOpen_) level->attach("lock");
}

Rect LevelRing::box() const {
    constexpr float below = 110;
    // Lowers the bottom edge by 110 and leaves the top where it was.
    return inParent({0, -below, size().width, size().height + below});
}

int LevelRing::levelAt(Point world) const {
    for (int number = 1; number <= highestOpen_; ++number)
        if (levels_.at(number)->visible && levels_.at(number)->hit(world)) return number;
    return 0;
}

bool LevelRing::turning() const {
    // Slot 0 of the array stays null because levels count from 1, hence the check.
    return std::ranges::any_of(levels_, [](const Skeleton* level) { return level && level->busy(); });
}

void LevelRing::turnTo(int level) {
    // front_ changes at once while the levels still move, so a second turn would start from stops
    // they haven't reached.
    if (level < 1 || level > lastLevel || turning()) return;
    for (int number = 1; number <= lastLevel; ++number) {
        const int from = stopOf(number, front_);
        const int to = stopOf(number, level);
        if (from != to) moveLevel(levels_.at(number), from, to);
    }
    front_ = level;
}

}  // namespace game
