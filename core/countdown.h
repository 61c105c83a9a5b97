// Waiting periods that continue while the game is closed. No timer runs: the game saves the moment at which a period
// began, and calculates how much of it is left. There are three moments: "Life" for the next life, "InfiniteLife", and
// "VideoAd" for the pause after five rewarded videos.
#pragma once

#include <optional>
#include <string>

#include "core/engine_names.h"

namespace game {

struct TimeLeft {
    int seconds = 0;

    bool over() const { return seconds == 0; }
    std::string text() const;  // minutes and seconds: "05:09", "120:00"
};

inline constexpr int lifeMinutes = 30;
inline constexpr int videoMinutes = 15;

void saveMoment(const std::string& name);  // saves the current local time
void forgetMoment(const std::string& name);

// Returns no value if the moment is not saved, and at most one day, which is longer than any period. It also returns
// one day if the player has set the clock back, so that nobody has to wait longer than the period. Saves of older
// versions contain no date; their moments are taken to be less than a day old.
std::optional<int> secondsSince(const std::string& name);

TimeLeft timeLeft(const std::string& moment, int periodMinutes);  // 0 if the moment is not saved

void beginVideoPause();
bool updateVideoPause();  // ends the pause when its time is over; returns true while it lasts

}  // namespace game
