// Actions that consist of other actions: sequences, parallel groups and repeats.
#include <algorithm>
#include <limits>

#include "engine/actions.h"

namespace engine {
namespace {

using Steps = std::vector<std::unique_ptr<Step>>;

// Copies the beginning of each step, not its progress, as Step::copy demands.
Steps copies(const Steps& steps) {
    Steps fresh;
    fresh.reserve(steps.size());
    for (const auto& step : steps) fresh.push_back(step->copy());
    return fresh;
}

Steps stepsOf(std::vector<Action> actions) {
    Steps steps;
    steps.reserve(actions.size());
    for (auto& action : actions) steps.push_back(std::move(action).release());
    return steps;
}

// Runs its steps one after another, several in one frame if the time suffices.
class Sequence : public Step {
public:
    explicit Sequence(Steps steps) : steps_(std::move(steps)) {}
    bool advance(Node& node, StepTime& time) override {
        while (current_ < steps_.size()) {
            // A finished step leaves its unused time to the next: if the first needs 10000 of
            // 16000 microseconds, the second gets 6000 in the same frame.
            if (!steps_[current_]->advance(node, time)) return false;
            // A callback in this step has stopped the whole action, so the later steps must not
            // run.
            if (time.stopped) return true;
            ++current_;
        }
        return true;
    }
    std::unique_ptr<Step> copy() const override { return std::make_unique<Sequence>(copies(steps_)); }

private:
    Steps steps_;
    std::size_t current_ = 0;
};

// Runs its parts side by side and finishes with the last of them.
class Together : public Step {
public:
    explicit Together(Steps parts) : parts_(std::move(parts)), finished_(parts_.size()) {}
    bool advance(Node& node, StepTime& time) override {
        Micros leftByLast = time.left;
        bool all = true;
        for (std::size_t i = 0; i < parts_.size() && !time.stopped; ++i) {
            if (finished_[i]) continue;
            // Each part gets the frame's full time, not what the part before it has left.
            StepTime own{time.left, time.callsOn, time.stopped};
            finished_[i] = parts_[i]->advance(node, own);
            // The part that took longest decides what remains: if two parts end with 6000 and 2000
            // microseconds left, the group passes on 2000.
            leftByLast = std::min(leftByLast, own.left);
            all = all && finished_[i];
        }
        time.left = leftByLast;
        return all;
    }
    std::unique_ptr<Step> copy() const override { return std::make_unique<Together>(copies(parts_)); }

private:
    Steps parts_;
    std::vector<bool> finished_;
};

// Runs fresh copies of a pattern that itself never advances, so each round reads its start values
// anew.
class Repeat : public Step {
public:
    static constexpr int forEver = std::numeric_limits<int>::max();
    Repeat(int times, std::unique_ptr<Step> round) : times_(times), left_(times), pattern_(std::move(round)) {}

    bool advance(Node& node, StepTime& time) override {
        while (left_ > 0) {
            if (!round_) {
                round_ = pattern_->copy();
                roundTook_ = 0;
            }
            const Micros before = time.left;
            const bool finished = round_->advance(node, time);
            // Summed over frames, because a round can span several of them.
            roundTook_ += before - time.left;
            if (time.stopped) return true;
            if (!finished) return false;
            round_.reset();
            // An endless repeat is never counted down, so it can't run out.
            if (times_ != forEver) --left_;
            // Without this return, an endless repeat of a mere call would never leave the loop.
            if (roundTook_ == 0 && left_ > 0) return false;  // a round without duration: go on in the next frame
        }
        return true;
    }
    std::unique_ptr<Step> copy() const override { return std::make_unique<Repeat>(times_, pattern_->copy()); }

private:
    int times_;
    int left_;
    std::unique_ptr<Step> pattern_;
    std::unique_ptr<Step> round_;
    Micros roundTook_ = 0;
};

}  // namespace

// With 0 times or fewer, the action finishes at once without running a round.
Action repeat(int times, Action action) { return Action(std::make_unique<Repeat>(times, std::move(action).release())); }
Action forever(Action action) { return repeat(Repeat::forEver, std::move(action)); }
Action sequenceOf(std::vector<Action> steps) { return Action(std::make_unique<Sequence>(stepsOf(std::move(steps)))); }
Action togetherOf(std::vector<Action> parts) { return Action(std::make_unique<Together>(stepsOf(std::move(parts)))); }

}  // namespace engine
