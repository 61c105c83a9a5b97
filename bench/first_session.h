// A new player's first minute: from the title over the present, the map and the level screen to the first served customer.
#pragma once

#include <vector>

// How many milliseconds each frame took to play and draw, without a graphics card. It is played in real time and in a
// process of its own, where every picture is seen for the first time.
std::vector<double> playFirstSession();
