/*
 * Builds 16-bit stereo samples for a file name from its entry in a JSON table. tone() clamps the
 * entry's length and volume, then lets Melody append the hiss and after it one note after another,
 * so the parts follow each other and are not mixed.
 */
#include "engine/tones.h"

#include <rapidjson/document.h>

#include <algorithm>
#include <cmath>
#include <numbers>
#include <random>

#include "engine/files.h"
#include "engine/platform.h"
#include "engine/table_entry.h"

namespace engine {

namespace {

constexpr float fadeSeconds = 0.005f;  // in and out, against clicks

const rapidjson::Document& table() {
    static const rapidjson::Document tones = [] {
        rapidjson::Document read;
        read.Parse(readFile(findFile("tones.json")).value_or("{}").c_str());
        if (!read.IsObject()) {
            logLine("tones.json is damaged");
            // FindMember requires an object, so after damage the table is an empty one and tone()
            // returns no samples.
            read.SetObject();
        }
        return read;
    }();
    return tones;
}

class Melody {
public:
    explicit Melody(float volume) : volume_(volume) {}

    template <class Wave>
    void add(float seconds, Wave wave) {
        const int length = static_cast<int>(seconds * toneRate);
        for (int i = 0; i < length; ++i) {
            const float time = static_cast<float>(i) / toneRate;
            // Both ramps last 5 ms; 2.5 ms after the start the factor is 0.5.
            const float edge = std::min({1.0f, time / fadeSeconds, (seconds - time) / fadeSeconds});
            const auto sample = static_cast<std::int16_t>(32767 * volume_ * edge * std::clamp(wave(time), -1.0f, 1.0f));
            samples.insert(samples.end(), 2, sample);
        }
    }

    std::vector<std::int16_t> samples;

private:
    float volume_;
};

}  // namespace

std::vector<std::int16_t> tone(const std::string& file) {
    const auto found = table().FindMember(file.c_str());
    if (found == table().MemberEnd() || !found->value.IsObject()) return {};
    const TableEntry entry(found->value, {});
    const float seconds = std::clamp(entry.number("seconds", 0.1f), 0.0f, 10.0f);
    Melody melody(std::clamp(entry.number("volume", 0.3f), 0.0f, 1.0f));

    if (entry.has("hiss")) {
        std::minstd_rand noise;
        float soft = 0;
        melody.add(seconds, [&](float) {
            // Moves halfway from the last value to a random one, which softens the noise and stays
            // between -1 and 1.
            soft += (std::uniform_real_distribution(-1.0f, 1.0f)(noise) - soft) * 0.5f;
            return soft;
        });
    }
    if (const rapidjson::Value* notes = entry.value("notes"); notes && notes->IsArray()) {
        for (const rapidjson::Value& note : notes->GetArray()) {
            const float turn = 2 * std::numbers::pi_v<float> * (note.IsNumber() ? note.GetFloat() : 0);
            const bool last = &note == notes->End() - 1;
            // With 0.2 seconds, 440, 0, 330 takes 0.2 + 0.2 + 0.4 = 0.8 seconds. The 0 is a silent
            // note, as its sine is 0.
            const float length = last ? seconds * 2 : seconds;  // rings out
            melody.add(length, [&](float time) {
                // Decays to about 5% by the end of the note, whatever its length.
                return std::exp(-3 * time / length) * (0.8f * std::sin(turn * time) + 0.2f * std::sin(2 * turn * time));
            });
        }
    }
    return std::move(melody.samples);
}

}  // namespace engine
