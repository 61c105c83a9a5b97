// Helpers for the menus of SettingPanel and LastScreen.
#pragma once

#include <functional>

#include "core/engine_names.h"
#include "engine/node.h"

namespace game {

void animateTap(Node* item,
                std::function<void()> then);  // plays a tapped item's animation and sound, then calls `then`
void showDeveloperPage();                     // does nothing without a connection

}  // namespace game
