#include "core/music.h"

#include "engine/audio.h"
#include "engine/saved_values.h"

namespace game {

void startMusic(const std::string& file) {
    engine::audio().stopMusic();
    engine::audio().playMusic(file, true);
    followMusicSetting();
}

void followMusicSetting() { engine::audio().setMusicVolume(engine::saved().getBool("isBgSound") ? 1 : 0); }

}  // namespace game
