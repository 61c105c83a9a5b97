// Serves food to the customer who ordered it, and moves the earned coins, items and likes to the header.
#pragma once

#include "engine/geometry.h"
#include "kitchens/customers.h"

namespace game {

class Serving {
public:
    explicit Serving(Kitchen& kitchen) : kitchen_(kitchen) {}

    // Serves food that was tapped at `from` to the first customer who waits for it; false if there is none.
    bool serve(Food food, Point from);
    void payFor(Customer& customer);  // collects the coins for the items that a leaving customer got

private:
    void serve(Customer& customer, OrderedItem& item, Point from);
    void completeCustomer(Customer& customer);
    void PlateMoveAction(const Customer& customer);
    void MoveLike(const Customer& customer);
    void CoinAction(Customer& customer);
    void showCoins();

    Kitchen& kitchen_;
};

}  // namespace game
