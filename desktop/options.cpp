/*
 * Turns the command line into Options, driven by a table that gives each option its syntax and its
 * way of storing a value. readOptions() takes the arguments in pairs of name and value, looks up
 * the name and lets readOption() store the text or parse the numbers. The first mistake ends the
 * reading with a message and no options.
 */
#include "desktop/options.h"

#include <algorithm>
#include <cmath>
#include <cstdlib>

namespace desktop {

const char* const usage =
    R"(restaurant: a restaurant game. Without options, it opens in a window; Escape is the back key.

  --picture FILE           open no window; play, save the last frame as a PNG file and exit
  --seconds N              game time to play before the picture is saved (default: 0)
  --tap X,Y@T              tap T seconds after the start; X and Y are pixels from the
                           upper left corner of a 1024 x 768 picture; can be repeated
  --drag X1,Y1,X2,Y2@T     drag for one second, starting at T
  --back T                 press the back key
  --data DIR               folder for saved games and downloads
  --size WxH               size of the window or picture (default: 1024x768)
  --help                   show this help
)";

namespace {

using Numbers = std::vector<double>;

// Reads the numbers of a text like "10,20@1.5". `marks` has the characters between them, here ",@".
std::optional<Numbers> numbers(const std::string& text, const std::string& marks) {
    Numbers read;
    const char* at = text.c_str();
    for (std::size_t i = 0; i <= marks.size(); ++i) {
        char* end = nullptr;
        const double value = std::strtod(at, &end);
        // If `end` has not moved, there was no number, as in an empty text. The test for finite
        // values is needed because strtod also accepts "nan", which would pass both comparisons.
        if (end == at || !std::isfinite(value) || value < 0 || value > 1e6) return std::nullopt;
        if (i < marks.size() ? *end != marks[i] : *end != '\0') return std::nullopt;
        read.push_back(value);
        at = end + 1;
    }
    return read;
}

engine::Point point(double x, double y) { return {static_cast<float>(x), static_cast<float>(y)}; }

// An option has either `text` or `take`. The length of `marks` fixes how many numbers `take`
// receives, so it can use its indexes without checking: ",,,@" gives five, read[0] to read[4].
struct Option {
    std::string name;
    std::string syntax;          // the correct usage, for the error message
    std::string Options::*text;  // where the value is stored; null if it consists of numbers
    std::string marks = {};      // the characters between the numbers
    bool (*take)(const Numbers& read, Options& options) = nullptr;  // returns false if a number is out of range
};

const Option known[] = {
    {"--picture", "--picture FILE", &Options::picture},
    {"--data", "--data DIR", &Options::dataFolder},
    {"--seconds", "--seconds N, as in --seconds 3", nullptr, "",
     [](const Numbers& read, Options& options) {
         options.seconds = read[0];
         return true;
     }},
    {"--tap", "--tap X,Y@T, as in --tap 512,400@1.5", nullptr, ",@",
     [](const Numbers& read, Options& options) {
         options.events.push_back({InputEvent::Kind::tap, point(read[0], read[1]), {}, engine::micros(read[2])});
         return true;
     }},
    {"--drag", "--drag X1,Y1,X2,Y2@T, as in --drag 800,400,200,400@1.5", nullptr, ",,,@",
     [](const Numbers& read, Options& options) {
         options.events.push_back(
             {InputEvent::Kind::drag, point(read[0], read[1]), point(read[2], read[3]), engine::micros(read[4])});
         return true;
     }},
    {"--back", "--back T, as in --back 2", nullptr, "",
     [](const Numbers& read, Options& options) {
         options.events.push_back({InputEvent::Kind::back, {}, {}, engine::micros(read[0])});
         return true;
     }},
    {"--size", "--size WxH, as in --size 1280x960, from 64 to 8192 each", nullptr, "x",
     [](const Numbers& read, Options& options) {
         // The size is stored before it is checked. That does no harm, since a false result makes
         // readOptions() discard all options.
         options.size = {static_cast<float>(read[0]), static_cast<float>(read[1])};
         return std::ranges::all_of(read,
                                    [](double side) { return side >= 64 && side <= 8192 && side == std::floor(side); });
     }},
};

bool readOption(const Option& option, const std::string& value, Options& options) {
    // This has to come first, because `take` is null for options with a text.
    if (option.text) {
        options.*option.text = value;
        return !value.empty();
    }
    const auto read = numbers(value, option.marks);
    return read && option.take(*read, options);
}

}  // namespace

std::optional<Options> readOptions(const std::vector<std::string>& arguments, std::string& error) {
    Options options;
    for (std::size_t i = 0; i < arguments.size(); i += 2) {
        const std::string& name = arguments[i];
        if (name == "--help") {
            // Help wins over everything after it, even invalid options, but a mistake before it is
            // still reported.
            options.help = true;
            return options;
        }
        // A missing value becomes an empty text, which both kinds of options reject, so it needs
        // no message of its own.
        const std::string value = i + 1 < arguments.size() ? arguments[i + 1] : "";
        const auto option = std::ranges::find(known, name, &Option::name);
        // The order of the tests matters: for an unknown name, `option` points past the table and
        // must not be read.
        if (option != std::end(known) && readOption(*option, value, options)) continue;
        error = option == std::end(known) ? "Unknown option " + name + ".\n\n" + usage
                                          : name + " " + value + " is not valid. Use " + option->syntax + ".\n";
        return std::nullopt;
    }
    // Options can come in any order, but the events are returned by time: a tap at 2 and then a
    // back key at 1 are swapped. Events at the same time keep the order of the command line.
    std::stable_sort(options.events.begin(), options.events.end(),
                     [](const InputEvent& a, const InputEvent& b) { return a.at < b.at; });
    return options;
}

}  // namespace desktop
