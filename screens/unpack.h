// Unpacks a downloaded archive of pictures into a folder of its own.
#pragma once

#include <string>

namespace game {

// True when every entry lies in the folder. An archive with a name that would lead outside is refused as a whole.
bool unpackArchive(const std::string& archive, const std::string& folder);

}  // namespace game
