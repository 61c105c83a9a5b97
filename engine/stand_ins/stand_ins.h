// Sizes, hit boxes, shapes and animations of all pictures, skeletons and particles for which there are no files. They
// are read from resources/stand-ins; the README there explains the format.
#pragma once

#include <initializer_list>
#include <optional>
#include <string>
#include <vector>

#include "engine/geometry.h"

namespace engine {

// The size of a picture file or, if there is none, of its stand-in.
Size pictureSize(const std::string& file);
void forgetSize(const std::string& file);  // call this after a picture's file has changed
bool isPicture(const std::string& path);   // false for a damaged file and for one that is no PNG of a sane size

// Whether there is an entry for a name. Without one, a grey box would be shown.
bool hasStandIn(const std::string& name);

// Mistakes in the files in resources/stand-ins, one per line.
std::vector<std::string> standInFaults();

// The rest of this file is for the drawing code. The returned references stay valid until the program ends, so their
// addresses can be used as cache keys.

struct Shape {
    enum class Kind { panel, circle, arc, emoji, text } kind = Kind::panel;
    Point at;           // its centre
    Size area;          // of a panel, of a circle, or of the circle that an arc belongs to
    float span = 360;   // degrees of an arc or of a slice of a circle; its middle is the lowest point
    std::string words;  // the text or emoji
    float size = 0;     // font size
    Colour colour;
    std::optional<Colour> below;  // the lower colour of a gradient
    Colour edge{0, 0, 0, 0};      // of the border, or of the outline of letters
    float thick = 0;              // width of the border or outline
    float round = 0;              // corner radius of a panel
    float soft = 0;               // width of a blurred border
    float turn = 0;               // degrees, clockwise
    bool flip = false;
    int opacity = 255;
};
using Drawing = std::vector<Shape>;

const Drawing& pictureStandIn(const std::string& file);

enum class Move { still, hop, bob, shake, spin, pulse, sway, wave, blink };
inline constexpr std::initializer_list<const char*> moveNames = {"still", "hop",  "bob",  "shake", "spin",
                                                                 "pulse", "sway", "wave", "blink"};

struct FigurePart {  // shapes of a skeleton that move together
    Drawing draw;
    Move move = Move::still;
    float seconds = 1;             // duration of one repetition of `move`
    Point about;                   // the point around which it turns
    std::optional<float> joining;  // it appears so many seconds after the start of the animation
};
using FigureParts = std::vector<FigurePart>;

struct FigureAnimation {
    Move move = Move::still;
    float seconds = 1;
    FigureParts parts;
};

struct FigureSlot {
    int order = 0;
    FigureParts parts;
};

class Figure {
public:
    virtual ~Figure() = default;
    virtual const FigureAnimation* animation(const std::string& name) const = 0;  // null if there is none
    virtual const FigureSlot* attachment(const std::string& name) const = 0;
    Rect box;
    FigureParts parts;
};
const Figure& figureStandIn(const std::string& file);

enum class Drift { burst, rise, fall, glow };
inline constexpr std::initializer_list<const char*> driftNames = {"burst", "rise", "fall", "glow"};

struct ParticleLook {
    Drift drift = Drift::burst;
    float seconds = 1;  // lifetime of a particle
    float size = 24;
    Size spread{100, 100};  // maximum distance from the centre
    bool grows = false;     // each particle grows during its lifetime, like smoke
    Drawing draw;
};
const ParticleLook& particleStandIn(const std::string& file);

}  // namespace engine
