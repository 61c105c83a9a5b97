// Plays music and sound effects. Each effect gets an id that is never reused, so calls with the id of an ended effect,
// or with 0, do nothing.
#pragma once

#include <string>
#include <vector>

namespace engine {

class Audio {
public:
    void playMusic(const std::string& file, bool loop = true);
    void stopMusic();
    void pauseMusic();
    void resumeMusic();
    void setMusicVolume(float volume);  // 0..1
    float musicVolume() const { return musicVolume_; }
    const std::string& music() const { return music_; }  // the current file, also while paused; empty when stopped
    bool musicPaused() const { return musicPaused_; }

    int play(const std::string& file, bool loop = false);
    void pause(int id);
    void resume(int id);
    void stop(int id);
    void stopAll();
    void end();  // releases the audio device until the next sound is played

    // A log of the effects that were started, so that tests can check them without an audio device.
    struct Effect {
        int id;
        std::string file;
        bool loop;
        enum class State { playing, paused, stopped } state;
    };
    const std::vector<Effect>& effects() const { return effects_; }  // the last thousand
    const Effect* effect(int id) const;

    void openDevice();  // until this is called, effects are logged but make no sound

private:
    Effect* find(int id);

    std::vector<Effect> effects_;
    std::string music_;
    bool musicPaused_ = false;
    float musicVolume_ = 1;
    int lastId_ = 0;
    bool heard_ = false;
};

Audio& audio();

}  // namespace engine
