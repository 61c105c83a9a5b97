// Makes the side item, once the restaurant has one: a tap on the machine fills every empty slot beside it.
#pragma once

#include <vector>

#include "kitchens/machine.h"
#include "kitchens/station.h"

namespace game {

struct SideSlot {
    Skeleton* figure;
    Sprite* flyer;  // carries a new item from the machine
    Filling state = Filling::Empty;
};

class SideMachine final : public Station {
public:
    explicit SideMachine(Kitchen& kitchen);  // of a kitchen that has one

    std::vector<TapTarget> tapTargets() override;
    void hold(bool held) override { machine_.hold(held); }

    const std::vector<SideSlot>& slots() const { return slots_; }
    const MachineLook& machine() const { return machine_.look(); }
    bool running() const { return machine_.running(); }

private:
    void tapMachine();
    void shrink();
    void MakeSide();
    void SideAction(SideSlot& slot, Point at);
    void fill(SideSlot& slot, Filling state);

    Machine machine_;
    std::vector<SideSlot> slots_;
};

}  // namespace game
