// What the menus of the settings panel and of the end screen have in common.
#pragma once

#include <functional>

#include "core/engine_names.h"
#include "engine/node.h"

namespace game {

void giveWay(Node* item, std::function<void()> then);  // under a tap, with a sound; then it acts
void showDeveloperPage();                              // nothing happens without a connection

}  // namespace game
