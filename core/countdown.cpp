#include "core/countdown.h"

#include "engine/saved_values.h"
#include "engine/text_format.h"

namespace game {
namespace {

void saveMoment(const std::string& name, const LocalTime& moment) {
    saved().together([&] {
        saved().setInt(format("StoreHourFor%s", name), moment.hour);
        saved().setInt(format("StoreMinFor%s", name), moment.minute);
        saved().setInt(format("StoreSecFor%s", name), moment.second);
    });
}

}  // namespace

void TimeLeft::tick() {
    if (seconds == 0 && minutes > 0) {
        --minutes;
        seconds = 60;
    }
    if (seconds > 0) --seconds;
}

std::string TimeLeft::minutesText() const {
    const int shown = minutes + seconds / 60;
    return shown < 10 ? format("0%d:", shown) : format("%d:", shown);
}

std::string TimeLeft::secondsText() const {
    const int shown = seconds % 60;
    return shown < 10 ? format("0%d", shown) : format("%d", shown);
}

void saveMoment(const std::string& name) { saveMoment(name, localTime()); }
void forgetMoment(const std::string& name) { saveMoment(name, {}); }

LocalTime savedMoment(const std::string& name) {
    LocalTime moment;
    moment.hour = saved().getIntWithin(format("StoreHourFor%s", name), 0, 23);
    moment.minute = saved().getIntWithin(format("StoreMinFor%s", name), 0, 59);
    moment.second = saved().getIntWithin(format("StoreSecFor%s", name), 0, 59);
    return moment;
}

TimeLeft timeLeft(const std::string& name, int periodMinutes) {
    const LocalTime now = localTime();
    const LocalTime moment = savedMoment(name);
    int end = moment.minute + periodMinutes;  // counted from the moment's own hour
    if (end > 60 && now.hour != moment.hour) end -= 60;

    const int minutes = end - now.minute;
    const int seconds = moment.second - now.second;
    if (minutes > 0 && seconds < 0) return {minutes - 1, seconds + 60};
    if (minutes > 0) return {minutes == periodMinutes ? minutes - 1 : minutes, seconds};
    return {0, minutes == 0 && seconds > 0 ? seconds : 0};
}

TimeLeft timeToNextLife() {
    const TimeLeft left = timeLeft("Life", lifeMinutes);
    return left.minutes < lifeMinutes ? left : TimeLeft{lifeMinutes - 1, 60};
}

}  // namespace game
