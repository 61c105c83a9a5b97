// Short soft tones that stand in for sound files which are not there; resources/tones.json tells which.
#pragma once

#include <cstdint>
#include <string>
#include <vector>

namespace engine {

inline constexpr int toneRate = 44100;  // samples a second, in each of two channels

std::vector<std::int16_t> tone(const std::string& file);  // empty for a file that is silent
std::string waveFile(const std::vector<std::int16_t>& samples);

}  // namespace engine
