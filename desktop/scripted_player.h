// Plays the taps, drags and back keys of the command line at their moments, as if somebody sat at the screen.
#pragma once

#include <vector>

#include "desktop/options.h"

namespace desktop {

class ScriptedPlayer {
public:
    explicit ScriptedPlayer(std::vector<Deed> deeds) : deeds_(std::move(deeds)) {}
    void play(engine::Micros now);  // what is due by now; called before each frame

private:
    std::vector<Deed> deeds_;
    std::size_t next_ = 0;
    std::vector<Deed> drags_;  // that have begun
};

}  // namespace desktop
