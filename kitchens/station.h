// A part of the kitchen that the player works at by taps.
#pragma once

#include "core/game_state.h"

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
    virtual bool tap(Point at) = 0;    // whether the tap was meant for it
    virtual void hold(bool held) = 0;  // its clocks stand still behind a broken condition and an offer

protected:
    Kitchen& kitchen_;
};

}  // namespace game
