// A machine that makes drinks or side items. While it runs it moves, plays its sound and shows a clock.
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
    int& playing;  // ID of the running effect, shared so that StopSound() can stop it
};

class Machine {
public:
    enum class Voice { Heard, Silent };

    Machine(std::unique_ptr<MachineLook> look, MachineSound sound);

    // Makes something in `seconds`; `pause` seconds later the machine stops and `done` is called.
    void run(float seconds, std::function<void()> done, float pause = 0, Voice voice = Voice::Heard);
    bool running() const { return clock_.busy(); }
    void hold(bool held);  // pauses or resumes it with everything on it
    const MachineLook& look() const { return *look_; }

private:
    void stop();

    std::unique_ptr<MachineLook> look_;
    MachineSound sound_;
    StationClock clock_;
};

}  // namespace game
