// The guests of a stage: they walk in to four seats, show what they want, lose patience in four moods, and leave served
// or angry; a seat that becomes free goes to the next in the queue. Serving and the stage's end look at them here.
#pragma once

#include <vector>

#include "core/engine_names.h"
#include "engine/pictures.h"
#include "kitchens/food.h"

namespace game {

class Kitchen;

inline constexpr int guestPatience = 40;      // seconds
inline constexpr int timeBetweenGuests = 10;  // of the first four

struct Seat {
    float x;          // of who sits there
    Point coin;       // where the coins of an order appear
    Point plateIcon;  // where a served item's icon starts for the header
    Point likeIcon;   // the same for a like, in the header's own space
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
    ProgressBar* PatienceBar;  // busy while its customer waits to be served
    Sprite* CustomerCoin;
    Sprite* LikeIcon = nullptr;  // on a like stage
    std::vector<OrderedItem> order;
    const Seat* seat = nullptr;
    int MoodIndex = 0;
    int ServedCount = 0;
    int OrderValue = 0;  // coins of what was served so far
    bool isServed = false;

    bool complete() const { return ServedCount == static_cast<int>(order.size()); }
};

class Customers {
public:
    explicit Customers(Kitchen& kitchen) : kitchen_(kitchen) {}
    void build();

    void arrive(int first, int last);       // one after another, Ch_Time apart
    void ExtraCharcterEntry(int guests);    // after the last of the stage, granted by an offer
    void EnterNewChracter(Customer& gone);  // somebody takes the seat of the one who left
    void fillFreedSeats();                  // that nobody could take while the stage stood still
    void leaveServed(Customer& customer);
    void hold(bool held);

    const std::vector<Customer*>& EnteredCustomers() const { return entered_; }  // in the order of their coming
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
    std::vector<Customer*> freed_;  // who left a seat that waits for the next
    int NextCustomer_ = 4;
    Node* queue_ = nullptr;  // runs the arrivals
};

}  // namespace game
