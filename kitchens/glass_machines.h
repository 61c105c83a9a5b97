// A machine for each glass, which never leaves its place: all are filled when the stage starts, and whichever is served
// is filled again at once.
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

    std::vector<Machine> machines_;  // as many as there are glasses
};

}  // namespace game
