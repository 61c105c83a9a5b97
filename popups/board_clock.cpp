#include "popups/board_clock.h"

#include "popups/board_parts.h"

namespace game {

BoardClock::BoardClock(Point minutes, Point seconds)
    : minutes_(addLabel("", purpleText(30), minutes)), seconds_(addLabel("", purpleText(30), seconds)) {
    show();
}

void BoardClock::start(TimeLeft left, std::function<void()> over) {
    left_ = left;
    over_ = std::move(over);
    show();
    every("tick", 1, [this] { tick(); });
}

void BoardClock::show() {
    minutes_->text = left_.minutesText();
    seconds_->text = left_.secondsText();
}

void BoardClock::tick() {
    left_.tick();
    show();
    if (!left_.over()) return;
    unschedule("tick");
    const auto over = over_;  // it may start the clock anew
    over();
}

}  // namespace game
