#include "desktop/options.h"

#include <algorithm>
#include <cmath>
#include <cstdlib>

namespace desktop {

const char* const usage =
    R"(restaurant: a game of a busy kitchen. Without options it opens a window; Escape goes back.

  --picture FILE           no window: play, draw the screen into a PNG, exit
  --seconds N              how long to play first, in game time (0)
  --tap X,Y@T              a tap at a point of the 1024 x 768 screen, counted from its
                           upper left corner, T seconds after the start; any number of them
  --drag X1,Y1,X2,Y2@T     a drag that takes a second
  --back T                 the back key
  --data DIR               where saved values and downloads live
  --size WxH               window or picture size (1024x768)
)";

namespace {

// The numbers of a text like "10,20@1.5", where `marks` names what stands between them.
std::optional<std::vector<double>> numbers(const std::string& text, const std::string& marks) {
    std::vector<double> read;
    const char* at = text.c_str();
    for (std::size_t i = 0; i <= marks.size(); ++i) {
        char* end = nullptr;
        const double value = std::strtod(at, &end);
        if (end == at || !std::isfinite(value) || value < 0 || value > 1e6) return std::nullopt;
        if (i < marks.size() ? *end != marks[i] : *end != '\0') return std::nullopt;
        read.push_back(value);
        at = end + 1;
    }
    return read;
}

engine::Point point(double x, double y) { return {static_cast<float>(x), static_cast<float>(y)}; }

bool readOne(const std::string& name, const std::string& value, Options& options, std::string& right) {
    if (name == "--picture") {
        options.picture = value;
        right = "--picture FILE";
        return !value.empty();
    }
    if (name == "--data") {
        options.dataFolder = value;
        right = "--data DIR";
        return !value.empty();
    }
    if (name == "--seconds") {
        right = "--seconds N, as in --seconds 3";
        const auto read = numbers(value, "");
        if (read) options.seconds = read->at(0);
        return read.has_value();
    }
    if (name == "--tap") {
        right = "--tap X,Y@T, as in --tap 512,400@1.5";
        const auto read = numbers(value, ",@");
        if (read)
            options.deeds.push_back(
                {Deed::Kind::tap, point(read->at(0), read->at(1)), {}, engine::micros(read->at(2))});
        return read.has_value();
    }
    if (name == "--drag") {
        right = "--drag X1,Y1,X2,Y2@T, as in --drag 800,400,200,400@1.5";
        const auto read = numbers(value, ",,,@");
        if (read) {
            options.deeds.push_back({Deed::Kind::drag, point(read->at(0), read->at(1)), point(read->at(2), read->at(3)),
                                     engine::micros(read->at(4))});
        }
        return read.has_value();
    }
    if (name == "--back") {
        right = "--back T, as in --back 2";
        const auto read = numbers(value, "");
        if (read) options.deeds.push_back({Deed::Kind::back, {}, {}, engine::micros(read->at(0))});
        return read.has_value();
    }
    if (name == "--size") {
        right = "--size WxH, as in --size 1280x960, from 64 to 8192 each";
        const auto read = numbers(value, "x");
        const auto fits = [](double side) { return side >= 64 && side <= 8192 && side == std::floor(side); };
        if (!read || !fits(read->at(0)) || !fits(read->at(1))) return false;
        options.size = {static_cast<float>(read->at(0)), static_cast<float>(read->at(1))};
        return true;
    }
    right.clear();
    return false;
}

}  // namespace

std::optional<Options> readOptions(const std::vector<std::string>& arguments, std::string& wrong) {
    Options options;
    for (std::size_t i = 0; i < arguments.size(); i += 2) {
        const std::string& name = arguments[i];
        const std::string value = i + 1 < arguments.size() ? arguments[i + 1] : "";
        std::string right;
        if (readOne(name, value, options, right)) continue;
        wrong = right.empty() ? "There is no option " + name + ".\n\n" + usage
                              : name + " " + value + " can't be read. Right is " + right + ".\n";
        return std::nullopt;
    }
    std::stable_sort(options.deeds.begin(), options.deeds.end(),
                     [](const Deed& a, const Deed& b) { return a.at < b.at; });
    return options;
}

}  // namespace desktop
