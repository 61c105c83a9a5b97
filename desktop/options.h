// What the program is asked for on its command line: how to show the game, and who plays it.
#pragma once

#include <optional>
#include <string>
#include <vector>

#include "engine/geometry.h"
#include "engine/time.h"

namespace desktop {

struct Deed {  // of a player that the command line describes
    enum class Kind { tap, drag, back } kind = Kind::tap;
    engine::Point from;  // on the 1024 x 768 screen, from its upper left corner
    engine::Point to;
    engine::Micros at = 0;
};

struct Options {
    bool help = false;    // to print the usage, and nothing else
    std::string picture;  // the PNG to draw; empty for a window
    double seconds = 0;
    std::vector<Deed> deeds;  // in the order of their times
    std::string dataFolder;
    engine::Size size{1024, 768};
};

extern const char* const usage;

// Without a result, `wrong` says what is wrong and what would be right.
std::optional<Options> readOptions(const std::vector<std::string>& arguments, std::string& wrong);

}  // namespace desktop
