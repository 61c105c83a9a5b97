// What the screens around the kitchen do alike when they are built.
#pragma once

#include <string>

#include "core/game_state.h"
#include "engine/node.h"

namespace game {

void clearScreenFlags();  // nothing of the last stage, shop or pop-up is left to react to

Sprite* addBackground(Node* on, const std::string& file, int zOrder = 0);  // fills the screen

// A picture of any size takes the place of one that stands there, and its size.
void showInstead(Sprite* standing, const std::string& file);

TextStyle headerText(float size);  // numbers on the strip over the screen

void sparkle(Node* on, Point at);  // a reward has arrived

}  // namespace game
