/*
 * Puts together a stage's customers from tables of text. The kitchen's number selects a book,
 * which names the column of the clock table and the order tables to search. A level and stage
 * without a row in the clock table are not timed, and this also decides which part of the bonus
 * line is used. The digits of the lines found are then read as orders.
 */
#include "kitchens/orders.h"

#include <algorithm>
#include <array>
#include <string>
#include <string_view>

#include "kitchens/order_tables.h"

namespace game {
namespace {

struct Clock {
    int level;
    int stage;
    std::array<int, 4> seconds;  // by pace
};

// The values are indices into Clock::seconds, so their order must be that of the columns.
enum Pace { Burger, TwoToppings, FourToppings, Pizza };

// clang-format off
constexpr std::array<Clock, 27> clocks{{
    //       Burger  two  four  Pizza
    { 4, 2, { 50,  50,  50,  55}},
    { 5, 1, { 45,  45,  45,  55}},
    { 8, 3, { 65,  65,  65,  70}},
    { 9, 1, { 60,  60,  60,  70}},
    { 9, 2, { 55,  55,  55,  70}},
    {10, 3, { 70,  70,  70,  95}},
    {11, 2, { 80,  80,  80,  80}},
    {12, 3, { 80,  80,  80,  95}},
    {13, 1, { 85,  85,  85,  95}},
    {13, 3, { 80,  80,  80,  80}},
    {14, 2, { 85,  85,  85,  90}},
    {15, 1, {105, 105, 105, 110}},
    {16, 2, { 95,  95,  95,  95}},
    {17, 2, { 85,  85,  85,  80}},
    {17, 3, { 90,  90,  90,  85}},
    {18, 1, { 85,  85,  85,  80}},
    {18, 2, { 85,  85,  85,  80}},
    {19, 2, { 95,  95,  95, 100}},
    {20, 3, { 95,  95,  95, 100}},
    {21, 1, {105, 105, 105, 100}},
    {21, 2, {115, 100,  95,  95}},
    {22, 2, {120, 100, 100,  95}},
    {23, 1, {115, 105, 105, 100}},
    {23, 2, {105, 105, 105, 100}},
    {23, 3, {115, 115, 100, 110}},
    {24, 3, {105, 105, 100, 100}},
    {25, 1, {115, 115, 105, 110}},
}};

// The bonus customers' orders. Each line is valid from its level on: three for an offer, then twelve for timed stages.
constexpr std::string_view twoToppingBonus = R"(
 1  11 12 1
 3  31 12 3   12 3 21 13 2 12 32 1 31 12 2 32
 7  34 12 3   13 4 23 14 2 34 32 1 41 32 2 12
11  34 52 5   43 5 23 41 4 43 32 5 45 32 4 12
15  12 56 5   46 5 23 41 6 43 32 5 45 32 4 62
)";
// Searched before the two-topping table, this line serves levels 11 to 14; the other levels fall
// through to that table.
constexpr std::string_view burgerBonus = R"(
11  34 42 3   43 6 23 41 6 43 32 2 44 32 4 12
)";
constexpr std::string_view nachosBonus = R"(
11  34 52 5   43 5 23 41 5 43 32 5 45 32 4 12
)";
constexpr std::string_view fourToppingBonus = R"(
 1  11 12 1
 3  31 12 3   12 3 21 13 2 12 32 1 31 12 2 32
 6  34 12 3   13 4 23 14 2 34 32 1 41 32 2 12
10  34 16 7   43 6 23 41 7 43 32 7 46 62 4 12
14  84 36 6   43 6 73 41 9 43 82 3 44 82 4 92
17  82 56 9   46 5 23 41 9 43 32 5 45 82 4 62
)";
constexpr std::string_view donutSteakAndPancakeBonus = R"(
14  84 36 6   43 6 73 41 9 43 82 3 42 82 4 92
)";

// The restaurant's own tables come before the shared ones; the first table that contains the line is used.
struct Book {
    Pace pace;
    std::vector<std::string_view> orders;
    std::vector<std::string_view> bonus;
};

const Book& book(int kitchenNo) {
    static const Book burger{Burger, {burgerOrders, secondOrders, firstOrders}, {burgerBonus, twoToppingBonus}};
    static const Book nachos{Burger, {nachosOrders, secondOrders, firstOrders}, {nachosBonus, twoToppingBonus}};
    static const Book donut{
        FourToppings, {donutOrders, fourToppingOrders, firstOrders}, {donutSteakAndPancakeBonus, fourToppingBonus}};
    static const Book steakAndPancake{
        FourToppings, {fourToppingOrders, firstOrders}, {donutSteakAndPancakeBonus, fourToppingBonus}};
    static const Book waffle{FourToppings, {fourToppingOrders, firstOrders}, {fourToppingBonus}};
    static const Book pizza{Pizza, {twoToppingOrders, secondOrders, firstOrders}, {twoToppingBonus}};
    static const Book twoToppings{TwoToppings, {twoToppingOrders, secondOrders, firstOrders}, {twoToppingBonus}};
    switch (kitchenNo) {
        case 1: return burger;
        case 3: return donut;
        case 4:
        case 11: return steakAndPancake;
        case 5: return waffle;
        case 6: return nachos;
        case 9: return pizza;
        default: return twoToppings;
    }
}

// The rest of the line that begins with the label; empty if no table has such a line.
std::string_view line(const std::vector<std::string_view>& tables, const std::string& label) {
    // The line break and the two spaces make the label match as a whole: " 1" finds neither "11"
    // nor " 1-2". This is why even the first line of a table must follow a line break.
    const std::string start = "\n" + label + "  ";
    for (const std::string_view table : tables) {
        const std::size_t found = table.find(start);
        if (found == std::string_view::npos) continue;
        const std::string_view rest = table.substr(found + start.size());
        return rest.substr(0, rest.find('\n'));
    }
    return {};
}

std::vector<Order> read(std::string_view text) {
    std::vector<Order> orders;
    char before = ' ';
    for (const char each : text) {
        const int code = each - '0';
        // A digit after a space starts an order, and a digit right after it becomes the second
        // item: "12 3" gives {1, 2} and {3, 0}. Extra spaces have no effect, and an empty text
        // gives no orders.
        if (each != ' ' && before == ' ') orders.push_back({code});
        if (each != ' ' && before != ' ') orders.back().second = code;
        before = each;
    }
    return orders;
}

// Matches the right-aligned labels of the tables: 7 becomes " 7", and 12 stays "12".
std::string padded(int level) { return std::string(level < 10, ' ') + std::to_string(level); }

int clockSeconds(Pace pace, int level, int stage) {
    const auto clock =
        std::ranges::find_if(clocks, [&](const Clock& each) { return each.level == level && each.stage == stage; });
    // At level 21, stage 2, this gives 115 for Burger but 95 for Pizza.
    return clock == clocks.end() ? 0 : clock->seconds[pace];
}

std::vector<Order> bonusOrders(const Book& from, int level, bool timed) {
    std::string_view found;
    for (int band = level; found.empty(); --band) found = line(from.bonus, padded(band));
    std::vector<Order> both = read(found);
    const auto afterOffer = both.begin() + 3;
    return timed ? std::vector(afterOffer, both.end()) : std::vector(both.begin(), afterOffer);
}

}  // namespace

StageOrders stageOrders(int kitchenNo, int level, int stage) {
    // These limits also keep the search in bonusOrders() from starting below level 1, where no
    // line would end it.
    if (kitchenNo < 1 || kitchenNo > 15 || level < 1 || level > 25 || stage < 1 || stage > 3) return {};
    const Book& from = book(kitchenNo);
    const int seconds = clockSeconds(from.pace, level, stage);
    return {seconds, read(line(from.orders, padded(level) + "-" + std::to_string(stage))),
            bonusOrders(from, level, seconds > 0)};
}

}  // namespace game
