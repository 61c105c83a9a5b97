#include "core/countdown.h"

#include <gtest/gtest.h>

#include "tests/harness/play.h"

namespace game {
namespace {

LocalTime at(int hour, int minute, int second = 0) {
    LocalTime time;
    time.hour = hour;
    time.minute = minute;
    time.second = second;
    return time;
}

TEST(Countdown, MeasuresFromASavedHourMinuteAndSecond) {
    struct Case {
        LocalTime saved, now;
        int period;
        const char* shown;
    };
    const Case cases[] = {
        {at(10, 20, 30), at(10, 25, 40), 30, "24:50"},
        {at(10, 0), at(10, 5), 30, "25:00"},
        {at(10, 50), at(11, 5), 30, "15:00"},
        {at(10, 30), at(11, 0), 30, "60:00"},  // an end on the full hour stays in the hour of the start
        {at(10, 0, 40), at(10, 15, 10), 15, "00:30"},
        {at(10, 0), at(10, 15), 15, "00:00"},
        {at(10, 0), at(10, 40), 15, "00:00"},
    };
    Play play;
    for (const Case& one : cases) {
        play.clock = one.saved;
        saveMoment("VideoAd");
        play.clock = one.now;
        const TimeLeft left = timeLeft("VideoAd", one.period);
        EXPECT_EQ(left.minutesText() + left.secondsText(), one.shown);
    }
}

TEST(Countdown, TheNextLifeIsNeverFurtherThanHalfAnHour) {
    Play play;
    play.clock = at(10, 10);
    saveMoment("Life");
    play.clock = at(11, 5);
    TimeLeft left = timeToNextLife();
    EXPECT_EQ(left.minutesText() + left.secondsText(), "30:00");
    left.tick();
    EXPECT_EQ(left.minutesText() + left.secondsText(), "29:59");
    for (int second = 1; second < 30 * 60; ++second) {
        EXPECT_FALSE(left.over());
        left.tick();
    }
    EXPECT_TRUE(left.over());
}

}  // namespace
}  // namespace game
