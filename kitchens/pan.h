// The usual cooker: a skeleton that shows the food in it, with steam while it is in use, and smoke and fire when the
// food has burnt.
#pragma once

#include "engine/pictures.h"
#include "kitchens/looks.h"

namespace game {

class Pan final : public CookerLook {
public:
    Pan(Kitchen& kitchen, Node* board, int number);  // numbers start at 1
    Node* node() const override { return figure_; }
    Point clockPlace() const override;
    Point foodPlace() const override { return {0, 40}; }
    void shows(Cooking state, Food food, int seconds) override;

private:
    Particles* addFumes(const char* file, const Fumes& fumes);

    Kitchen& kitchen_;
    int number_;
    Skeleton* figure_;
    Particles* CookSteam_;
    Particles* BurnSmoke_;
    Particles* BurnFire_;
};

}  // namespace game
