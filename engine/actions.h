// Animations of a node. The functions below create actions; Node::run starts them:
//     board->run(sequence(wait(0.31f), scaleTo(0.2f, 1.1f), scaleTo(0.2f, 0), call([this] { close(); })));
// A step that ends in the middle of a frame passes the rest of the frame's time to the next step, so a sequence takes
// exactly the sum of its steps. A duration of 0 or less takes no time.
#pragma once

#include <functional>
#include <memory>
#include <string>
#include <utility>
#include <vector>

#include "engine/geometry.h"
#include "engine/time.h"

namespace engine {

class Node;

struct StepTime {
    Micros left;          // the part of the frame's time that no step has used yet
    bool callsOn;         // false in a scene that is fading out: its call() steps are skipped
    const bool& stopped;  // becomes true when a callback stops the action
};

using Easing = float (*)(float part);  // maps the elapsed part of the duration (0..1) to the part of the way

class Step {  // the running state of an action
public:
    virtual ~Step() = default;
    virtual void ease(Easing) {}
    virtual bool advance(Node& node, StepTime& time) = 0;  // consumes time.left; returns true when finished
    virtual std::unique_ptr<Step> copy() const = 0;        // a copy that starts from the beginning
};

class Action {
public:
    explicit Action(std::unique_ptr<Step> step) : step_(std::move(step)) {}
    Action(const Action& other) : step_(other.step_->copy()) {}
    Action(Action&&) noexcept = default;
    Action& operator=(const Action&) = delete;
    Action& operator=(Action&&) noexcept = default;
    std::unique_ptr<Step> release() && { return std::move(step_); }

private:
    std::unique_ptr<Step> step_;
};

Action wait(float seconds);
inline Action wait(int seconds) { return wait(static_cast<float>(seconds)); }  // keeps wait(0) from calling POSIX wait
Action moveTo(float seconds, Point target);
Action moveBy(float seconds, Point distance);
Action jumpTo(float seconds, Point target, float height, int jumps = 1);
Action scaleTo(float seconds, Scale target);
Action scaleTo(float seconds, float x, float y);
Action rotateTo(float seconds, float degrees);
Action rotateBy(float seconds, float degrees);
Action fadeTo(float seconds, int opacity);
Action progressTo(float seconds, float percentage);  // of a ProgressBar

// Back easing: the move first swings back a little, or overshoots its target before it settles, or both.
Action easeBackIn(Action move);
Action easeBackOut(Action move);
Action easeBackInOut(Action move);

Action show();
Action hide();
Action place(Point target);
Action flipX(bool flipped);
Action call(std::function<void()> callback);
Action playSound(std::string file);

// Frame animations of a Sprite: show the pictures one after another.
Action frames(std::vector<std::string> files, float secondsPerFrame, int rounds = 1);
Action framesForever(std::vector<std::string> files, float secondsPerFrame);

Action repeat(int times, Action action);
Action forever(Action action);
Action sequenceOf(std::vector<Action> steps);
Action togetherOf(std::vector<Action> parts);

template <class... Actions>
Action sequence(Actions... steps) {
    std::vector<Action> all;
    all.reserve(sizeof...(steps));
    (all.push_back(std::move(steps)), ...);
    return sequenceOf(std::move(all));
}

template <class... Actions>
Action together(Actions... parts) {
    std::vector<Action> all;
    all.reserve(sizeof...(parts));
    (all.push_back(std::move(parts)), ...);
    return togetherOf(std::move(all));
}

}  // namespace engine
