// What the burger kitchen's pans, plates and machines show.
#pragma once

#include "kitchens/looks.h"

namespace game {

class BurgerLooks final : public Looks {
public:
    explicit BurgerLooks(const Equipment& equipment) : Looks(equipment, "bu") {}

    Attachments rawTray() const override;
    Attachments baseTray() const override;
    Attachments plate(Food food) const override;
    std::unique_ptr<MachineLook> drinkMachine(Kitchen& kitchen) const override;
    std::unique_ptr<MachineLook> sideMachine(Kitchen& kitchen) const override;
};

}  // namespace game
