// Sends the taps, drags and back keys of the command line to the game when they are due.
#pragma once

#include <vector>

#include "desktop/options.h"

namespace desktop {

class ScriptedPlayer {
public:
    explicit ScriptedPlayer(std::vector<InputEvent> events) : events_(std::move(events)) {}
    void play(engine::Micros now);  // call this before each frame

private:
    std::vector<InputEvent> events_;
    std::size_t next_ = 0;
    std::vector<InputEvent> drags_;  // the drags that have begun
};

}  // namespace desktop
