// Within the game, the engine's names need no prefix.
#pragma once

namespace engine {}

namespace game {
using namespace engine;
}
