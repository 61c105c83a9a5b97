// Plays stages in any kitchen: each tap is the next step towards an order of a waiting customer, as a good player would
// choose it. It taps only what the tutorial allows.
#pragma once

#include "core/screens.h"
#include "kitchens/kitchen.h"
#include "tests/harness/play.h"

namespace game {

class Cook {
public:
    Cook(Play& play, Kitchen& kitchen) : play_(play), kitchen_(kitchen) {}

    // Opens a kitchen and waits until the target intro has closed. A beginner gets the restaurant's tutorials.
    static Kitchen* startStage(Play& play, const KitchenRecord& record, int level, int stage, bool beginner = false);
    static void openShop(Play& play, const KitchenRecord& record, const Screens::Maker& shop);
    static void buyEverything(const KitchenRecord& record, int step = 3);  // sets all equipment to this step, 1 to 3

    bool tapNext();                                 // returns false if there is nothing to tap at the moment
    void work(double seconds, double pause = 0.2);  // `pause`: seconds between two taps
    void workUntilEnd(double pause = 0.2);          // stops earlier if a pop-up interrupts the stage
    std::vector<Food> wanted() const;               // what the waiting customers have ordered and not received yet

private:
    bool open(Gates gate) const { return kitchen_.tutorial.open(gate); }
    bool serveWhatIsReady(const std::vector<Food>& orders);
    bool finishDish(const std::vector<Food>& orders);
    bool top(const Plate& plate, const std::vector<Food>& orders);
    bool cook(const std::vector<Food>& orders);
    bool bakes() const { return kitchen_.record.dishLine != nullptr; }  // dishes are topped before they are cooked
    bool bake(std::vector<Food> orders);
    bool startSideMachine(const std::vector<Food>& orders);
    bool tap(const Node* node);

    Play& play_;
    Kitchen& kitchen_;
};

}  // namespace game
