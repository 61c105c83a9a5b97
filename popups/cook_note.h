// A note that the cook holds up: what to tap next, why a stage has been stopped, what the shop is good for.
#pragma once

#include "core/engine_names.h"
#include "engine/pictures.h"

namespace game {

struct CookNote {
    Sprite* panel = nullptr;
    Label* text = nullptr;
};

CookNote addCookNote(Node* on, Point at, float textSize);  // hidden; `at` is a design point

}  // namespace game
