// What the hot dog kitchen's grill, plates and machines show.
#pragma once

#include "kitchens/looks.h"

namespace game {

class HotdogLooks final : public Looks {
public:
    explicit HotdogLooks(const Equipment& equipment) : Looks(equipment, "ho") {}

    Attachments rawTray() const override;
    Attachments baseTray() const override;
    Attachments plate(Food food) const override;
    std::unique_ptr<MachineLook> drinkMachine(Kitchen& kitchen) const override;
    std::unique_ptr<MachineLook> sideMachine(Kitchen& kitchen) const override;
};

}  // namespace game
