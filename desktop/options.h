// The options of the command line.
#pragma once

#include <optional>
#include <string>
#include <vector>

#include "engine/geometry.h"
#include "engine/time.h"

namespace desktop {

struct InputEvent {  // an input event that the command line asks for
    enum class Kind { tap, drag, back } kind = Kind::tap;
    engine::Point from;  // in pixels of a 1024 x 768 screen, from the upper left corner
    engine::Point to;
    engine::Micros at = 0;
};

struct Options {
    bool help = false;    // print the usage and exit
    std::string picture;  // the PNG file to write; empty to open a window
    double seconds = 0;
    std::vector<InputEvent> events;  // sorted by time
    std::string dataFolder;
    engine::Size size{1024, 768};
};

extern const char* const usage;

// Returns nullopt if an option is invalid, and sets `error` to a message.
std::optional<Options> readOptions(const std::vector<std::string>& arguments, std::string& error);

}  // namespace desktop
