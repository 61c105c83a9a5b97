// A part of the kitchen that the player taps.
#pragma once

#include <vector>

#include "kitchens/tap_target.h"

namespace game {

class Kitchen;

class Station {
public:
    explicit Station(Kitchen& kitchen) : kitchen_(kitchen) {}
    Station(const Station&) = delete;
    Station& operator=(const Station&) = delete;
    virtual ~Station() = default;

    virtual void stageStarts() {}
    virtual void everyFrame() {}
    virtual std::vector<TapTarget> tapTargets() = 0;
    virtual void hold(bool held) = 0;  // pauses or resumes its clocks, for a broken condition or an offer

protected:
    Kitchen& kitchen_;
};

}  // namespace game
