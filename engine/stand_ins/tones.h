// Short tones that replace missing sound files. They are described in resources/tones.json.
#pragma once

#include <cstdint>
#include <string>
#include <vector>

namespace engine {

inline constexpr int toneRate = 44100;  // samples per second and channel, stereo

std::vector<std::int16_t> tone(const std::string& file);  // empty if no tone is described
std::string waveFile(const std::vector<std::int16_t>& samples);

}  // namespace engine
