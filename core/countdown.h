// Periods that go on while the game is closed: the next life, infinite life, the pause between videos. Each counts from
// a moment that is saved as hour, minute and second of the local time. There is no date, so it is never a day ago.
#pragma once

#include <optional>
#include <string>

#include "core/engine_names.h"

namespace game {

struct TimeLeft {
    int seconds = 0;

    bool over() const { return seconds == 0; }
    std::string minutesText() const;  // "05:"
    std::string secondsText() const;  // "09"
};

inline constexpr int lifeMinutes = 30;   // until the next life
inline constexpr int videoMinutes = 15;  // until the next bunch of videos

// The moments by name: "Life", "InfiniteLife" and "VideoAd".
void saveMoment(const std::string& name);                  // now
void forgetMoment(const std::string& name);                // nothing counts from it any more
std::optional<int> secondsSince(const std::string& name);  // none where no moment is saved

TimeLeft timeLeft(const std::string& moment, int periodMinutes);

void beginVideoPause();
bool followVideoPause();  // true while it runs; once it was seen to be over, it stays over on the next day

}  // namespace game
