// The boosters that a player can take along into a stage, one at a time.
#pragma once

#include <array>

#include "core/tasks.h"

namespace game {

enum BoosterKind { NoBooster = 0, UltraCooker = 1, DoubleCoin = 2, InstantCook = 3 };

struct Booster {
    BoosterKind kind;
    int task;  // the task that counts its uses
};
inline constexpr std::array boosters{
    Booster{UltraCooker, UltraCookerTask},
    Booster{DoubleCoin, DoubleCoinTask},
    Booster{InstantCook, InstantCookTask},
};

}  // namespace game
