/*
 * Shows the time left in two separate labels, which stay empty until the first call of show().
 */
#include "popups/board_clock.h"

namespace game {

BoardClock::BoardClock(const TextStyle& style, Point minutes, Point seconds)
    : minutes_(addLabel("", style, minutes)), seconds_(addLabel("", style, seconds)) {}

void BoardClock::show(const TimeLeft& left) {
    minutes_->text = left.minutesText();
    seconds_->text = left.secondsText();
}

}  // namespace game
