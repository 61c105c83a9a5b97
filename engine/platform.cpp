/*
 * Provides the real device services behind the replaceable functions in Platform. The constructor
 * fills each one with a function from the anonymous namespace, and the header's inline helpers
 * call whatever the single shared Platform holds at that moment. A message or web page that SDL
 * can't show goes to logLine(), so a replaced log receives it too.
 */
#include "engine/platform.h"

#include <SDL.h>

#include <cstdio>
#include <ctime>
#include <random>

namespace engine {
namespace {

LocalTime deviceTime() {
    const std::time_t now = std::time(nullptr);
    std::tm parts{};
    localtime_r(&now, &parts);
    return {.hour = parts.tm_hour,
            .minute = parts.tm_min,
            .second = parts.tm_sec,
            .day = parts.tm_mday,
            .month = parts.tm_mon,
            .year = parts.tm_year};
}

int deviceChance(int n) {
    static std::mt19937 engine{std::random_device{}()};
    // With n = 6 the results are 0 to 5. Zero or a negative n gives 0, because the distribution
    // needs a range that isn't empty.
    return n > 0 ? std::uniform_int_distribution(0, n - 1)(engine) : 0;
}

// Message boxes and web pages are only shown to a player who has a window.
bool hasWindow() { return SDL_WasInit(SDL_INIT_VIDEO) != 0; }

void deviceMessage(const std::string& title, const std::string& text) {
    if (hasWindow() &&
        SDL_ShowSimpleMessageBox(SDL_MESSAGEBOX_INFORMATION, title.c_str(), text.c_str(), nullptr) == 0) {
        return;
    }
    logLine("message: " + title + (text.empty() ? "" : ": " + text));
}

void deviceAddress(const std::string& address) {
    if (hasWindow() && SDL_OpenURL(address.c_str()) == 0) return;
    logLine("web page: " + address);
}

void deviceLog(const std::string& line) { std::fprintf(stderr, "%s\n", line.c_str()); }

}  // namespace

Platform::Platform()
    : now(deviceTime), random(deviceChance), showMessage(deviceMessage), openAddress(deviceAddress), log(deviceLog) {}

Platform& platform() {
    static Platform ours;
    return ours;
}

}  // namespace engine
