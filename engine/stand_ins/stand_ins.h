// Answers for every picture and figure that is not there: how large it is, where it is tapped, what to draw and how it
// moves. The table is the folder resources/stand-ins; its README tells how to write an entry.
#pragma once

#include <initializer_list>
#include <optional>
#include <string>
#include <vector>

#include "engine/geometry.h"

namespace engine {

// The size of a picture: of the file where there is one, else of its stand-in.
Size pictureSize(const std::string& file);
void forgetSize(const std::string& file);  // call this after a picture's file has changed
bool isPicture(const std::string& path);   // false for a damaged file and for one that is no PNG of a sane size

// Whether the table has an entry of its own for a name, so that a test can tell what would be drawn as a grey box.
bool hasStandIn(const std::string& name);

// What is wrong in the table's files, a line each.
std::vector<std::string> standInFaults();

// What follows is for those who draw. All of it lives as long as the program, so that its address can serve as a name.

struct Shape {
    enum class Kind { panel, circle, arc, emoji, text } kind = Kind::panel;
    Point at;           // its centre
    Size area;          // of a panel, a circle or the circle of an arc
    float span = 360;   // degrees that an arc or a slice of a circle covers, about its lowest spot
    std::string words;  // the emoji or the text
    float size = 0;     // of the letters
    Colour colour;
    std::optional<Colour> below;  // a panel's or a circle's colour at its lower end, when it changes on the way
    Colour edge{0, 0, 0, 0};      // also the outline of letters
    float thick = 0;
    float round = 0;
    float soft = 0;  // how far from its border a panel or a circle fades
    float turn = 0;  // degrees, clockwise
    bool flip = false;
    int opacity = 255;
};
using Drawing = std::vector<Shape>;

const Drawing& pictureStandIn(const std::string& file);

enum class Move { still, hop, bob, shake, spin, pulse, sway, wave, blink };
inline constexpr std::initializer_list<const char*> moveNames = {"still", "hop",  "bob",  "shake", "spin",
                                                                 "pulse", "sway", "wave", "blink"};

struct FigurePart {  // of a figure: what moves as one piece
    Drawing draw;
    Move move = Move::still;
    float seconds = 1;             // a round of its own move
    Point about;                   // where it is fixed to the rest
    std::optional<float> joining;  // pops up so many seconds after the animation's beginning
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
    virtual const FigureAnimation* animation(const std::string& name) const = 0;  // null for an unknown one
    virtual const FigureSlot* attachment(const std::string& name) const = 0;
    Rect box;
    FigureParts parts;
};
const Figure& figureStandIn(const std::string& file);

enum class Drift { burst, rise, fall, glow };
inline constexpr std::initializer_list<const char*> driftNames = {"burst", "rise", "fall", "glow"};

struct ParticleLook {
    Drift drift = Drift::burst;
    float seconds = 1;  // the life of a grain
    float size = 24;
    Size spread{100, 100};  // how far the grains get from the middle
    bool grows = false;     // as smoke does on its way
    Drawing draw;
};
const ParticleLook& particleStandIn(const std::string& file);

}  // namespace engine
