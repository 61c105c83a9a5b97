// Fetches a file over the network, driven from the frame loop; all its callbacks run there.
#pragma once

#include <functional>
#include <string>

namespace engine {

struct DownloadCallbacks {
    std::function<void(double received, double total)> onProgress;  // bytes; total is 0 while it is unknown
    std::function<void()> onSuccess;                                // the whole file is in its place
    std::function<void(const std::string& reason)> onError;         // nothing is left in its place
};

// Starts in the background of the game and outlives screens. Certificates are checked.
void download(const std::string& address, const std::string& toFile, DownloadCallbacks callbacks);
bool downloading();
void cancelDownloads();
void advanceDownloads();  // called by the director once a frame

}  // namespace engine
