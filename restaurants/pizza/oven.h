// One place of the pizza oven: the raw pizza browns while it bakes, and its toppings can be seen at all times.
#pragma once

#include "engine/pictures.h"
#include "kitchens/looks.h"

namespace game {

// "tp_ready" and the like, with the toppings and their levels.
std::string pizzaPicture(const Equipment& equipment, const std::string& kind, Food pizza);

class Oven final : public CookerLook {
public:
    Oven(Kitchen& kitchen, Node* body, int number);
    Node* node() const override { return pizza_; }
    Point clockPlace() const override { return {145, 45}; }
    Point foodPlace() const override { return pizza_->centre(); }
    void shows(Cooking state, Food pizza, int seconds) override;

private:
    Particles* addFumes(const char* file);

    Kitchen& kitchen_;
    Sprite* pizza_;
    Sprite* baked_;
    Particles* steam_;  // of a burnt pizza
};

}  // namespace game
