/*
 * Describes what each of a restaurant's 75 stages asks for and finds the number to reach. One
 * table gives the kind of target, the conditions and the key stage, alike for all fifteen
 * restaurants. Targets in items and likes carry their number there; coin targets come from a
 * second table with a column for each restaurant. stageRule checks the level and stage before it
 * reads the first table, and LevelTarget combines the two. The functions for the current stage
 * take their arguments from the state, so level and stage must be chosen before they are called.
 */
#include "core/stage_rules.h"

#include <algorithm>
#include <array>

#include "core/game_state.h"

namespace game {
namespace {

// The number is 0 because a coin target differs between restaurants; LevelTarget takes it from
// coinTargets instead. Reading rule.number for such a stage would give 0, not the target.
StageRule coins(std::vector<LevelCondition> conditions = {}) {
    return {TargetKind::Coins, 0, false, std::move(conditions)};
}
// The number applies in every restaurant, so item stages need no row in coinTargets. The same
// holds for likes().
StageRule items(int number, std::vector<LevelCondition> conditions = {}) {
    return {TargetKind::Items, number, false, std::move(conditions)};
}
StageRule likes(int number, std::vector<LevelCondition> conditions = {}) {
    return {TargetKind::Likes, number, false, std::move(conditions)};
}
// Takes the rule by value and returns the marked copy, so it can wrap any of the three helpers:
// key(likes(11, {Burn})) is a like stage with a condition and the key.
StageRule key(StageRule rule) {
    rule.key = true;
    return rule;
}

using Level = std::array<StageRule, 3>;

// Built on the first call and then shared, so references into it stay valid. The row is level - 1
// and the column stage - 1. Exactly one stage in each row is wrapped in key(), which yields the 25
// keys of restaurantKeyCount. A row without one would leave the restaurant at 24 keys, and the
// next would not open; a second one in a row would open it too early.
const std::array<Level, 25>& levels() {
    using enum LevelCondition;
    // clang-format off
    static const std::array<Level, 25> table{{
        //        stage 1                             stage 2                         stage 3
        /*  1 */ {{key(coins()),                       coins(),                        items(10)}},
        /*  2 */ {{coins({Dustbin}),                   items(15),                      key(likes(11))}},
        /*  3 */ {{items(17, {Angry}),                 key(likes(11, {Burn})),         coins()}},
        /*  4 */ {{key(coins()),                       items(20, {Timer}),             coins({Burn})}},
        /*  5 */ {{likes(12, {Timer}),                 coins({Dustbin}),               key(coins())}},
        /*  6 */ {{key(likes(12, {Burn})),             items(24, {Angry}),             coins()}},
        /*  7 */ {{coins({Dustbin}),                   key(likes(14)),                 coins()}},
        /*  8 */ {{key(coins({Burn})),                 coins(),                        items(29, {Timer})}},
        /*  9 */ {{items(32, {Timer, Angry}),          key(coins({Timer})),            likes(16, {Dustbin})}},
        /* 10 */ {{coins({Angry}),                     items(34, {Burn}),              key(coins({Timer, Angry}))}},
        /* 11 */ {{key(likes(18, {Burn, Angry})),      items(36, {Timer, Burn}),       coins()}},
        /* 12 */ {{items(38),                          key(coins()),                   likes(22, {Timer, Dustbin})}},
        /* 13 */ {{coins({Timer, Burn}),               key(items(42)),                 likes(20, {Timer})}},
        /* 14 */ {{coins({Angry}),                     items(43, {Timer}),             key(likes(23, {Angry, Dustbin}))}},
        /* 15 */ {{coins({Timer}),                     items(45, {Dustbin}),           key(likes(23))}},
        /* 16 */ {{items(43, {Burn}),                  key(coins({Timer, Dustbin})),   coins({Angry})}},
        /* 17 */ {{likes(22, {Dustbin}),               items(46, {Timer}),             key(coins({Timer}))}},
        /* 18 */ {{key(items(45, {Timer, Burn})),      coins({Timer, Dustbin}),        coins({Burn})}},
        /* 19 */ {{likes(24, {Dustbin}),               key(coins({Timer, Angry})),     likes(25, {Angry})}},
        /* 20 */ {{likes(27),                          key(items(48, {Angry})),        coins({Timer, Dustbin})}},
        /* 21 */ {{key(likes(26, {Timer, Dustbin})),   items(50, {Timer, Angry}),      coins()}},
        /* 22 */ {{key(likes(28)),                     items(52, {Timer, Angry}),      coins({Dustbin})}},
        /* 23 */ {{likes(28, {Timer}),                 key(coins({Timer, Angry})),     items(50, {Timer, Burn})}},
        /* 24 */ {{key(coins({Angry})),                coins({Burn}),                  likes(28, {Timer})}},
        /* 25 */ {{items(50, {Timer}),                 likes(29, {Dustbin}),           key(coins({Angry}))}},
    }};
    // clang-format on
    return table;
}

// A row is found by its level and stage together, so each pair may occur only once; a second row
// with the same pair would be ignored. The 34 rows match the 34 coins() entries above. When a
// stage changes to or from coins(), the rows and the array's size must change with it.
struct CoinTargets {
    int level;
    int stage;
    // Five columns for each world in turn: index 0 is restaurant 1 of world 1, index 5 is
    // restaurant 1 of world 2, and index 14 is restaurant 5 of world 3.
    std::array<int, 15> coins;  // by restaurant
};

// Every stage with coins() in the table above needs a row here.
// clang-format off
constexpr std::array<CoinTargets, 34> coinTargets{{
    //       Burg  Hotd  Donu  Stea  Waff   Nach  Taco  Burr  Pizz  Frit   Panc  Chuc  Snai  Tart  Duck
    { 1, 1, { 100,  160,  210,  260,  315,   100,  160,  210,  210,  315,   100,  160,  210,  210,  315}},
    { 1, 2, { 110,  180,  230,  280,  340,   110,  180,  230,  230,  340,   110,  180,  230,  230,  340}},
    { 2, 1, { 130,  190,  240,  300,  360,   130,  190,  240,  240,  365,   130,  190,  240,  240,  360}},
    { 3, 3, { 190,  250,  350,  440,  530,   190,  250,  350,  350,  530,   190,  250,  350,  350,  530}},
    { 4, 1, { 240,  320,  460,  570,  680,   250,  320,  460,  460,  680,   240,  320,  460,  460,  680}},
    { 4, 3, { 250,  330,  470,  580,  690,   255,  330,  470,  470,  690,   250,  330,  470,  470,  690}},
    { 5, 2, { 280,  380,  550,  700,  830,   290,  380,  530,  530,  790,   320,  385,  530,  530,  795}},
    { 5, 3, { 320,  430,  640,  780,  930,   330,  430,  600,  600,  900,   360,  430,  600,  600,  900}},
    { 6, 3, { 370,  460,  750,  900, 1050,   415,  460,  690,  695,  990,   460,  520,  695,  695,  990}},
    { 7, 1, { 400,  470,  720,  865, 1000,   410,  470,  700,  700, 1000,   450,  520,  700,  700, 1000}},
    { 7, 3, { 470,  520,  790,  945, 1100,   480,  520,  770,  775, 1090,   490,  590,  775,  775, 1090}},
    { 8, 1, { 470,  530,  770,  920, 1070,   470,  530,  750,  755, 1060,   480,  570,  755,  755, 1060}},
    { 8, 2, { 540,  590,  870, 1060, 1230,   550,  590,  880,  880, 1230,   550,  660,  880,  880, 1230}},
    { 9, 2, { 530,  630,  920, 1040, 1200,   535,  630,  850,  850, 1190,   550,  650,  850,  850, 1190}},
    {10, 1, { 570,  690, 1220, 1370, 1660,   595,  690,  940,  940, 1300,   720,  720,  940,  940, 1300}},
    {10, 3, { 650,  760, 1280, 1480, 1740,   665,  760, 1050, 1050, 1450,   850,  800, 1050, 1050, 1450}},
    {11, 3, { 900,  900, 1620, 1780, 2180,   750,  900, 1190, 1190, 1650,  1070,  910, 1190, 1190, 1650}},
    {12, 2, { 950,  940, 1700, 1870, 1870,   760,  940, 1230, 1230, 1720,  1130,  940, 1230, 1230, 1700}},
    {13, 1, {1000, 1030, 1750, 1910, 2380,   780, 1030, 1280, 1280, 1780,  1160,  985, 1280, 1280, 1780}},
    {14, 1, {1040, 1000, 1770, 2050, 2340,   840, 1000, 1370, 1370, 1860,  1200, 1070, 1370, 1370, 1860}},
    {15, 1, {1130, 1260, 2150, 2430, 2820,  1030, 1260, 1650, 1650, 2250,  1460, 1240, 1350, 1650, 2260}},
    {16, 2, {1200, 1090, 2100, 2520, 2800,   955, 1090, 1390, 1390, 1920,  1435, 1070, 1255, 1390, 1920}},
    {16, 3, {1230, 1170, 2145, 2440, 2815,  1080, 1170, 1600, 1600, 2180,  1460, 1240, 1425, 1600, 2180}},
    {17, 3, {1250, 1040, 1910, 2235, 2500,  1050, 1040, 1340, 1340, 2180,  1300, 1065, 1290, 1340, 1820}},
    {18, 2, {1200, 1270, 1890, 2030, 2480,  1160, 1270, 1650, 1610, 2370,  1350, 1280, 1450, 1610, 2240}},
    {18, 3, {1300, 1280, 1980, 2280, 2600,  1180, 1280, 1740, 1740, 2350,  1340, 1340, 1530, 1740, 2350}},
    {19, 2, {1360, 1360, 2260, 2440, 2960,  1275, 1360, 1800, 1900, 2440,  1530, 1400, 1540, 1900, 2440}},
    {20, 3, {1510, 1400, 2040, 2440, 2630,  1235, 1400, 1920, 1920, 2560,  1400, 1480, 1600, 1920, 2560}},
    {21, 3, {1510, 1440, 2168, 2590, 2800,  1255, 1440, 1900, 1900, 2550,  1490, 1485, 1605, 1900, 2550}},
    {22, 3, {1600, 1405, 2180, 2660, 2820,  1360, 1405, 1852, 1850, 2460,  1500, 1490, 1620, 1850, 2460}},
    {23, 2, {1540, 1480, 2200, 2485, 2870,  1380, 1480, 1960, 1960, 2600,  1535, 1550, 1730, 1960, 2600}},
    {24, 1, {1630, 1580, 2290, 2765, 2980,  1395, 1580, 1985, 1985, 2640,  1590, 1580, 1800, 1985, 2640}},
    {24, 2, {1600, 1500, 2370, 2815, 3050,  1460, 1500, 1920, 1920, 2550,  1640, 1510, 1735, 1920, 2550}},
    {25, 3, {1700, 1800, 2390, 2780, 3080,  1530, 1800, 2310, 2300, 3060,  1660, 1800, 1980, 2650, 3060}},
}};
// clang-format on

bool within(int value, int lowest, int highest) { return value >= lowest && value <= highest; }

}  // namespace

bool StageRule::timed() const { return place(LevelCondition::Timer) != 0; }

// Gives the position in the rule's list counted from 1, with 0 for a condition that is absent. For
// {Timer, Angry}, Timer gives 1, Angry 2 and Burn 0. The order inside the braces of the level
// table therefore matters to callers that use the position.
int StageRule::place(LevelCondition condition) const {
    const auto found = std::ranges::find(conditions, condition);
    return found == conditions.end() ? 0 : static_cast<int>(found - conditions.begin()) + 1;
}

const StageRule& stageRule(int level, int stage) {
    // Static because the function returns a reference, which must outlive the call.
    static const StageRule nothing;
    // Stage numbers outside 1..3 do occur: nextStage gives 0 for a locked level and 4 when all
    // stages are won, and chooseLevel puts that number into the state. The test keeps them away
    // from the array, where 0 would become index -1.
    if (!within(level, 1, 25) || !within(stage, 1, 3)) return nothing;
    return levels()[level - 1][stage - 1];
}

const StageRule& currentStageRule() { return stageRule(state().LevelNumber, state().SubLevelNumber); }

// For level 3 this finds stage 2. As each row of the table has a key, 0 is returned only for a
// level outside 1..25.
int keyStage(int level) {
    for (int stage = 1; stage <= 3; ++stage) {
        if (stageRule(level, stage).key) return stage;
    }
    return 0;
}

// The restaurant is counted within its world, 1..5, and is not the kitchen number 1..15. Level 1,
// stage 3 gives 10 in every restaurant, while level 1, stage 1 gives 100 for restaurant 1 of world
// 1 and 315 for restaurant 5.
int LevelTarget(int world, int restaurant, int level, int stage) {
    // Keeps the column index below within 0..14. It comes first, so a wrong world or restaurant
    // gives 0 for item and like stages too.
    if (!within(world, 1, 3) || !within(restaurant, 1, 5)) return 0;
    const StageRule& rule = stageRule(level, stage);
    if (rule.target != TargetKind::Coins) return rule.number;
    const auto row = std::ranges::find_if(
        coinTargets, [&](const CoinTargets& each) { return each.level == level && each.stage == stage; });
    // For world 2, restaurant 3 the index is 1 * 5 + 3 - 1 = 7, the Burrito column; at level 5,
    // stage 2 that is 530 coins.
    return row->coins[(world - 1) * 5 + restaurant - 1];
}

// MainLevelNumber is passed as the restaurant within the world, just as the saved keys of the
// progress use it.
int currentLevelTarget() {
    return LevelTarget(state().WorldNo, state().MainLevelNumber, state().LevelNumber, state().SubLevelNumber);
}

}  // namespace game
