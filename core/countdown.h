// Periods that go on while the game is closed: the next life, infinite life, the pause between videos. Each counts from
// a moment in local time that is saved as day, hour, minute and second. Older saves have no day; their moments count as
// less than a day ago.
#pragma once

#include <optional>
#include <string>

#include "core/engine_names.h"

namespace game {

struct TimeLeft {
    int seconds = 0;

    bool over() const { return seconds == 0; }
    std::string text() const;  // "05:09"
};

inline constexpr int lifeMinutes = 30;   // until the next life
inline constexpr int videoMinutes = 15;  // until the next bunch of videos

// The moments by name: "Life", "InfiniteLife" and "VideoAd".
void saveMoment(const std::string& name);    // now
void forgetMoment(const std::string& name);  // nothing counts from it any more

// A day at most, the longest period there is. Also a day when the clock has been set back to before the moment: the
// player must not wait for it to come round again. None where no moment is saved.
std::optional<int> secondsSince(const std::string& name);

TimeLeft timeLeft(const std::string& moment, int periodMinutes);

void beginVideoPause();
bool followVideoPause();  // true while it runs

}  // namespace game
