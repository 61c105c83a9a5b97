// Lets only one game play with a data folder: two would overwrite each other's saved values.
#pragma once

#include <string>

namespace desktop {

// Creates the folder where it is missing, and locks it until the process ends. False: another process has locked it.
bool lockFolder(const std::string& folder);

}  // namespace desktop
