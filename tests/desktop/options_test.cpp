/*
 * Feeds argument lists to readOptions() and checks the options it returns, or the text it leaves
 * in its second argument when it refuses them.
 */
#include "desktop/options.h"

#include <gtest/gtest.h>

namespace desktop {
namespace {

TEST(Options, AreReadAsTheyAreWritten) {
    std::string error;
    const auto options = readOptions({"--picture", "a.png", "--drag", "800,400,200,400@2", "--tap", "512,300.5@1.5",
                                      "--back", "0.5", "--seconds", "3", "--size", "1280x960", "--data", "here"},
                                     error);
    ASSERT_TRUE(options) << error;
    EXPECT_EQ(options->picture, "a.png");
    EXPECT_EQ(options->dataFolder, "here");
    EXPECT_EQ(options->seconds, 3);
    EXPECT_EQ(options->size, (engine::Size{1280, 960}));
    // The command line names the drag at 2 s first, then the tap at 1.5 s and the back key at 0.5
    // s, so the indices below hold only if the events are sorted.
    ASSERT_EQ(options->events.size(), 3u);  // in the order of their times
    EXPECT_EQ(options->events[0].kind, InputEvent::Kind::back);
    EXPECT_EQ(options->events[1].from, (engine::Point{512, 300.5f}));
    // Times are kept in microseconds: 1.5 s becomes 1500000.
    EXPECT_EQ(options->events[1].at, 1500000);
    EXPECT_EQ(options->events[2].to, (engine::Point{200, 400}));
}

TEST(Options, HelpIsNoMistake) {
    std::string error;
    const auto options = readOptions({"--seconds", "3", "--help"}, error);
    EXPECT_TRUE(options && options->help) << error;
}

TEST(Options, WrongOnesAreToldWhatIsRight) {
    // The option stands first in each list, because the loop looks for arguments[0] in the error
    // text. A width of 63 and a fractional width are refused like a missing value.
    const std::vector<std::string> cases[] = {
        {"--tap", "512,400"}, {"--tap", "512,400@1.5x"}, {"--tap", "-5,400@1"}, {"--tap", "nan,400@1"},
        {"--back"},           {"--size", "1280,960"},    {"--size", "63x960"},  {"--size", "99.5x99"},
        {"--picture"},        {"--jump", "3"},
    };
    for (const auto& arguments : cases) {
        std::string error;
        EXPECT_FALSE(readOptions(arguments, error)) << arguments.back();
        EXPECT_NE(error.find(arguments[0]), std::string::npos) << error;
    }
}

}  // namespace
}  // namespace desktop
