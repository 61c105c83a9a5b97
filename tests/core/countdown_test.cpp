/*
 * Saves a moment under a name, moves the play clock on or back, and checks how much of a period is
 * left. The cases share one name, so each save also has to replace the one before it. A second
 * test takes the saved day away to show that the time of day alone is enough across midnight.
 */
#include "core/countdown.h"

#include <gtest/gtest.h>

#include "tests/harness/play.h"

namespace game {
namespace {

LocalTime at(int day, int hour, int minute = 0, int second = 0) { return {hour, minute, second, day}; }

TEST(Countdown, MeasuresFromASavedMoment) {
    struct Case {
        LocalTime saved, now;
        int period;
        const char* shown;
    };
    // In the second case 5:10 of 30 minutes have passed, which leaves 24:50. Minutes are not
    // turned into hours: 120 less 10 reads as 110:00.
    const Case cases[] = {
        {at(1, 10, 20, 30), at(1, 10, 20, 30), 30, "30:00"},
        {at(1, 10, 20, 30), at(1, 10, 25, 40), 30, "24:50"},
        {at(1, 10, 40), at(1, 11), 15, "00:00"},
        {at(1, 10, 30), at(1, 10, 40), 120, "110:00"},
        {at(1, 23, 50), at(2, 0, 5), 30, "15:00"},
        {at(1, 0), at(1, 0, 10), 30, "19:59"},         // 0:00:00 itself would read as nothing saved
        {at(1, 20), at(2, 19, 50), 24 * 60, "10:00"},  // the longest period
        {at(1, 20), at(2, 20, 10), 30, "00:00"},       // the same time on the next day
        {at(2, 20), at(2, 19, 50), 30, "00:00"},       // the clock was set back
        {at(2, 20), at(1, 20, 10), 30, "00:00"},
    };
    Play play;
    for (const Case& one : cases) {
        play.clock = one.saved;
        saveMoment("VideoAd");
        play.clock = one.now;
        EXPECT_EQ(timeLeft("VideoAd", one.period).text(), one.shown);
    }
    // With nothing saved, the wait is over rather than just beginning.
    forgetMoment("VideoAd");
    EXPECT_TRUE(timeLeft("VideoAd", 15).over());
}

TEST(Countdown, AnOlderSaveHasNoDay) {
    Play play;
    play.clock = at(1, 23, 50);
    saveMoment("VideoAd");
    // From 23:50 to 0:05 it must still count 15 minutes, although the saved day is 0 and the clock
    // says day 2.
    saved().setInt("StoreDayForVideoAd", 0);
    play.clock = at(2, 0, 5);
    EXPECT_EQ(timeLeft("VideoAd", 30).text(), "15:00");
}

}  // namespace
}  // namespace game
