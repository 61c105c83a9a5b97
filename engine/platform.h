// Services of the device: clock, random numbers, message boxes, web pages, log. Tests replace them.
#pragma once

#include <functional>
#include <string>

namespace engine {

struct LocalTime {
    int hour = 0;
    int minute = 0;
    int second = 0;
    int day = 1;     // of the month, 1..31
    int month = 0;   // 0..11
    int year = 126;  // since 1900
};

struct Platform {
    Platform();  // with the real services

    std::function<LocalTime()> now;
    std::function<int(int)> random;  // uniform in 0..n-1
    std::function<void(const std::string& title, const std::string& text)> showMessage;
    std::function<void(const std::string& address)> openAddress;
    std::function<void(const std::string& line)> log;
};

Platform& platform();

inline LocalTime localTime() { return platform().now(); }
inline int randomBelow(int n) { return platform().random(n); }
inline void showMessage(const std::string& title, const std::string& text) { platform().showMessage(title, text); }
inline void openAddress(const std::string& address) { platform().openAddress(address); }
inline void logLine(const std::string& line) { platform().log(line); }

}  // namespace engine
