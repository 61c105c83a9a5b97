// Clocks that go on while the game is closed: the next life, infinite life, the pause between videos. Each counts from
// a moment that is saved as hour, minute and second of the local time, without a date.
#pragma once

#include <string>

#include "core/engine_names.h"
#include "engine/platform.h"

namespace game {

struct TimeLeft {
    int minutes = 0;
    int seconds = 0;  // 60 is a whole minute that has not begun to run

    bool over() const { return minutes == 0 && seconds == 0; }
    void tick();                      // a second passes
    std::string minutesText() const;  // "05:"
    std::string secondsText() const;  // "09"
};

inline constexpr int lifeMinutes = 30;   // until the next life
inline constexpr int videoMinutes = 15;  // until the next bunch of videos

// The moments by name: "Life", "InfiniteLife" and "VideoAd".
void saveMoment(const std::string& name);    // now
void forgetMoment(const std::string& name);  // nothing counts from it any more
LocalTime savedMoment(const std::string& name);

TimeLeft timeLeft(const std::string& moment, int periodMinutes);
TimeLeft timeToNextLife();  // never more than the whole period

}  // namespace game
