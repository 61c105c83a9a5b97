/*
 * Checks the orders that stageOrders returns for a kitchen, level and stage. Two tests walk over
 * the 75 stages of each listed restaurant and compare customer counts, clocks, item totals and the
 * level at which an order code becomes possible. The third compares chosen stages with orders
 * written out as short strings.
 */
#include "kitchens/orders.h"

#include <gtest/gtest.h>

#include <array>
#include <string>

#include "core/restaurant.h"
#include "core/stage_rules.h"

namespace game {
namespace {

// One row for each level and one column for each stage, both read with the number minus one: stage
// 4-2 expects customers[3][1], which is 13.
constexpr int customers[25][3] = {
    {9, 8, 8},    {10, 11, 12}, {12, 13, 12}, {13, 13, 12}, {14, 13, 14}, {15, 16, 16}, {17, 16, 15},
    {16, 17, 16}, {18, 17, 18}, {19, 20, 21}, {20, 21, 21}, {21, 22, 23}, {24, 23, 21}, {22, 24, 24},
    {23, 23, 24}, {23, 24, 24}, {24, 25, 24}, {25, 24, 25}, {25, 26, 26}, {27, 26, 25}, {27, 28, 28},
    {28, 28, 29}, {29, 29, 29}, {30, 29, 28}, {30, 29, 30},
};

using Openings = std::array<int, 10>;  // for each order code, the first level at which it can be made

// The index is the order code. A 99 lies beyond the last level, 25, so an order with such a code
// fails the check. Code 0 is the empty second place of an order.
Openings openings(const Restaurant& each) {
    if (each.fourToppings) return {0, 1, 1, 3, 6, 17, 10, 10, 14, 14};
    if (each.className == "Burger") return {0, 1, 1, 3, 7, 15, 11, 15, 15, 15};
    return {0, 1, 1, 3, 7, 11, 15, 99, 99, 99};
}

// Writes a space before each order and joins its two codes, leaving out a second code of 0: the
// orders {1, 2} and {2, 0} become " 12 2".
std::string text(const std::vector<Order>& orders) {
    std::string all;
    for (const Order& each : orders) {
        all += " " + std::to_string(each.first);
        if (each.second != 0) all += std::to_string(each.second);
    }
    return all;
}

template <class Visit>
void everyStage(Visit visit) {
    for (const Restaurant& each : restaurants()) {
        for (int level = 1; level <= 25; ++level) {
            for (int stage = 1; stage <= 3; ++stage) {
                // Names the stage in the messages of checks that fail inside visit, such as
                // "Burger 4-2".
                SCOPED_TRACE(each.className + " " + std::to_string(level) + "-" + std::to_string(stage));
                visit(each, level, stage, stageOrders(each.kitchenNo, level, stage));
            }
        }
    }
}

TEST(Orders, EveryStageHasItsCustomersAndTimedOnesTheirClock) {
    // Indexed by kitchenNo itself, so the numbers from 0 to 15 fit.
    std::array<int, 16> items{};
    everyStage([&](const Restaurant& each, int level, int stage, const StageOrders& data) {
        const bool timed = stageRule(level, stage).timed();
        EXPECT_EQ(data.customers(), customers[level - 1][stage - 1]);
        EXPECT_EQ(data.seconds > 0, timed);
        for (const Order& order : data.orders) items[each.kitchenNo] += order.items();

        std::string bonusItems;
        for (const Order& order : data.bonus) bonusItems += std::to_string(order.items());
        // One digit for each bonus order, giving its number of items: twelve orders on a timed
        // stage, three on the others.
        EXPECT_EQ(bonusItems, timed ? "212212212212" : "221");
    });
    for (const Restaurant& each : restaurants()) EXPECT_EQ(items[each.kitchenNo], 2885) << each.className;
}

TEST(Orders, NothingIsOrderedBeforeItsStationOpens) {
    everyStage([](const Restaurant& each, int level, int stage, const StageOrders& data) {
        const Openings opening = openings(each);
        const auto possible = [&](const Order& order) {
            return level >= opening.at(order.first) && (order.second == 0 || level >= opening.at(order.second));
        };
        for (const Order& order : data.orders) EXPECT_TRUE(possible(order)) << order.first << order.second;
        for (const Order& order : data.bonus) EXPECT_TRUE(possible(order)) << order.first << order.second;
        // The search for new codes covers stages 1 and 2 together, so one pass for each level is
        // enough.
        if (stage != 1) return;
        for (int code = 1; code <= 9; ++code) {
            if (opening[code] != level) continue;
            const std::string orders = text(stageOrders(each.kitchenNo, level, 1).orders);
            const std::string others = text(stageOrders(each.kitchenNo, level, 2).orders);
            // Codes have one digit, so finding the digit anywhere in the text finds the code, in
            // first or second place.
            EXPECT_NE((orders + others).find(std::to_string(code)), std::string::npos) << "new code " << code;
        }
    });
}

TEST(Orders, RestaurantsDifferWhereTheyShould) {
    struct Case {
        int kitchenNo, level, stage, seconds;
        const char* orders;  // the first orders of the stage
        const char* bonus;
    };
    // Neighbouring rows show small differences: in stage 9-2 kitchen 4 has 44 and 42 where kitchen
    // 3 has 33 and 32, and in 14-2 kitchen 5 has a bonus order 44 instead of 42. The last three
    // rows lie just outside the tables, with level 26, stage 4 and kitchen 16, and expect no
    // clock.
    const Case cases[] = {
        {1, 1, 1, 0, " 12 2 11 1 2 11 12 1 2", " 11 12 1"},
        {1, 22, 2, 120, " 2 42 56 52 68 92 35", " 46 5 23 41 6 43 32 5 45 32 4 62"},
        {1, 11, 1, 0, " 6 62 14 32 46", " 34 42 3"},
        {2, 15, 1, 105, " 52 65 36 44 56", " 46 5 23 41 6 43 32 5 45 32 4 62"},
        {3, 9, 2, 55, " 12 13 4 32 33 33 42 14 11 12 32 22 4 32 14 32 4", " 13 4 23 14 2 34 32 1 41 32 2 12"},
        {4, 9, 2, 55, " 12 13 4 32 44 33 42 14 11 12 32 22 4 42 14 32 4", " 13 4 23 14 2 34 32 1 41 32 2 12"},
        {3, 14, 2, 85, " 92 79 72 94", " 43 6 73 41 9 43 82 3 42 82 4 92"},
        {4, 14, 2, 85, " 92 79 72 94", " 43 6 73 41 9 43 82 3 42 82 4 92"},
        {5, 14, 2, 85, " 92 79 72 94", " 43 6 73 41 9 43 82 3 44 82 4 92"},
        {6, 25, 1, 115, " 6 3 55 6 31 12 6 63 64", " 46 5 23 41 6 43 32 5 45 32 4 62"},
        {6, 11, 2, 80, " 42 14 12 52 14", " 43 5 23 41 5 43 32 5 45 32 4 12"},
        {9, 5, 1, 55, " 13 12 3 12 11 2", " 12 3 21 13 2 12 32 1 31 12 2 32"},
        {9, 21, 2, 95, " 62 56 52 33 54", " 46 5 23 41 6 43 32 5 45 32 4 62"},
        {11, 21, 2, 95, " 92 55 56 52", " 46 5 23 41 9 43 32 5 45 82 4 62"},
        {12, 23, 3, 115, " 62 5 52 6 56", " 46 5 23 41 6 43 32 5 45 32 4 62"},
        {15, 25, 3, 0, " 36 35 55 46", " 12 56 5"},
        {1, 26, 1, 0, "", ""},
        {1, 1, 4, 0, "", ""},
        {16, 1, 1, 0, "", ""},
    };
    for (const Case& each : cases) {
        SCOPED_TRACE(std::to_string(each.kitchenNo) + ": " + std::to_string(each.level) + "-" +
                     std::to_string(each.stage));
        const StageOrders data = stageOrders(each.kitchenNo, each.level, each.stage);
        EXPECT_EQ(data.seconds, each.seconds);
        EXPECT_TRUE(text(data.orders).starts_with(each.orders)) << text(data.orders);
        EXPECT_EQ(text(data.bonus), each.bonus);
    }
}

}  // namespace
}  // namespace game
