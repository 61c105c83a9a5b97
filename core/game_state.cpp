#include "core/game_state.h"

namespace game {

GameState& state() {
    static GameState shared;
    return shared;
}

}  // namespace game
