// Short tones that replace missing sound files. They are described in resources/tones.json:
// - "notes": frequencies in Hz, each played for "seconds". A list of frequencies is a chord. A 0 makes the note before
// it longer by the same time.
// - "hiss": noise, or "hum": a frequency in Hz; both "seconds" long, with so many "pulses" per second.
#pragma once

#include <cstdint>
#include <string>
#include <vector>

namespace engine {

inline constexpr int toneRate = 44100;  // samples per second and channel, stereo

std::vector<std::int16_t> tone(const std::string& file);  // empty if no tone is described
std::string waveFile(const std::vector<std::int16_t>& samples);

}  // namespace engine
