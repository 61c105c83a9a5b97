// A machine that makes drinks or side items: while it runs it moves, its clock fills and it can be heard. A station has
// one for all that it makes, or one for each glass.
#pragma once

#include <functional>
#include <memory>
#include <string>

#include "kitchens/looks.h"
#include "kitchens/station_clock.h"

namespace game {

struct MachineSound {
    std::string file;
    bool loops;
    int& playing;  // its number, by which the whole kitchen falls silent
};

class Machine {
public:
    enum class Voice { Heard, Silent };

    Machine(std::unique_ptr<MachineLook> look, MachineSound sound);

    // The pause is a moment before it is done.
    void run(float seconds, std::function<void()> done, float pause = 0, Voice voice = Voice::Heard);
    bool running() const { return clock_.busy(); }
    void hold(bool held);  // with all that moves on it
    const MachineLook& look() const { return *look_; }

private:
    void stop();

    std::unique_ptr<MachineLook> look_;
    MachineSound sound_;
    StationClock clock_;
};

}  // namespace game
