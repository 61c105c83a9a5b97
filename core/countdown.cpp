/*
 * Saves moments in local time as a day number and an hour, minute and second, and works out from
 * them how long ago they were. timeLeft() turns that into the rest of a period, and the video
 * pause combines one such moment with a saved flag that updateVideoPause() clears when the time is
 * over.
 */
#include "core/countdown.h"

#include <algorithm>
#include <chrono>
#include <cstdint>

#include "engine/platform.h"
#include "engine/saved_values.h"
#include "engine/text_format.h"

namespace game {
namespace {

constexpr std::int64_t daySeconds = 24 * 60 * 60;

// Seconds since 1970, in local time.
std::int64_t secondsNow() {
    using namespace std::chrono;
    const LocalTime now = localTime();
    // LocalTime counts years from 1900 and months from 0.
    const sys_days day = year(now.year + 1900) / (now.month + 1) / now.day;
    return seconds(day.time_since_epoch() + hours(now.hour) + minutes(now.minute) + seconds(now.second)).count();
}

void save(const std::string& name, std::int64_t moment) {
    // Second 19545 of a day is saved as 5, 25 and 45.
    const auto secondOfDay = static_cast<int>(moment % daySeconds);
    saved().transaction([&] {
        saved().setInt("StoreDayFor" + name, static_cast<int>(moment / daySeconds));
        saved().setInt("StoreHourFor" + name, secondOfDay / 3600);
        saved().setInt("StoreMinFor" + name, secondOfDay / 60 % 60);
        saved().setInt("StoreSecFor" + name, secondOfDay % 60);
    });
}

std::string twoDigits(int number) { return number < 10 ? format("0%d", number) : format("%d", number); }

}  // namespace

std::string TimeLeft::text() const { return twoDigits(seconds / 60) + ":" + twoDigits(seconds % 60); }

// The time 0:00:00 means that no moment is saved, so midnight is saved as 23:59:59.
void saveMoment(const std::string& name) {
    const std::int64_t now = secondsNow();
    save(name, now % daySeconds == 0 ? now - 1 : now);
}

void forgetMoment(const std::string& name) { save(name, 0); }

std::optional<int> secondsSince(const std::string& name) {
    const std::int64_t day = saved().getCount("StoreDayFor" + name);
    const int hour = saved().getIntWithin("StoreHourFor" + name, 0, 23);
    const int minute = saved().getIntWithin("StoreMinFor" + name, 0, 59);
    const int second = saved().getIntWithin("StoreSecFor" + name, 0, 59);
    const int secondOfDay = (hour * 60 + minute) * 60 + second;
    if (secondOfDay == 0) return std::nullopt;
    const std::int64_t since = secondsNow() - day * daySeconds - secondOfDay;
    // Without a saved day only the time of day counts: from 23:50 to 00:10 is 1200 s, because the
    // remainder removes whole days.
    if (day == 0) return static_cast<int>((since + daySeconds) % daySeconds);
    return static_cast<int>(since < 0 ? daySeconds : std::min(since, daySeconds));
}

TimeLeft timeLeft(const std::string& moment, int periodMinutes) {
    const int period = periodMinutes * 60;
    // An unsaved moment counts as a full period, leaving 0. With 30 minutes and 1200 s passed, 600
    // s are left.
    return {std::max(0, period - secondsSince(moment).value_or(period))};
}

void beginVideoPause() {
    saved().transaction([] {
        saved().setBool("isRewardTimerStart", true);
        saveMoment("VideoAd");
    });
}

// Has to be called for the pause to end: the flag is cleared here, not by a timer.
bool updateVideoPause() {
    if (!saved().getBool("isRewardTimerStart")) return false;
    if (!timeLeft("VideoAd", videoMinutes).over()) return true;
    saved().transaction([] {
        saved().setBool("isRewardTimerStart", false);
        forgetMoment("VideoAd");
    });
    return false;
}

}  // namespace game
