// Prevents two games from using the same data folder and overwriting each other's saved values.
#pragma once

#include <string>

namespace desktop {

// Creates the folder if necessary and locks it until the process ends. Returns false if another process has locked it.
bool lockFolder(const std::string& folder);

}  // namespace desktop
