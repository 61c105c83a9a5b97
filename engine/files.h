// Access to files: the folder for saved games and downloads, and the resources that come with the game.
#pragma once

#include <optional>
#include <string>
#include <vector>

namespace engine {

const std::string& writablePath();  // ends with "/"; by default in the user's data folder
void setWritablePath(const std::string& folder);

std::string resourcePath();  // ends with "/"
void setResourcePath(const std::string& folder);
// The full path of a file that is named by its full path or by its name in the resources; empty if there is none.
std::string findFile(const std::string& name);

bool directoryExists(const std::string& path);
bool createDirectory(const std::string& path);  // also creates missing parents
bool fileExists(const std::string& path);
std::vector<std::string> filesIn(const std::string& folder);  // the sorted names of files and folders
std::optional<std::string> readFile(const std::string& path);
bool writeFile(const std::string& path, const std::string& data);
bool removeFile(const std::string& path);
bool removeFolder(const std::string& path);  // with its contents

// A temporary name beside the path, for a file or folder that is renamed when it is complete.
std::string unfinishedName(const std::string& path);
void removeUnfinished();  // deletes what a killed game has left under such names in the writable folder

}  // namespace engine
