// A note that the cook holds up over the kitchen: what to tap next, or why the stage has been stopped.
#pragma once

#include <string>

#include "engine/pictures.h"

namespace game {

struct Note {
    engine::Sprite* panel = nullptr;
    engine::Label* text = nullptr;
};

Note addNote(engine::Node& kitchen, float y, float textSize);  // hidden

}  // namespace game
