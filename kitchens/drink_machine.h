// One drink machine for all glasses. Each run refills all glasses that were served.
#pragma once

#include "kitchens/drinks.h"
#include "kitchens/machine.h"

namespace game {

class DrinkMachine final : public Drinks {
public:
    explicit DrinkMachine(Kitchen& kitchen);

    void stageStarts() override { MakeJuice(); }
    void everyFrame() override;
    void hold(bool held) override { machine_.hold(held); }

private:
    void served(Glass& glass) override;
    void MakeJuice();
    void CheckGlassNo();

    Machine machine_;
};

}  // namespace game
