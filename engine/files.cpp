/*
 * Wraps std::filesystem and streams so that failures come back as false, an empty value or nullopt
 * instead of exceptions. The writable and the resource folder are kept as strings that end with a
 * slash, so names can simply be appended. Both are shared by the whole program without a lock.
 */
#include "engine/files.h"

#include <algorithm>
#include <cstdlib>
#include <filesystem>
#include <fstream>
#include <iterator>

namespace engine {
namespace {

namespace fs = std::filesystem;

constexpr const char* unfinishedMark = ".unfinished";

std::string asFolder(std::string path) {
    if (path.empty() || path.back() != '/') path += '/';
    return path;
}

// A folder with the program's name in the user's data folder.
std::string userFolder() {
    std::error_code error;
    // On Linux this link leads to the running program; stem() drops the extension.
    const std::string program = fs::read_symlink("/proc/self/exe", error).stem().string();
    const char* data = std::getenv("XDG_DATA_HOME");
    const char* home = std::getenv("HOME");
    // A variable that is set but empty counts as missing. With neither variable the folder is
    // relative to the current directory.
    const fs::path base = data && *data ? fs::path(data) : fs::path(home && *home ? home : ".") / ".local/share";
    return (base / program).string();
}

std::string& writable() {
    static std::string folder;
    return folder;
}

std::string& resources() {
    static std::string folder = RESOURCE_FOLDER;
    return folder;
}

}  // namespace

const std::string& writablePath() {
    // The default is chosen on first use, and the folder is not created here.
    if (writable().empty()) writable() = asFolder(userFolder());
    return writable();
}

void setWritablePath(const std::string& folder) {
    std::error_code error;
    // findFile would look for a relative name in the resources.
    writable() = asFolder(fs::absolute(folder, error).string());
}

std::string resourcePath() { return resources(); }
void setResourcePath(const std::string& folder) { resources() = asFolder(folder); }

std::string findFile(const std::string& name) {
    if (name.empty()) return {};
    const std::string path = name.front() == '/' ? name : resources() + name;
    return fileExists(path) ? path : std::string();
}

bool directoryExists(const std::string& path) {
    std::error_code error;
    return fs::is_directory(path, error);
}

bool createDirectory(const std::string& path) {
    std::error_code error;
    fs::create_directories(path, error);
    // create_directories returns false for a folder that already exists, so the outcome is tested
    // instead.
    return directoryExists(path);
}

bool fileExists(const std::string& path) {
    std::error_code error;
    return fs::is_regular_file(path, error);
}

std::vector<std::string> filesIn(const std::string& folder) {
    std::vector<std::string> names;
    std::error_code error;
    // A missing folder gives an empty list, and an error on the way ends the list early.
    for (fs::directory_iterator file(folder, error); !error && file != fs::directory_iterator(); file.increment(error))
        names.push_back(file->path().filename().string());
    std::sort(names.begin(), names.end());
    return names;
}

std::optional<std::string> readFile(const std::string& path) {
    // On Linux a stream can open a folder too, so this is tested first. An empty file gives an
    // empty string, not nullopt.
    if (!fileExists(path)) return std::nullopt;
    std::ifstream file(path, std::ios::binary);
    if (!file) return std::nullopt;
    return std::string(std::istreambuf_iterator<char>(file), {});
}

bool writeFile(const std::string& path, const std::string& data) {
    std::ofstream file(path, std::ios::binary | std::ios::trunc);
    file.write(data.data(), static_cast<std::streamsize>(data.size()));
    file.close();
    // The stream remembers a failure in opening, writing or closing, so one test at the end covers
    // all three.
    return !file.fail();
}

bool removeFile(const std::string& path) {
    std::error_code error;
    // Also false if there was nothing to remove.
    return fs::remove(path, error);
}

bool removeFolder(const std::string& path) {
    std::error_code error;
    fs::remove_all(path, error);
    // A folder that does not exist counts as removed.
    return !error;
}

// The number grows with each call, so two downloads to a.png in one run use a.png.unfinished1 and
// a.png.unfinished2.
std::string unfinishedName(const std::string& path) {
    static int number = 0;
    return path + unfinishedMark + std::to_string(++number);
}

// Looks only at the top level of the writable folder. It cannot tell old leftovers from files
// still being written, so it must run before any download starts.
void removeUnfinished() {
    for (const std::string& name : filesIn(writablePath()))
        if (name.find(unfinishedMark) != std::string::npos) removeFolder(writablePath() + name);
}

}  // namespace engine
