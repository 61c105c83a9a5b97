/*
 * Compares the rules of the 75 stages with written lists: which conditions and keys stand where,
 * how the kinds of target are spread, and how high the targets are. The helper stages() walks
 * through all levels and stages and turns those that pass a filter into one text, so a wrong entry
 * shows up by its name.
 */
#include "core/stage_rules.h"

#include <gtest/gtest.h>

#include <map>
#include <string>

namespace game {
namespace {

using enum LevelCondition;

// All 75 stages as "level-stage", filtered.
template <class Filter>
std::string stages(Filter filter) {
    // The filter is called once for each stage, in rising order, and each hit is followed by a
    // space. The expected lists therefore end in a space too.
    std::string found;
    for (int level = 1; level <= 25; ++level) {
        for (int stage = 1; stage <= 3; ++stage) {
            if (filter(stageRule(level, stage))) found += std::to_string(level) + "-" + std::to_string(stage) + " ";
        }
    }
    return found;
}

TEST(StageRules, EachConditionStandsOnItsStages) {
    const std::map<LevelCondition, std::string> expected{
        {Timer,
         "4-2 5-1 8-3 9-1 9-2 10-3 11-2 12-3 13-1 13-3 14-2 15-1 16-2 17-2 17-3 18-1 18-2 19-2 20-3 21-1 21-2 22-2 "
         "23-1 23-2 23-3 24-3 25-1 "},
        {Angry, "3-1 6-2 9-1 10-1 10-3 11-1 14-1 14-3 16-3 19-2 19-3 20-2 21-2 22-2 23-2 24-1 25-3 "},
        {Burn, "3-2 4-3 6-1 8-1 10-2 11-1 11-2 13-1 16-1 18-1 18-3 23-3 24-2 "},
        {Dustbin, "2-1 5-2 7-1 9-3 12-3 14-3 15-2 16-2 17-1 18-2 19-1 20-3 21-1 22-3 25-2 "},
    };
    for (const auto& [condition, list] : expected) {
        // place() counts from 1 and gives 0 for a condition that the stage does not have.
        EXPECT_EQ(stages([&](const StageRule& rule) { return rule.place(condition) != 0; }), list);
    }
    // Each level has exactly one key, which makes the 25 keys of a restaurant.
    EXPECT_EQ(stages([](const StageRule& rule) { return rule.key; }),
              "1-1 2-3 3-2 4-1 5-3 6-1 7-2 8-1 9-2 10-3 11-1 12-2 13-2 14-3 15-3 16-2 17-3 18-1 19-2 20-2 21-1 22-1 "
              "23-2 24-1 25-3 ");
    // A stage may have several conditions, and their places give their order: on 14-3 Angry comes
    // before Dustbin.
    EXPECT_EQ(stageRule(14, 3).place(Angry), 1);
    EXPECT_EQ(stageRule(14, 3).place(Dustbin), 2);
    EXPECT_EQ(stages([](const StageRule& rule) { return rule.place(Timer) > 1; }), "") << "the clock is listed first";
}

TEST(StageRules, TargetsCountAsManyOfEachKindAsPlanned) {
    std::map<TargetKind, int> count;
    // Uses the filter just to count. A number that was raised from 0 is never below 0, so no stage
    // is listed and the text is dropped. 34 + 21 + 20 make up the 75 stages.
    stages([&](const StageRule& rule) { return ++count[rule.target] < 0; });
    EXPECT_EQ(count,
              (std::map<TargetKind, int>{{TargetKind::Coins, 34}, {TargetKind::Items, 21}, {TargetKind::Likes, 20}}));
}

TEST(StageRules, TargetNumbersGoByRestaurant) {
    struct Case {
        int world, restaurant, level, stage, target;
    };
    // The same stage 25-3 asks for 1700 in the first restaurant and 1800 in the second. The cases
    // with target 0 lie just outside a range: world 0 and 4, restaurant 0 and 6, level 0 and 26,
    // stage 0 and 4.
    const Case cases[] = {
        {1, 1, 1, 1, 100},   {1, 1, 1, 3, 10},    {1, 1, 25, 3, 1700}, {1, 2, 25, 3, 1800}, {1, 5, 24, 2, 3050},
        {2, 1, 16, 2, 955},  {2, 3, 22, 3, 1852}, {2, 4, 22, 3, 1850}, {3, 1, 11, 3, 1070}, {3, 3, 15, 1, 1350},
        {3, 5, 17, 3, 1820}, {3, 4, 25, 3, 2650}, {3, 5, 25, 2, 29},   {0, 1, 1, 1, 0},     {4, 1, 1, 1, 0},
        {1, 0, 1, 1, 0},     {1, 6, 1, 3, 0},     {1, 1, 0, 1, 0},     {1, 1, 26, 1, 0},    {1, 1, 1, 0, 0},
        {1, 1, 1, 4, 0},
    };
    for (const Case& each : cases) {
        EXPECT_EQ(LevelTarget(each.world, each.restaurant, each.level, each.stage), each.target)
            << each.world << " " << each.restaurant << " " << each.level << "-" << each.stage;
    }
}

}  // namespace
}  // namespace game
