/*
 * Downloads from a small server inside the test and checks what reaches the disk and which
 * callbacks run. Nothing proceeds by itself: a test starts a download, then calls
 * advanceDownloads() until downloading() is false, or cancels it. One name is answered by a
 * replaced system function that only sleeps, which shows that a slow name server does not hold up
 * the caller. The first part of the code closes its namespaces so that this function can stand at
 * global level.
 */
#include "engine/download.h"

#include <dlfcn.h>
#include <gtest/gtest.h>
#include <netdb.h>

#include <chrono>
#include <filesystem>
#include <thread>

#include "engine/files.h"
#include "tests/engine/own_folder.h"
#include "tests/engine/small_server.h"

namespace engine {
namespace {

constexpr const char* silentName = "name-server-does-not-answer.example";
// Has to be far longer than the 50 short rounds of the last test, which uses half of it as its
// time limit.
constexpr std::chrono::seconds patienceOfResolver(4);

}  // namespace
}  // namespace engine

// Replaces the system's function, which curl calls on a separate thread.
int getaddrinfo(const char* name, const char* service, const addrinfo* hints, addrinfo** found) {
    // The name may be null when only a service is looked up, and a string view must not be made
    // from null.
    if (std::string_view(engine::silentName) == (name ? name : "")) {
        std::this_thread::sleep_for(engine::patienceOfResolver);
        return EAI_AGAIN;
    }
    // Finds the next definition after this one, which is the system's; calling the name directly
    // would call this function again. Being static, the result is looked up once.
    static const auto system = reinterpret_cast<decltype(&getaddrinfo)>(dlsym(RTLD_NEXT, "getaddrinfo"));
    return system(name, service, hints, found);
}

namespace engine {
namespace {

void untilAllIsDone() {
    // Gives up after 2000 rounds of at least a millisecond, so a download that hangs fails the
    // test instead of blocking it.
    for (int i = 0; i < 2000 && downloading(); ++i) {
        advanceDownloads();
        std::this_thread::sleep_for(std::chrono::milliseconds(1));
    }
    ASSERT_FALSE(downloading());
}

TEST(Download, PutsTheWholeFileInItsPlaceAtOnce) {
    const OwnFolder folder;
    const std::string content(300000, 'x');
    // The first address only redirects. The server's answers are written out in full, so the
    // announced length must match the content by hand.
    const SmallServer server({{"/moved", "HTTP/1.1 302 Found\r\nLocation: /world.zip\r\nContent-Length: 0\r\n\r\n"},
                              {"/world.zip", "HTTP/1.1 200 OK\r\nContent-Length: 300000\r\n\r\n" + content}});
    const std::string target = folder.path + "world.zip";
    double received = 0;
    int successes = 0;
    download(server("/moved"), target, content.size(),
             {.onProgress =
                  [&](double now, double total) {
                      // Each report must exceed the last, so the empty answer of the redirect may
                      // not be reported as progress.
                      EXPECT_GT(now, received);
                      EXPECT_EQ(total, 300000);
                      // While data is arriving, the target must not exist; a partly written file
                      // would be seen here.
                      EXPECT_FALSE(fileExists(target));
                      received = now;
                  },
              .onSuccess =
                  [&] {
                      ++successes;
                      EXPECT_EQ(readFile(target), content);
                  },
              .onError = [](const std::string& reason) { ADD_FAILURE() << reason; }});
    EXPECT_TRUE(downloading());
    untilAllIsDone();
    EXPECT_EQ(successes, 1);
    // The last report covers the whole file.
    EXPECT_EQ(received, 300000);
}

TEST(Download, ABrokenOneLeavesWhatWasThere) {
    const OwnFolder folder;
    const std::string target = folder.path + "world.zip";
    ASSERT_TRUE(writeFile(target, "the old one"));
    // Each answer fails in its own way: an error status, 11 bytes instead of the announced 1000,
    // no answer, one byte more than the 1000 passed to download(), a redirect to itself, and a
    // redirect to a local file. That last file exists, so its absence can't be the cause of the
    // error.
    const SmallServer server({{"/missing", "HTTP/1.1 404 Not Found\r\nContent-Length: 4\r\n\r\ngone"},
                              {"/cut", "HTTP/1.1 200 OK\r\nContent-Length: 1000\r\n\r\nonly a part"},
                              {"/nothing", ""},
                              {"/large", "HTTP/1.1 200 OK\r\n\r\n" + std::string(1001, 'x')},
                              {"/round", "HTTP/1.1 302 Found\r\nLocation: /round\r\nContent-Length: 0\r\n\r\n"},
                              {"/sly", "HTTP/1.1 302 Found\r\nLocation: file://" + target + "\r\n\r\n"}});
    const std::string addresses[] = {server("/missing"),     server("/cut"),      server("/nothing"),
                                     server("/sly"),         server("/large"),    server("/round"),
                                     "http://127.0.0.1:1/x", "ftp://127.0.0.1/x", "no address"};
    for (const std::string& address : addresses) {
        std::string reason;
        download(address, target, 1000,
                 {.onProgress = nullptr,
                  .onSuccess = [&] { ADD_FAILURE() << address; },
                  .onError = [&](const std::string& why) { reason = why; }});
        // Each download ends before the next begins, so the reason belongs to this address and the
        // callbacks never outlive the variables they refer to.
        untilAllIsDone();
        EXPECT_FALSE(reason.empty()) << address;
    }
    bool ended = false;
    download(server("/cut"), target, 1000,
             {.onProgress = nullptr, .onSuccess = nullptr, .onError = [&](const std::string&) { ended = true; }});
    // Cancelling reports the error before it returns, so no further advance is needed before the
    // checks.
    cancelDownloads();
    EXPECT_TRUE(ended);
    EXPECT_FALSE(downloading());

    EXPECT_EQ(readFile(target), "the old one");
    // The old file is the only entry left, so failed and cancelled downloads have also removed
    // what they had received.
    EXPECT_EQ(std::distance(std::filesystem::directory_iterator(folder.path), {}), 1);
}

TEST(Download, ASilentNameServerHoldsNothingUp) {
    using Clock = std::chrono::steady_clock;
    const OwnFolder folder;
    const auto begun = Clock::now();
    download(std::string("http://") + silentName, folder.path + "world.zip", 1000, {});
    for (int i = 0; i < 50; ++i) {
        advanceDownloads();
        std::this_thread::sleep_for(std::chrono::milliseconds(1));
    }
    // The lookup is still asleep after these rounds, so the download must be pending and not
    // failed.
    EXPECT_TRUE(downloading());
    cancelDownloads();
    // Covers the rounds and the cancelling: waiting for the lookup to finish in either would take
    // about 4 s, twice the limit.
    EXPECT_LT(Clock::now() - begun, patienceOfResolver / 2);
}

}  // namespace
}  // namespace engine
