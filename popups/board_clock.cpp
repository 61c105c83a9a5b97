#include "popups/board_clock.h"

#include "popups/board_parts.h"

namespace game {

BoardClock::BoardClock(Point minutes, Point seconds)
    : minutes_(addLabel("", purpleText(30), minutes)), seconds_(addLabel("", purpleText(30), seconds)) {}

void BoardClock::show(const TimeLeft& left) {
    minutes_->text = left.minutesText();
    seconds_->text = left.secondsText();
}

}  // namespace game
