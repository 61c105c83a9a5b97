// Fetches a file over the network, driven from the frame loop; all its callbacks run there.
#pragma once

#include <cstdint>
#include <functional>
#include <string>

namespace engine {

struct DownloadCallbacks {
    std::function<void(double received, double total)> onProgress;  // bytes; total is 0 while it is unknown
    std::function<void()> onSuccess;                                // the whole file is in its place
    std::function<void(const std::string& reason)> onError;         // its place is as it was; cancelled ones, too
};

// Starts in the background of the game, outlives screens, and ends with onSuccess or onError. Certificates are checked.
// A file of more than `largest` bytes is refused.
void download(const std::string& address, const std::string& toFile, std::uint64_t largest,
              DownloadCallbacks callbacks);
bool downloading();
void cancelDownloads();
void advanceDownloads();  // called by the director once a frame

}  // namespace engine
