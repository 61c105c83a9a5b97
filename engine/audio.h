// Music and sound effects. Ids are never used again; 0 and ended ids do nothing.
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
    const std::string& music() const { return music_; }  // the file that plays or is paused, empty when stopped
    bool musicPaused() const { return musicPaused_; }

    int play(const std::string& file, bool loop = false);
    void pause(int id);
    void resume(int id);
    void stop(int id);
    void stopAll();
    void end();  // releases the device; the next play opens it again

    // What was asked for, for tests and for silent machines.
    struct Effect {
        int id;
        std::string file;
        bool loop;
        enum class State { playing, paused, stopped } state;
    };
    const std::vector<Effect>& effects() const { return effects_; }  // the latest thousand
    const Effect* effect(int id) const;

    void openDevice();  // until then everything is recorded and nothing is heard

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
