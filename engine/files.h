// The writable folder, and the files that come with the game.
#pragma once

#include <optional>
#include <string>
#include <vector>

namespace engine {

const std::string& writablePath();  // ends with "/"; unless it is set, in the user's data folder
void setWritablePath(const std::string& folder);

std::string resourcePath();  // the folder of the game's own files, ends with "/"
void setResourcePath(const std::string& folder);
// Where a file of the game lies: as named when that is a full path, else among the resources; empty when it is missing.
std::string findFile(const std::string& name);

bool directoryExists(const std::string& path);
bool createDirectory(const std::string& path);  // with its parents
bool fileExists(const std::string& path);
std::vector<std::string> filesIn(const std::string& folder);  // their names, sorted
std::optional<std::string> readFile(const std::string& path);
bool writeFile(const std::string& path, const std::string& data);
bool removeFile(const std::string& path);
bool removeFolder(const std::string& path);  // with all that is in it

// Where a file or folder is written until it is whole and takes its place: beside it, under a name of its own.
std::string unfinishedName(const std::string& path);
void removeUnfinished();  // what a killed game left in the writable folder

}  // namespace engine
