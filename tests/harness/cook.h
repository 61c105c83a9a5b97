// A player who knows the restaurant: taps, one after another, whatever brings an order nearer, and nothing that the
// tutorial keeps closed. Plays whole stages in every kitchen with pans and plates.
#pragma once

#include "core/screens.h"
#include "kitchens/kitchen.h"
#include "tests/harness/play.h"

namespace game {

class Cook {
public:
    Cook(Play& play, Kitchen& kitchen) : play_(play), kitchen_(kitchen) {}

    // A new kitchen of this stage, after its target intro. What the tutorials teach is known, unless asked otherwise.
    static Kitchen* startStage(Play& play, const KitchenRecord& record, int level, int stage, bool beginner = false);
    static void openShop(Play& play, const KitchenRecord& record, const Screens::Maker& shop);
    static void buyEverything(const KitchenRecord& record, int step = 3);  // at step 1, 2 or 3 of its levels

    bool tapNext();                                 // false when there is nothing to do but wait
    void work(double seconds, double pause = 0.2);  // a tap in every pause
    void workUntilEnd(double pause = 0.2);          // of the stage, or until it is stopped
    std::vector<Food> wanted() const;               // by the guests who wait, in their order

private:
    bool open(Gates gate) const { return kitchen_.tutorial.open(gate); }
    bool serveWhatIsReady(const std::vector<Food>& orders);
    bool finishDish(const std::vector<Food>& orders);
    bool top(const Plate& plate, const std::vector<Food>& orders);
    bool cook(const std::vector<Food>& orders);
    bool bakes() const { return kitchen_.record.dishLine != nullptr; }  // topped raw, served from the oven
    bool bake(std::vector<Food> orders);
    bool startSideMachine(const std::vector<Food>& orders);
    bool tap(const Node* node);

    Play& play_;
    Kitchen& kitchen_;
};

}  // namespace game
