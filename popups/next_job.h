// The way on to the next level of the restaurant that has something left to play. The level screen finds it.
#pragma once

#include <string>

#include "popups/all_alert.h"

namespace game {

void findNextJob(AllAlert& alert);  // and the pop-up goes

// "name.png", or "name_1.png" and off when the restaurant has all its stars.
void addNextJobButton(AllAlert& alert, const std::string& name, Point at);

}  // namespace game
