// A new player's first minute: title, daily bonus, map, level screen, and the kitchen until a customer is served.
#pragma once

#include <vector>

// Returns the milliseconds that each frame took, without a graphics card. The session is played in real time and in a
// process of its own, where no picture is cached yet.
std::vector<double> playFirstSession();
