// Animates an ingredient being poured from its container into a bowl. The game does not call this; it is kept for
// screens to come.
#pragma once

#include <string>

#include "core/engine_names.h"
#include "engine/pictures.h"

namespace game {

struct Pouring {
    float seconds;   // how long the whole takes, as callers plan with it
    float approach;  // seconds of the jump to the bowl
    float tilt;      // degrees
    bool mirrored;   // a container tagged 999 stands on the right: it tilts and leaves to the other side
    float pours;     // seconds, after a wait of `holds`
    float holds = 0;
    int shakes = 0;  // sprinkles in as many shakes instead
    std::string sound = "pour_milk.mp3";
    std::string full = {};   // the container's picture while it pours
    std::string empty = {};  // and afterwards
    bool fadesIn = false;    // how the bowl's content comes up; else it grows
    float turnsBack = 0;     // seconds
};

extern const Pouring BottleUsed, WaterUsed, WaterUsed1, FlourUsed, OilUsed, CreamUsed, MilkUsed;

// What is poured is shown by particles or by a second picture. Returns how long the effect takes.
float pour(const Pouring& how, Sprite* container, Point at, Node* poured, Sprite* bowl, Point home, bool trembles);

// A container that is not tilted: it drops a whole piece into the bowl.
float EffectUsedMove(Sprite* container, Point at, Node* piece, Sprite* bowl, bool trembles);

}  // namespace game
