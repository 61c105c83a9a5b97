// A note that the cook holds up over the kitchen: what to tap next, or why the stage has been stopped.
#pragma once

#include <string>

#include "core/engine_names.h"
#include "engine/pictures.h"

namespace game {

struct Note {
    Sprite* panel = nullptr;
    Label* text = nullptr;
};

Note addNote(Node& kitchen, float y, float textSize);  // hidden

}  // namespace game
