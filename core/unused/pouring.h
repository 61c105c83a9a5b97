// Animates an ingredient being poured from its container into a bowl. The game does not call this; it is kept for
// future screens.
#pragma once

#include <string>

#include "core/engine_names.h"
#include "engine/pictures.h"

namespace game {

struct Pouring {
    float seconds;   // duration of the whole animation
    float approach;  // seconds of the jump to the bowl
    float tilt;      // degrees
    bool mirrored;   // a container with tag 999 stands to the right of the bowl and tilts to the other side
    float pours;     // seconds of pouring, after a pause of `holds` seconds
    float holds = 0;
    int shakes = 0;  // if not 0: sprinkles with so many shakes instead of pouring
    std::string sound = "pour_milk.mp3";
    std::string full = {};   // the container's picture while it pours
    std::string empty = {};  // the container's picture afterwards
    bool fadesIn = false;    // the bowl's content fades in; otherwise it grows
    float turnsBack = 0;     // seconds in which the container turns upright again
};

extern const Pouring BottleUsed, WaterUsed, WaterUsed1, FlourUsed, OilUsed, CreamUsed, MilkUsed;

// What is poured is shown by particles or by a second picture. Returns how long the effect takes.
float pour(const Pouring& how, Sprite* container, Point at, Node* poured, Sprite* bowl, Point home, bool trembles);

// A container that is not tilted: it drops a whole piece into the bowl.
float EffectUsedMove(Sprite* container, Point at, Node* piece, Sprite* bowl, bool trembles);

}  // namespace game
