#include "core/countdown.h"

#include <gtest/gtest.h>

#include "tests/harness/play.h"

namespace game {
namespace {

TEST(Countdown, MeasuresFromASavedHourMinuteAndSecond) {
    struct Case {
        LocalTime saved, now;
        int period;
        const char* shown;
    };
    const Case cases[] = {
        {{10, 20, 30}, {10, 20, 30}, 30, "30:00"},
        {{10, 20, 30}, {10, 25, 40}, 30, "24:50"},
        {{10, 0, 40}, {10, 15, 10}, 15, "00:30"},
        {{10, 40}, {11, 0}, 15, "00:00"},
        {{10, 40}, {12, 45}, 15, "00:00"},
        {{10, 30}, {12, 10}, 120, "20:00"},
        {{23, 50}, {0, 5}, 30, "15:00"},
        {{0, 0}, {0, 10}, 30, "19:59"},  // 0:00:00 itself would read as nothing saved
        {{0, 0, 1}, {0, 0, 2}, 30, "29:59"},
    };
    Play play;
    for (const Case& one : cases) {
        play.clock = one.saved;
        saveMoment("VideoAd");
        play.clock = one.now;
        const TimeLeft left = timeLeft("VideoAd", one.period);
        EXPECT_EQ(left.minutesText() + left.secondsText(), one.shown);
    }
    forgetMoment("VideoAd");
    EXPECT_TRUE(timeLeft("VideoAd", 15).over());
}

}  // namespace
}  // namespace game
