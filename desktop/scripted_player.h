// Sends the taps, drags and back keys of the command line to the game when they are due.
#pragma once

#include <vector>

#include "desktop/options.h"

namespace desktop {

class ScriptedPlayer {
public:
    explicit ScriptedPlayer(std::vector<Deed> deeds) : deeds_(std::move(deeds)) {}
    void play(engine::Micros now);  // call this before each frame

private:
    std::vector<Deed> deeds_;
    std::size_t next_ = 0;
    std::vector<Deed> drags_;  // the drags that have begun
};

}  // namespace desktop
