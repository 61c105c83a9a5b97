/*
 * Synthesises 16-bit stereo sound from descriptions in a JSON table. tone() looks up a file name,
 * and Melody turns functions of time into samples and appends them, so a hiss, a hum and notes in
 * one entry sound one after the other, not together. waveFile() puts a header in front of such
 * samples to make a complete WAV file in memory.
 */
#include "engine/stand_ins/tones.h"

#include <rapidjson/document.h>

#include <algorithm>
#include <cmath>
#include <numbers>
#include <random>

#include "engine/files.h"
#include "engine/platform.h"
#include "engine/stand_ins/table_entry.h"

namespace engine {
namespace {

constexpr float fadeSeconds = 0.005f;  // in and out, against clicks
constexpr float fullTurn = 2 * std::numbers::pi_v<float>;

// Parsed at the first call and kept from then on, since entries point into it. Content that is no
// JSON object is replaced by an empty object, because FindMember needs one.
const rapidjson::Document& table() {
    static const rapidjson::Document tones = [] {
        rapidjson::Document read;
        read.Parse(readFile(findFile("tones.json")).value_or("{}").c_str());
        if (!read.IsObject()) {
            logLine("tones.json is damaged");
            read.SetObject();
        }
        return read;
    }();
    return tones;
}

bool isRest(const rapidjson::Value& note) { return note.IsNumber() && note.GetFloat() == 0; }

std::vector<float> turnsOf(const rapidjson::Value& note) {
    std::vector<float> turns;
    const auto add = [&](const rapidjson::Value& one) {
        // Angular speed: 440 Hz becomes about 2765 radians a second. Anything but a number becomes
        // 0, which is silent because its sine is 0.
        turns.push_back(fullTurn * (one.IsNumber() ? one.GetFloat() : 0));
    };
    if (!note.IsArray()) {
        add(note);
    } else {
        for (const rapidjson::Value& one : note.GetArray()) add(one);
    }
    return turns;
}

class Melody {
public:
    explicit Melody(float volume) : volume_(volume) {}

    template <class Wave>
    void add(float seconds, Wave wave) {
        const int length = static_cast<int>(seconds * toneRate);
        for (int i = 0; i < length; ++i) {
            const float time = static_cast<float>(i) / toneRate;
            // Rises from 0 to 1 in the first 5 ms and falls likewise at the end. A sound of 6 ms
            // only reaches 0.6.
            const float edge = std::min({1.0f, time / fadeSeconds, (seconds - time) / fadeSeconds});
            const auto sample = static_cast<std::int16_t>(32767 * volume_ * edge * std::clamp(wave(time), -1.0f, 1.0f));
            samples.insert(samples.end(), 2, sample);
        }
    }

    std::vector<std::int16_t> samples;

private:
    float volume_;
};

// The volume of a motor or a chopping knife over time; constant if there are no pulses.
float pulse(float time, float perSecond) {
    // The exponent runs from -3 to 0, so the volume swings between about 0.05 and 1, starting low.
    return perSecond == 0 ? 1 : std::exp(-1.5f * (1 + std::cos(fullTurn * perSecond * time)));
}

void addHiss(Melody& melody, float seconds, float pulses) {
    // The generator starts from its default seed, so the noise is the same on each call.
    std::minstd_rand noise;
    float soft = 0;
    melody.add(seconds, [&](float time) {
        soft += (std::uniform_real_distribution(-1.0f, 1.0f)(noise) - soft) * 0.5f;
        return soft * pulse(time, pulses);
    });
}

void addHum(Melody& melody, float seconds, float frequency, float pulses) {
    melody.add(seconds, [&](float time) {
        const float turn = fullTurn * frequency * time;
        // The weights add up to 1, so the sum stays between -1 and 1 and is not clipped.
        return pulse(time, pulses) * (0.5f * std::sin(turn) + 0.3f * std::sin(2 * turn) + 0.2f * std::sin(3 * turn));
    });
}

void addNotes(Melody& melody, const rapidjson::Value& written, float secondsOfBeat) {
    const auto notes = written.GetArray();
    for (auto note = notes.Begin(); note != notes.End();) {
        const std::vector<float> turns = turnsOf(*note);
        const auto next = std::find_if(note + 1, notes.End(), [](const auto& other) { return !isRest(other); });
        // With 0.2 seconds a beat, 440, 0, 0, 330 gives 440 three beats or 0.6 seconds, and 330
        // two beats or 0.4. A 0 at the very start has no note to lengthen and is played as
        // silence.
        const auto beats = next - note + (next == notes.End() ? 1 : 0);  // the last one rings out
        const float length = secondsOfBeat * static_cast<float>(beats);
        melody.add(length, [&](float time) {
            float sum = 0;
            for (const float turn : turns) sum += 0.8f * std::sin(turn * time) + 0.2f * std::sin(2 * turn * time);
            // Fades to about 5% by the end of the note. Dividing by the number of voices keeps a
            // chord between -1 and 1, and the max avoids a division by zero for an empty list.
            return std::exp(-3 * time / length) * sum / std::max(1.0f, static_cast<float>(turns.size()));
        });
        note = next;
    }
}

}  // namespace

std::vector<std::int16_t> tone(const std::string& file) {
    const auto found = table().FindMember(file.c_str());
    if (found == table().MemberEnd() || !found->value.IsObject()) return {};
    const TableEntry entry(found->value, {});
    const float seconds = std::clamp(entry.number("seconds", 0.1f), 0.0f, 10.0f);
    Melody melody(std::clamp(entry.number("volume", 0.3f), 0.0f, 1.0f));
    const float pulses = entry.number("pulses", 0);
    if (entry.has("hiss")) addHiss(melody, seconds, pulses);
    if (entry.has("hum")) addHum(melody, seconds, entry.number("hum", 0), pulses);
    if (const rapidjson::Value* notes = entry.value("notes"); notes && notes->IsArray()) {
        addNotes(melody, *notes, seconds);
    }
    // A member is not moved implicitly on return; without std::move the samples would be copied.
    return std::move(melody.samples);
}

std::string waveFile(const std::vector<std::int16_t>& samples) {
    const auto number = [](std::uint32_t value, int bytes) {
        std::string written;
        // Low byte first, as WAV requires: 258 in two bytes gives 2, 1.
        for (; bytes > 0; --bytes, value >>= 8) written += static_cast<char>(value & 255U);
        return written;
    };
    constexpr std::uint32_t frame = 2 * sizeof(std::int16_t);
    const auto size = static_cast<std::uint32_t>(samples.size() * sizeof(std::int16_t));
    // The 36 counts the header bytes after the size field: 4 for "WAVE", 24 for the format and 8
    // for the data's name and size.
    std::string file = "RIFF" + number(36 + size, 4) + "WAVEfmt " + number(16, 4) + number(1, 2) + number(2, 2) +
                       number(toneRate, 4) + number(toneRate * frame, 4) + number(frame, 2) + number(16, 2) + "data" +
                       number(size, 4);
    return file.append(reinterpret_cast<const char*>(samples.data()), size);
}

}  // namespace engine
