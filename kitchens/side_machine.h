// Makes the side item, once the restaurant has one: a tap on the machine fills every empty slot beside it.
#pragma once

#include <memory>
#include <vector>

#include "kitchens/looks.h"
#include "kitchens/station.h"
#include "kitchens/station_clock.h"

namespace game {

struct SideSlot {
    Skeleton* figure;
    Sprite* flyer;  // carries a new item from the machine
    Filling state = Filling::Empty;
};

class SideMachine final : public Station {
public:
    explicit SideMachine(Kitchen& kitchen);  // of a kitchen that has one

    bool tap(Point at) override;
    void hold(bool held) override { clock_.hold(held); }

    const std::vector<SideSlot>& slots() const { return slots_; }
    const MachineLook& machine() const { return *machine_; }
    bool running() const { return clock_.busy(); }

private:
    void tapMachine();
    void MakeSide();
    void SideAction(SideSlot& slot, Point at);
    void fill(SideSlot& slot, Filling state);

    std::unique_ptr<MachineLook> machine_;
    StationClock clock_;
    std::vector<SideSlot> slots_;
};

}  // namespace game
