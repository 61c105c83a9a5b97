// The cook with a note in her hand. It explains what to tap next, why a stage was stopped, or what the shop offers.
#pragma once

#include "core/engine_names.h"
#include "engine/pictures.h"

namespace game {

struct CookNote {
    Sprite* panel = nullptr;
    Label* text = nullptr;
};

enum class CookMood { Cheerful, Sad };

// The note is hidden at first; `at` is a point of the 1024 x 768 layout.
CookNote addCookNote(Node* on, Point at, float textSize, CookMood mood = CookMood::Cheerful);

}  // namespace game
