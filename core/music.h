// Background music. It always plays; the player's setting only changes its volume.
#pragma once

#include <string>

namespace game {

void startMusic(const std::string& file);  // in a loop
void applyMusicSetting();                  // sets the volume according to the saved value "isBgSound"

}  // namespace game
