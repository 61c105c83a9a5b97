/*
 * Downloads files through one libcurl multi handle that advanceDownloads drives once per call,
 * without blocking. Each transfer writes to a temporary name beside its target and is renamed only
 * after complete success, so until then the target keeps its old content. Callbacks run inside
 * advanceDownloads or cancelDownloads. The list of running transfers has no lock, so all four
 * functions belong on one thread.
 */
#include "engine/download.h"

#include <curl/curl.h>

#include <algorithm>
#include <cstdio>
#include <memory>
#include <vector>

#include "engine/files.h"

namespace engine {
namespace {

constexpr long patience = 30;  // seconds without a byte
constexpr long mostRedirects = 10;

// The download of one file, which is renamed to its final name when it is complete.
class Transfer {
public:
    // The initialisers depend on the order in which the members are declared: toFile_ comes before
    // growingFile_, and that before output_. If the file cannot be opened, output_ is null, and
    // the transfer fails in take() or finish(). libcurl copies the address but keeps the plain
    // pointer to this object, which therefore must not be copied or moved.
    Transfer(const std::string& address, std::string toFile, std::uint64_t largest, DownloadCallbacks callbacks)
        : callbacks_(std::move(callbacks)),
          toFile_(std::move(toFile)),
          growingFile_(unfinishedName(toFile_)),
          allowed_(largest),
          output_(std::fopen(growingFile_.c_str(), "wb")),
          handle_(curl_easy_init()) {
        curl_easy_setopt(handle_, CURLOPT_URL, address.c_str());
        curl_easy_setopt(handle_, CURLOPT_PROTOCOLS_STR, "http,https,file");
        // A redirect cannot lead to a local file, although the caller's own address may name one.
        curl_easy_setopt(handle_, CURLOPT_REDIR_PROTOCOLS_STR, "http,https");
        curl_easy_setopt(handle_, CURLOPT_FOLLOWLOCATION, 1L);
        curl_easy_setopt(handle_, CURLOPT_MAXREDIRS, mostRedirects);
        curl_easy_setopt(handle_, CURLOPT_SSL_VERIFYPEER, 1L);
        curl_easy_setopt(handle_, CURLOPT_SSL_VERIFYHOST, 2L);
        // Without this, the body of an error page such as a 404 would be saved as the file and
        // count as a success.
        curl_easy_setopt(handle_, CURLOPT_FAILONERROR, 1L);
        curl_easy_setopt(handle_, CURLOPT_CONNECTTIMEOUT, patience);
        // With the next option this ends a transfer that stays below one byte per second for 30
        // seconds. There is no limit on the total time, so a large file may take as long as it
        // needs.
        curl_easy_setopt(handle_, CURLOPT_LOW_SPEED_LIMIT, 1L);
        curl_easy_setopt(handle_, CURLOPT_LOW_SPEED_TIME, patience);
        // Keeps libcurl from using signals for its timeouts, which would affect the whole program.
        curl_easy_setopt(handle_, CURLOPT_NOSIGNAL, 1L);
        curl_easy_setopt(handle_, CURLOPT_QUICK_EXIT, 1L);  // don't wait for a name server that never answers
        curl_easy_setopt(handle_, CURLOPT_BUFFERSIZE, 256L * 1024);
        curl_easy_setopt(handle_, CURLOPT_WRITEFUNCTION, &Transfer::write);
        curl_easy_setopt(handle_, CURLOPT_WRITEDATA, this);
    }
    Transfer(const Transfer&) = delete;
    Transfer& operator=(const Transfer&) = delete;

    // The handle goes first because it still refers to this object. After a success the temporary
    // name no longer exists, and removeFile just returns false.
    ~Transfer() {
        curl_easy_cleanup(handle_);
        closeOutput();
        removeFile(growingFile_);
    }

    CURL* handle() const { return handle_; }

    void tellProgress() {
        curl_off_t received = 0;
        curl_off_t total = 0;
        curl_easy_getinfo(handle_, CURLINFO_SIZE_DOWNLOAD_T, &received);
        // libcurl gives -1 while the length is unknown; the callback gets 0 instead.
        curl_easy_getinfo(handle_, CURLINFO_CONTENT_LENGTH_DOWNLOAD_T, &total);
        // Frames without new bytes cause no callback, and an empty file never reports progress.
        if (received == told_) return;
        told_ = received;
        if (callbacks_.onProgress) {
            callbacks_.onProgress(static_cast<double>(received), static_cast<double>(std::max<curl_off_t>(total, 0)));
        }
    }

    // Closes the file before anything else, because the last buffered bytes are written only then
    // and that can fail, for example on a full disk. The size is checked before the result, since
    // libcurl would describe a refused piece merely as a write error.
    void finish(CURLcode result) {
        const bool written = closeOutput();
        std::string reason;
        if (tooLarge_) {
            reason = "the file is too large";
        } else if (result != CURLE_OK) {
            reason = curl_easy_strerror(result);
        } else if (!written || std::rename(growingFile_.c_str(), toFile_.c_str()) != 0) {
            reason = "cannot write " + toFile_;
        }
        if (reason.empty()) {
            if (callbacks_.onSuccess) callbacks_.onSuccess();
        } else if (callbacks_.onError) {
            callbacks_.onError(reason);
        }
    }

private:
    // libcurl passes 1 as the second argument, so the third is the number of bytes.
    static std::size_t write(const char* data, std::size_t, std::size_t length, void* transfer) {
        return static_cast<Transfer*>(transfer)->take(data, length);
    }

    // Returning less than the given length makes libcurl end the transfer. With a limit of 100, a
    // piece of 60 bytes leaves 40, and a following piece of 50 is refused whole. Comparing before
    // subtracting keeps the unsigned allowed_ from wrapping around.
    std::size_t take(const char* data, std::size_t length) {
        tooLarge_ = length > allowed_;
        if (tooLarge_ || !output_) return 0;
        allowed_ -= length;
        return std::fwrite(data, 1, length, output_);
    }

    // The destructor calls this again after finish(); the null pointer prevents a second fclose.
    bool closeOutput() {
        const bool written = output_ && std::fclose(output_) == 0;
        output_ = nullptr;
        return written;
    }

    DownloadCallbacks callbacks_;
    std::string toFile_;
    std::string growingFile_;
    std::uint64_t allowed_;  // the number of bytes that may still arrive
    bool tooLarge_ = false;
    std::FILE* output_;
    CURL* handle_;
    curl_off_t told_ = 0;
};

class Downloads {
public:
    Downloads() {
        curl_global_init(CURL_GLOBAL_DEFAULT);
        all_ = curl_multi_init();
    }
    // libcurl wants the handles removed from the multi handle before they are cleaned up, and the
    // multi handle cleaned up last. No callbacks run here.
    ~Downloads() {
        for (const auto& transfer : running_) curl_multi_remove_handle(all_, transfer->handle());
        running_.clear();
        curl_multi_cleanup(all_);
    }

    void start(const std::string& address, const std::string& toFile, std::uint64_t largest,
               DownloadCallbacks callbacks) {
        running_.push_back(std::make_shared<Transfer>(address, toFile, largest, std::move(callbacks)));
        curl_multi_add_handle(all_, running_.back()->handle());
    }

    bool any() const { return !running_.empty(); }

    void cancel() {
        // Works on a copy, because finish() changes running_. Downloads that an onError starts
        // meanwhile are not cancelled.
        for (const auto& transfer : std::vector(running_)) finish(transfer->handle(), CURLE_ABORTED_BY_CALLBACK);
    }

    // Iterates over copies because the callbacks may start and cancel downloads.
    void advance() {
        if (running_.empty()) return;
        int unfinished = 0;
        curl_multi_perform(all_, &unfinished);
        for (const auto& transfer : std::vector(running_)) {
            // The callback of an earlier transfer may have cancelled this one.
            if (isRunning(transfer.get())) transfer->tellProgress();
        }
        int waiting = 0;
        while (const CURLMsg* message = curl_multi_info_read(all_, &waiting)) {
            // The message is not valid after its handle is removed, so finish() gets copies of its
            // values.
            if (message->msg == CURLMSG_DONE) finish(message->easy_handle, message->data.result);
        }
    }

private:
    bool isRunning(const Transfer* transfer) const {
        return std::ranges::any_of(running_, [&](const auto& each) { return each.get() == transfer; });
    }

    void finish(CURL* handle, CURLcode result) {
        const auto found = std::ranges::find(running_, handle, [](const auto& each) { return each->handle(); });
        // The transfer may already have been finished by a nested cancel.
        if (found == running_.end()) return;
        // Keeps the transfer alive until its callback returns. It leaves the list before that, so
        // downloading() no longer counts it and the callback may start another download.
        const std::shared_ptr<Transfer> transfer = *found;
        running_.erase(found);
        curl_multi_remove_handle(all_, handle);
        transfer->finish(result);
    }

    CURLM* all_;
    std::vector<std::shared_ptr<Transfer>> running_;
};

Downloads& downloads() {
    static Downloads ours;
    return ours;
}

}  // namespace

void download(const std::string& address, const std::string& toFile, std::uint64_t largest,
              DownloadCallbacks callbacks) {
    downloads().start(address, toFile, largest, std::move(callbacks));
}

bool downloading() { return downloads().any(); }
void cancelDownloads() { downloads().cancel(); }
void advanceDownloads() { downloads().advance(); }

}  // namespace engine
