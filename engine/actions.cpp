/*
 * Builds the basic actions out of a few kinds of step: a value that changes over time, an act that
 * takes no time, and a series of pictures. A timed step takes what it needs from time.left and
 * leaves the rest to whatever runs next. For changes, the factory functions supply only the
 * lambdas that read the start value and write the new one, while the step keeps the time and
 * applies the easing.
 */
#include "engine/actions.h"

#include <algorithm>
#include <cmath>

#include "engine/audio.h"
#include "engine/pictures.h"

namespace engine {
namespace {

// Changes a value of the node over time, starting from the value that the node has at the first time step.
template <class Value>
class Change : public Step {
public:
    using Begin = std::function<Value(Node&)>;
    using Apply = std::function<void(Node&, const Value& start, float part)>;  // the last call passes exactly 1

    Change(float seconds, Begin begin, Apply apply)
        : length_(std::max<Micros>(0, micros(seconds))), begin_(std::move(begin)), apply_(std::move(apply)) {}

    bool advance(Node& node, StepTime& time) override {
        // Read at the first step, not at creation, so that a change in the middle of a sequence
        // starts from where the steps before it left the node.
        if (!start_) start_ = begin_(node);
        // With 10000 of its microseconds still to go and 16000 left in the frame, the step uses
        // 10000 and leaves 6000.
        const Micros used = std::min(time.left, length_ - passed_);
        passed_ += used;
        time.left -= used;
        const bool finished = passed_ >= length_;
        // A length of 0 counts as finished at once, so the division never sees it.
        const float part = finished ? 1.0f : static_cast<float>(passed_) / static_cast<float>(length_);
        // The last call bypasses the easing, so rounding in the curve can't keep the node from its
        // exact target.
        apply_(node, *start_, easing_ && !finished ? easing_(part) : part);
        return finished;
    }
    void ease(Easing easing) override { easing_ = easing; }
    std::unique_ptr<Step> copy() const override {
        // The constructor expects seconds, so the length is set afterwards in microseconds,
        // without a conversion. The start value isn't copied: the copy reads its own.
        auto fresh = std::make_unique<Change>(0.0f, begin_, apply_);
        fresh->length_ = length_;
        fresh->easing_ = easing_;
        return fresh;
    }

private:
    Micros length_;
    Micros passed_ = 0;
    Begin begin_;
    Apply apply_;
    // Null means an even pace.
    Easing easing_ = nullptr;
    std::optional<Value> start_;
};

template <class Value>
Action change(float seconds, typename Change<Value>::Begin begin, typename Change<Value>::Apply apply) {
    return Action(std::make_unique<Change<Value>>(seconds, std::move(begin), std::move(apply)));
}

// Returns the target itself at the end, because the sum can miss it by a rounding error. With back
// easing the part can lie outside 0..1, and the result then lies outside the two values.
float between(float from, float to, float part) { return part == 1 ? to : from + (to - from) * part; }
Point between(Point from, Point to, float part) { return {between(from.x, to.x, part), between(from.y, to.y, part)}; }

// Finishes in its first step and leaves time.left untouched, so the next step of a sequence runs
// in the same frame.
class Instant : public Step {
public:
    explicit Instant(std::function<void(Node&)> act, bool isCall = false) : act_(std::move(act)), isCall_(isCall) {}
    bool advance(Node& node, StepTime& time) override {
        // A skipped call still counts as finished, so the steps after it go on.
        if (time.callsOn || !isCall_) act_(node);
        return true;
    }
    std::unique_ptr<Step> copy() const override { return std::make_unique<Instant>(act_, isCall_); }

private:
    std::function<void(Node&)> act_;
    bool isCall_;
};

Action instant(std::function<void(Node&)> act) { return Action(std::make_unique<Instant>(std::move(act))); }

class Frames : public Step {
public:
    // At least one microsecond per picture, because advance divides by it.
    Frames(std::vector<std::string> files, Micros each, Micros length)
        : files_(std::move(files)), each_(std::max<Micros>(1, each)), length_(std::max<Micros>(0, length)) {}

    bool advance(Node& node, StepTime& time) override {
        const Micros used = std::min(time.left, length_ - passed_);
        passed_ += used;
        time.left -= used;
        const bool finished = passed_ >= length_;
        // The end shows the picture of the last microsecond. With two pictures of 100000 each,
        // 200000 / 100000 = 2 would wrap round to the first picture, while 199999 / 100000 = 1
        // gives the second.
        const Micros shown = (finished ? std::max<Micros>(0, length_ - 1) : passed_) / each_;
        // On a node that isn't a sprite, or without files, only the time passes.
        if (auto* sprite = dynamic_cast<Sprite*>(&node); sprite && !files_.empty())
            sprite->setPicture(files_[static_cast<std::size_t>(shown) % files_.size()]);
        return finished;
    }
    std::unique_ptr<Step> copy() const override { return std::make_unique<Frames>(files_, each_, length_); }

private:
    std::vector<std::string> files_;
    Micros each_;
    Micros length_;
    Micros passed_ = 0;
};

}  // namespace

Action wait(float seconds) {
    return change<bool>(
        seconds, [](Node&) { return true; }, [](Node&, bool, float) {});
}

Action moveTo(float seconds, Point target) {
    return change<Point>(
        seconds, [](Node& node) { return node.position; },
        [target](Node& node, Point start, float part) { node.position = between(start, target, part); });
}

Action moveBy(float seconds, Point distance) {
    // The distance counts from the position at the first step, so a repeated moveBy goes further
    // in each round.
    return change<Point>(
        seconds, [](Node& node) { return node.position; },
        [distance](Node& node, Point start, float part) { node.position = between(start, start + distance, part); });
}

Action jumpTo(float seconds, Point target, float height, int jumps) {
    return change<Point>(
        seconds, [](Node& node) { return node.position; },
        [=](Node& node, Point start, float part) {
            node.position = between(start, target, part);
            if (part == 1) return;
            // Each jump is a parabola that peaks halfway. With 2 jumps, a part of 0.25 gives
            // inJump 0.5 and rise 0.5, and 4 * 0.5 * 0.5 = 1 adds the full height.
            const float inJump = part * static_cast<float>(jumps);
            const float rise = inJump - std::floor(inJump);
            node.position.y += height * 4 * rise * (1 - rise);
        });
}

Action scaleTo(float seconds, Scale target) {
    return change<Scale>(
        seconds, [](Node& node) { return node.scale; },
        [target](Node& node, Scale start, float part) {
            node.scale = {between(start.x, target.x, part), between(start.y, target.y, part)};
        });
}

Action scaleTo(float seconds, float x, float y) { return scaleTo(seconds, Scale{x, y}); }

Action rotateTo(float seconds, float degrees) {
    return change<float>(
        seconds, [](Node& node) { return node.rotation; },
        [degrees](Node& node, float start, float part) { node.rotation = between(start, degrees, part); });
}

Action rotateBy(float seconds, float degrees) {
    return change<float>(
        seconds, [](Node& node) { return node.rotation; },
        [degrees](Node& node, float start, float part) {
            // Keeps the angle within -180..180, so that endless turning doesn't build up large
            // numbers: 170 + 20 = 190 becomes -170, the same direction.
            node.rotation = std::remainder(between(start, start + degrees, part), 360.0f);
        });
}

Action fadeTo(float seconds, int opacity) {
    return change<int>(
        seconds, [](Node& node) { return node.opacity; },
        [opacity](Node& node, int start, float part) {
            const auto from = static_cast<float>(start);
            // Rounds to the nearest step: halfway from 255 to 0 is 127.5, which becomes 128. The
            // errors don't add up, because each call starts again from the start value.
            node.opacity = static_cast<int>(std::lround(between(from, static_cast<float>(opacity), part)));
        });
}

Action progressTo(float seconds, float percentage) {
    return change<float>(
        seconds,
        [](Node& node) {
            auto* bar = dynamic_cast<ProgressBar*>(&node);
            // The 0 is only a placeholder: on a node that isn't a progress bar, the other lambda
            // does nothing either.
            return bar ? bar->percentage() : 0;
        },
        [percentage](Node& node, float start, float part) {
            if (auto* bar = dynamic_cast<ProgressBar*>(&node)) bar->setPercentage(between(start, percentage, part));
        });
}

namespace {

constexpr float backSwing = 1.70158f;  // overshoots by a tenth of the distance

// Takes the step out of the action to set its easing. A step that doesn't override ease, such as a
// sequence, runs on unchanged.
Action eased(Action move, Easing easing) {
    std::unique_ptr<Step> step = std::move(move).release();
    step->ease(easing);
    return Action(std::move(step));
}

float runUp(float part, float swing) { return part * part * ((swing + 1) * part - swing); }

}  // namespace

Action easeBackIn(Action move) {
    return eased(std::move(move), [](float part) { return runUp(part, backSwing); });
}
Action easeBackOut(Action move) {
    // The same curve, reversed in time and direction: a part of 0.5 gives about 1.088, which is
    // past the target.
    return eased(std::move(move), [](float part) { return 1 - runUp(1 - part, backSwing); });
}
Action easeBackInOut(Action move) {
    return eased(std::move(move), [](float part) {
        // Runs the curve at double speed over each half of the way, mirrored in the second half. A
        // part of 0.25 gives about -0.1 and a part of 0.75 about 1.1.
        const float half = runUp(part < 0.5f ? 2 * part : 2 - 2 * part, 1.525f * backSwing) / 2;
        return part < 0.5f ? half : 1 - half;
    });
}

Action show() {
    return instant([](Node& node) { node.visible = true; });
}
Action hide() {
    return instant([](Node& node) { node.visible = false; });
}
Action place(Point target) {
    return instant([target](Node& node) { node.position = target; });
}
Action flipX(bool flipped) {
    return instant([flipped](Node& node) { node.flippedX = flipped; });
}
Action playSound(std::string file) {
    // Not marked as a call, so the sound also plays in a scene that is fading out.
    return instant([file = std::move(file)](Node&) { audio().play(file); });
}
Action call(std::function<void()> callback) {
    return Action(std::make_unique<Instant>([callback = std::move(callback)](Node&) { callback(); }, true));
}

Action frames(std::vector<std::string> files, float secondsPerFrame, int rounds) {
    const Micros each = micros(secondsPerFrame);
    // Three files of 0.1 seconds in 2 rounds take 100000 * 3 * 2 = 600000 microseconds. Without
    // files the length is 0.
    const Micros length = each * static_cast<Micros>(files.size()) * rounds;
    return Action(std::make_unique<Frames>(std::move(files), each, length));
}
Action framesForever(std::vector<std::string> files, float secondsPerFrame) {
    return forever(frames(std::move(files), secondsPerFrame));
}

}  // namespace engine
