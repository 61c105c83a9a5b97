#include "desktop/options.h"

#include <gtest/gtest.h>

namespace desktop {
namespace {

TEST(Options, AreReadAsTheyAreWritten) {
    std::string wrong;
    const auto options = readOptions({"--picture", "a.png", "--drag", "800,400,200,400@2", "--tap", "512,300.5@1.5",
                                      "--back", "0.5", "--seconds", "3", "--size", "1280x960", "--data", "here"},
                                     wrong);
    ASSERT_TRUE(options) << wrong;
    EXPECT_EQ(options->picture, "a.png");
    EXPECT_EQ(options->dataFolder, "here");
    EXPECT_EQ(options->seconds, 3);
    EXPECT_EQ(options->size, (engine::Size{1280, 960}));
    ASSERT_EQ(options->deeds.size(), 3u);  // in the order of their times
    EXPECT_EQ(options->deeds[0].kind, Deed::Kind::back);
    EXPECT_EQ(options->deeds[1].from, (engine::Point{512, 300.5f}));
    EXPECT_EQ(options->deeds[1].at, 1500000);
    EXPECT_EQ(options->deeds[2].to, (engine::Point{200, 400}));
}

TEST(Options, HelpIsNoMistake) {
    std::string wrong;
    const auto options = readOptions({"--seconds", "3", "--help"}, wrong);
    EXPECT_TRUE(options && options->help) << wrong;
}

TEST(Options, WrongOnesAreToldWhatIsRight) {
    const std::vector<std::string> cases[] = {
        {"--tap", "512,400"}, {"--tap", "512,400@1.5x"}, {"--tap", "-5,400@1"}, {"--tap", "nan,400@1"},
        {"--back"},           {"--size", "1280,960"},    {"--size", "63x960"},  {"--size", "99.5x99"},
        {"--picture"},        {"--jump", "3"},
    };
    for (const auto& arguments : cases) {
        std::string wrong;
        EXPECT_FALSE(readOptions(arguments, wrong)) << arguments.back();
        EXPECT_NE(wrong.find(arguments[0]), std::string::npos) << wrong;
    }
}

}  // namespace
}  // namespace desktop
