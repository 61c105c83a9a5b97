// The customers of a stage. They walk to one of four seats, show their order, lose patience in four steps, and leave
// served or angry. Then the next customer takes the seat.
#pragma once

#include <vector>

#include "core/engine_names.h"
#include "engine/pictures.h"
#include "kitchens/food.h"

namespace game {

class Kitchen;

inline constexpr int customerPatience = 40;      // seconds
inline constexpr int timeBetweenCustomers = 10;  // seconds between the arrivals of the first four

struct Seat {
    float x;          // of the customer who sits there
    Point coin;       // where the coins of an order appear
    Point plateIcon;  // where the icon of a served item starts on its way to the header
    Point likeIcon;   // where a like starts on its way, in the header panel's coordinates
};

struct OrderedItem {
    Food food;
    Sprite* OrderThumb;
    Sprite* OrderTick;
    bool served = false;
};

struct Customer {
    int CharacterNo;
    Skeleton* figure;
    Sprite* FoodBoard;
    ProgressBar* PatienceBar;  // it is busy while the customer waits
    Sprite* CustomerCoin;
    Sprite* LikeIcon = nullptr;  // null unless the stage's target is likes
    std::vector<OrderedItem> order;
    const Seat* seat = nullptr;
    int MoodIndex = 0;
    int ServedCount = 0;
    int OrderValue = 0;  // coins for the items served so far
    bool isServed = false;

    bool complete() const { return ServedCount == static_cast<int>(order.size()); }
};

class Customers {
public:
    explicit Customers(Kitchen& kitchen) : kitchen_(kitchen) {}
    void build();

    void arrive(int first, int last);       // customers with these numbers, Ch_Time seconds apart
    void ExtraCharcterEntry(int count);     // more customers, granted by an offer
    void EnterNewChracter(Customer& gone);  // the next customer takes the seat of the one who left
    void fillFreedSeats();                  // seats that became free while no customer could enter
    void leaveServed(Customer& customer);
    void refillPatience();  // of all who are waiting
    void hold(bool held);

    const std::vector<Customer*>& EnteredCustomers() const { return entered_; }  // in order of arrival
    Customer& customer(int number) { return all_[number - 1]; }
    int count() const { return static_cast<int>(all_.size()); }

private:
    void addCustomer(int number, int total);
    void SetCustomerOrder(Customer& customer, int number);
    void CharcterEntry(int number);
    void walkIn(Customer& customer, float seconds);
    void StartProgress(Customer& customer);
    void PlayAnimation(Customer& customer);
    void leaveAngry(Customer& customer);
    void leave(Customer& customer, float seconds);

    Kitchen& kitchen_;
    std::vector<Customer> all_;
    std::vector<Customer*> entered_;
    std::vector<Customer*> freed_;  // customers whose seats are still free
    int NextCustomer_ = 4;
    Node* queue_ = nullptr;  // its actions send the customers in
};

}  // namespace game
