#include "kitchens/station_clock.h"

#include "core/game_state.h"
#include "engine/text_format.h"

namespace game {
namespace {

constexpr int clockZ = 60;  // above the pans on the same board and their smoke

// Keeps the clock round and equally large on every station, whatever the station's own scale.
Scale evenScale(const Node* on) {
    const Point stretched = on->toWorld({1, 1}) - on->toWorld({0, 0});
    return {state().minscale / stretched.x, state().minscale / stretched.y};
}

}  // namespace

StationClock::StationClock(Node* on, Point at) {
    back_ = on->addSprite("timer1_1.png", at, clockZ);
    back_->scale = evenScale(on);
    back_->visible = false;
    bar_ = back_->addProgressBar("timer1_2.png", Fill::radial, back_->centre());
    frame_ = back_->addSprite("timer1_3.png", back_->centre());
}

void StationClock::run(float seconds, std::function<void()> then) {
    if (then) {
        bar_->run(sequence(progressTo(seconds, 100), call(std::move(then))));
    } else {
        bar_->run(progressTo(seconds, 100));
    }
}

void StationClock::show(Look look) {
    reset(look);
    back_->visible = true;
}

void StationClock::hide() {
    reset(Look::Making);
    back_->visible = false;
}

void StationClock::reset(Look look) {
    const int set = look == Look::Making ? 1 : 2;
    bar_->stopActions();
    bar_->setPercentage(0);
    back_->setPicture(format("timer%d_1.png", set));
    bar_->setPicture(format("timer%d_2.png", set));
    frame_->setPicture(format("timer%d_3.png", set));
}

}  // namespace game
