// Downloads files without blocking the frame loop, which also runs the callbacks.
#pragma once

#include <cstdint>
#include <functional>
#include <string>

namespace engine {

struct DownloadCallbacks {
    std::function<void(double received, double total)> onProgress;  // in bytes; total is 0 while it is unknown
    std::function<void()> onSuccess;                                // toFile is complete
    std::function<void(const std::string& reason)> onError;         // toFile is unchanged; also called by a cancel
};

// Starts a download that goes on when the screen changes and ends with onSuccess or onError. Certificates are checked.
// The download fails if the file has more than `largest` bytes.
void download(const std::string& address, const std::string& toFile, std::uint64_t largest,
              DownloadCallbacks callbacks);
bool downloading();
void cancelDownloads();
void advanceDownloads();  // called by the director once a frame

}  // namespace engine
