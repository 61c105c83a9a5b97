// Helpers that several screens share.
#pragma once

#include <string>

#include "core/game_state.h"
#include "engine/node.h"

namespace game {

void clearScreenFlags();  // resets the flags that the last stage, shop or pop-up has set

Sprite* addBackground(Node* on, const std::string& file, int zOrder = 0);  // fills the screen

// Replaces a sprite's picture with another one, scaled to the same size.
void showInstead(Sprite* standing, const std::string& file);

TextStyle headerText(float size);  // for the numbers in the header

void sparkle(Node* on, Point at);  // shows particles where a reward has arrived

}  // namespace game
