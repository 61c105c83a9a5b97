// Who comes to a stage and what they order: the number of customers, the clock of a timed stage, and every order.
// Kitchens read it once, while they are built. What a code stands for is each restaurant's own affair.
#pragma once

#include <vector>

namespace game {

struct Order {
    int first = 0;   // code 1..9; it stands on top of the order board
    int second = 0;  // 0: one item only

    int items() const { return second == 0 ? 1 : 2; }
    friend bool operator==(const Order&, const Order&) = default;
};

struct StageOrders {
    int seconds = 0;            // of the clock; 0 on a stage without one
    std::vector<Order> orders;  // of customers 1..N, customer 1 first
    std::vector<Order> bonus;  // of the customers after them: 12 who keep coming while a clock runs, else 3 of an offer

    int customers() const { return static_cast<int>(orders.size()); }
};

StageOrders stageOrders(int kitchenNo, int level, int stage);  // nobody comes outside 1..15, 1..25 and 1..3

}  // namespace game
