#include "core/countdown.h"

#include <algorithm>

#include "engine/platform.h"
#include "engine/saved_values.h"
#include "engine/text_format.h"

namespace game {
namespace {

constexpr int daySeconds = 24 * 60 * 60;

int secondOfDay(int hour, int minute, int second) { return (hour * 60 + minute) * 60 + second; }

int secondOfDay() {
    const LocalTime now = localTime();
    return secondOfDay(now.hour, now.minute, now.second);
}

void save(const std::string& name, int second) {
    saved().together([&] {
        saved().setInt(format("StoreHourFor%s", name), second / 3600);
        saved().setInt(format("StoreMinFor%s", name), second / 60 % 60);
        saved().setInt(format("StoreSecFor%s", name), second % 60);
    });
}

std::string twoDigits(int number) { return number < 10 ? format("0%d", number) : format("%d", number); }

}  // namespace

std::string TimeLeft::minutesText() const { return twoDigits(seconds / 60) + ":"; }
std::string TimeLeft::secondsText() const { return twoDigits(seconds % 60); }

// 0:00:00 stands for nothing saved, so midnight itself is saved as the second before.
void saveMoment(const std::string& name) {
    const int now = secondOfDay();
    save(name, now == 0 ? daySeconds - 1 : now);
}

void forgetMoment(const std::string& name) { save(name, 0); }

std::optional<int> secondsSince(const std::string& name) {
    const int moment = secondOfDay(saved().getIntWithin(format("StoreHourFor%s", name), 0, 23),
                                   saved().getIntWithin(format("StoreMinFor%s", name), 0, 59),
                                   saved().getIntWithin(format("StoreSecFor%s", name), 0, 59));
    if (moment == 0) return std::nullopt;
    return (secondOfDay() - moment + daySeconds) % daySeconds;
}

TimeLeft timeLeft(const std::string& moment, int periodMinutes) {
    const int period = periodMinutes * 60;
    return {std::max(0, period - secondsSince(moment).value_or(period))};
}

void beginVideoPause() {
    saved().together([] {
        saved().setBool("isRewardTimerStart", true);
        saveMoment("VideoAd");
    });
}

bool followVideoPause() {
    if (!saved().getBool("isRewardTimerStart")) return false;
    if (!timeLeft("VideoAd", videoMinutes).over()) return true;
    saved().together([] {
        saved().setBool("isRewardTimerStart", false);
        forgetMoment("VideoAd");
    });
    return false;
}

}  // namespace game
