// A pan, a waffle iron or a place in an oven: something raw cooks in it, is done, and burns when it is forgotten.
#pragma once

#include <memory>

#include "kitchens/looks.h"
#include "kitchens/station_clock.h"

namespace game {

class Cooker {
public:
    Cooker(Kitchen& kitchen, std::unique_ptr<CookerLook> look);

    void MakeFood(Food raw, int seconds);
    void empty() { set(Cooking::Free); }
    void hold(bool held);  // when play goes on, food that is done has its full time again before it burns
    bool done() const { return state == Cooking::Cooked || state == Cooking::Burnt; }

    Node* figure;
    Cooking state = Cooking::Free;
    Food food = Nothing;

private:
    void set(Cooking next, int seconds = 0);
    void cooked();
    void BurnFood();  // unless it is taken out in time

    Kitchen& kitchen_;
    std::unique_ptr<CookerLook> look_;
    StationClock clock_;
};

}  // namespace game
