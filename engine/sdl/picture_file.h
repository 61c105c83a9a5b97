// Reads picture files. Many come from a download, so a file is decoded only if it is a complete PNG whose header names
// at most 4096 pixels a side, or a photo that the game itself has saved.
#pragma once

#include <optional>
#include <string>

#include "engine/geometry.h"
#include "engine/sdl/pixels.h"

namespace engine {

std::optional<Size> sizeOfPictureFile(const std::string& path);  // reads only the header of a PNG
Pixels loadPictureFile(const std::string& path);                 // null for a damaged or refused file

}  // namespace engine
