/*
 * Replaces the current track and then applies the saved setting, so a player who has turned music
 * off gets the new track at volume 0.
 */
#include "core/music.h"

#include "core/engine_names.h"
#include "engine/audio.h"
#include "engine/saved_values.h"

namespace game {

void startMusic(const std::string& file) {
    audio().stopMusic();
    audio().playMusic(file, true);
    applyMusicSetting();
}

void applyMusicSetting() { audio().setMusicVolume(saved().getBool("isBgSound") ? 1 : 0); }

}  // namespace game
