// Brings food to the guest who has waited longest for it, and what that earns to the header: coins, served items,
// likes.
#pragma once

#include "engine/geometry.h"
#include "kitchens/customers.h"

namespace game {

class Serving {
public:
    explicit Serving(Kitchen& kitchen) : kitchen_(kitchen) {}

    // From where it was tapped to the first guest who still waits for it; false when nobody does.
    bool serve(Food food, Point from);
    void payFor(Customer& customer);  // what was served to one who leaves

private:
    void serve(Customer& customer, OrderedItem& item, Point from);
    void completeCustomer(Customer& customer);
    void PlateMoveAction(const Customer& customer);
    void MoveLike(const Customer& customer);
    void CoinAction(Customer& customer);

    Kitchen& kitchen_;
};

}  // namespace game
