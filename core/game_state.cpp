/*
 * Holds the one shared GameState, created at the first call of state(), and fills its tables and
 * layout scales.
 */
#include "core/game_state.h"

#include <algorithm>

namespace game {

GameState& state() {
    static GameState shared;
    return shared;
}

void fillSharedTables() {
    GameState& shared = state();
    shared.AnimationList = {"_animation_smile", "_animation_happy", "_animation_sad", "_animation_angry",
                            "_animation_done"};
    // Index 1 to 3 is the equipment level: 5, 4 and 3 seconds.
    shared.FoodCookTime = shared.JuiceMakeTime = shared.OneTapMakeTime = {0, 5, 4, 3, 0};
}

void setLayoutScales(Size visible) {
    state().scaleX = visible.width / 1024;
    state().scaleY = visible.height / 768;
    state().minscale = std::min(state().scaleX, state().scaleY);
}

}  // namespace game
