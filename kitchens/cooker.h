// A pan, a waffle iron or a place in an oven. Food cooks in it and burns if nobody takes it out in time.
#pragma once

#include <memory>

#include "kitchens/looks.h"
#include "kitchens/station_clock.h"

namespace game {

inline constexpr float burnTime = 12;  // seconds from cooked to burnt

class Cooker {
public:
    Cooker(Kitchen& kitchen, std::unique_ptr<CookerLook> look);

    void MakeFood(Food raw, int seconds);
    void empty() { set(Cooking::Free); }
    // Pauses or resumes the clock for a broken condition or an offer. Only burning is paused: raw food goes on cooking.
    // When play resumes, the time until cooked food burns starts over.
    void hold(bool held);
    bool done() const { return state == Cooking::Cooked || state == Cooking::Burnt; }

    Node* figure;
    Cooking state = Cooking::Free;
    Food food = Nothing;

private:
    void set(Cooking next, int seconds = 0);
    void cooked();
    void BurnFood();  // starts the time until cooked food burns

    Kitchen& kitchen_;
    std::unique_ptr<CookerLook> look_;
    StationClock clock_;
};

}  // namespace game
