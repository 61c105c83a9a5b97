// The machine for the side item. A tap on it fills all empty slots; a tap on a full slot serves the item.
#pragma once

#include <vector>

#include "kitchens/machine.h"
#include "kitchens/station.h"

namespace game {

struct SideSlot {
    Skeleton* figure;
    Sprite* flyer;  // the picture of a new item on its way from the machine
    Filling state = Filling::Empty;
};

class SideMachine final : public Station {
public:
    explicit SideMachine(Kitchen& kitchen);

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
