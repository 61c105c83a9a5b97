// The game's music always plays; the player's setting only decides whether it is heard.
#pragma once

#include <string>

namespace game {

void startMusic(const std::string& file);  // from its beginning, in a loop
void followMusicSetting();                 // the volume, from "isBgSound"

}  // namespace game
