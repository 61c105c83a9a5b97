// Plays the sounds of Audio on the machine's audio device. Does nothing if there is none.
#pragma once

#include <SDL_mixer.h>

#include <array>
#include <cstdint>
#include <map>
#include <string>
#include <vector>

namespace engine {

class Speaker {
public:
    ~Speaker() { close(); }

    void playMusic(const std::string& file, bool loop);
    void stopMusic();
    void pauseMusic(bool paused);
    void setMusicVolume(float volume);

    void play(int id, const std::string& file, bool loop);
    void pause(int id);
    void resume(int id);
    void stop(int id);
    void stopAll();
    void close();

private:
    static constexpr int channels = 32;
    struct Sound {
        std::vector<std::int16_t> samples;  // of the tone that replaces a missing or damaged file
        Mix_Chunk* chunk = nullptr;         // null for silence
    };

    bool open();
    const Sound& sound(const std::string& file);
    int channelOf(int id) const;  // -1 if it is not the last effect of any channel

    bool open_ = false;
    bool missing_ = false;
    Mix_Music* music_ = nullptr;
    std::string tune_;  // the tone that replaces missing or damaged music, as a WAV file
    std::map<std::string, Sound> sounds_;
    std::array<int, channels> ids_{};  // the effect that each channel played last
};

Speaker& speaker();

}  // namespace engine
