// What a node can be told to do over time. Actions are values made by the functions below and started by Node::run:
//     board->run(sequence(wait(0.31f), scaleTo(0.2f, 1.1f), scaleTo(0.2f, 0), call([this] { close(); })));
// A sequence keeps its total length: time left over by one step goes to the next, and a time of 0 or less is no time.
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
    Micros left;          // what this frame still has for the action
    bool callsOn;         // off in a scene that is fading out
    const bool& stopped;  // set when a callback has stopped the action
};

using Easing = float (*)(float part);  // how far a move has come when a part of its time has passed

class Step {  // one running part of an action
public:
    virtual ~Step() = default;
    virtual void ease(Easing) {}
    virtual bool advance(Node& node, StepTime& time) = 0;  // uses up time; true when finished
    virtual std::unique_ptr<Step> copy() const = 0;        // from its beginning, for repeats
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
inline Action wait(int seconds) { return wait(static_cast<float>(seconds)); }  // else wait(0) means the system's
Action moveTo(float seconds, Point target);
Action moveBy(float seconds, Point distance);
Action jumpTo(float seconds, Point target, float height, int jumps = 1);
Action scaleTo(float seconds, Scale target);
Action scaleTo(float seconds, float x, float y);
Action rotateTo(float seconds, float degrees);
Action rotateBy(float seconds, float degrees);
Action fadeTo(float seconds, int opacity);
Action progressTo(float seconds, float percentage);  // of a ProgressBar
Action progressFromTo(float seconds, float from, float to);

// A move that takes a run-up, one that goes a little too far before it settles, and one that does both.
Action easeBackIn(Action move);
Action easeBackOut(Action move);
Action easeBackInOut(Action move);

Action show();
Action hide();
Action place(Point target);
Action flipX(bool flipped);
Action call(std::function<void()> callback);
Action playSound(std::string file);

// Shows the pictures one after another on a Sprite.
Action frames(std::vector<std::string> files, float secondsPerFrame, int rounds = 1);
Action framesFor(float seconds, std::vector<std::string> files, float secondsPerFrame);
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
