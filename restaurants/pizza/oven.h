// The picture of one place in the pizza oven. The pizza turns brown while it bakes; its toppings stay visible.
#pragma once

#include "engine/pictures.h"
#include "kitchens/looks.h"

namespace game {

// The name of a pizza's picture: `kind` ("tp_ready") followed by its toppings and their levels.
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
    Particles* steam_;  // rises from a burnt pizza
};

}  // namespace game
