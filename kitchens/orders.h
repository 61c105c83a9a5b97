// The orders of a stage's customers, and the seconds of a timed stage. The codes of the items are explained by the
// restaurant's menu.
#pragma once

#include <vector>

namespace game {

struct Order {
    int first = 0;   // code 1 to 9; at the top of the order board
    int second = 0;  // 0 if the customer orders only one item

    int items() const { return second == 0 ? 1 : 2; }
    friend bool operator==(const Order&, const Order&) = default;
};

struct StageOrders {
    int seconds = 0;            // 0 if the stage isn't timed
    std::vector<Order> orders;  // of the stage's own customers
    std::vector<Order> bonus;   // of further customers: 12 on a timed stage, else 3 that an offer can bring

    int customers() const { return static_cast<int>(orders.size()); }
};

StageOrders stageOrders(int kitchenNo, int level, int stage);  // empty if there is no such stage

}  // namespace game
