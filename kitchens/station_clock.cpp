#include "kitchens/station_clock.h"

#include "engine/text_format.h"

namespace game {

StationClock::StationClock(Node* on, Point at) {
    back_ = on->addSprite("timer1_1.png", at, 2);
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
