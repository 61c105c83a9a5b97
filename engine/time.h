// Game time is counted in whole microseconds, so that it adds up to the same value on every machine.
#pragma once

#include <cmath>
#include <cstdint>

namespace engine {

using Micros = std::int64_t;

inline Micros micros(double seconds) { return std::llround(seconds * 1e6); }
inline double seconds(Micros time) { return static_cast<double>(time) / 1e6; }

inline constexpr Micros frameTime = 16667;         // one frame at 60 a second
inline constexpr Micros longestFrameStep = 50000;  // after a longer frame the game runs slower instead of jumping

}  // namespace engine
