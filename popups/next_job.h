// A button that leads to the first level with an unfinished stage.
#pragma once

#include <string>

#include "popups/all_alert.h"

namespace game {

void findNextJob(AllAlert& alert);  // closes the pop-up and lets the level screen open that level

// Shows "name.png". If the restaurant has all its stars, the button is disabled and shows "name_1.png".
void addNextJobButton(AllAlert& alert, const std::string& name, Point at);

}  // namespace game
