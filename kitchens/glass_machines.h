// One drink machine for each glass. All glasses are filled when the stage starts; a served one is refilled at once.
#pragma once

#include "kitchens/drinks.h"
#include "kitchens/machine.h"

namespace game {

class GlassMachines final : public Drinks {
public:
    explicit GlassMachines(Kitchen& kitchen);

    void stageStarts() override;
    void hold(bool held) override;

private:
    void served(Glass& glass) override;
    void fill(std::size_t number, float pause, Machine::Voice voice);
    void set(Glass& glass, Filling state);

    std::vector<Machine> machines_;  // in the order of the glasses
};

}  // namespace game
