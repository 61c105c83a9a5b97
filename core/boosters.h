// The boosters. A player can choose one for each stage.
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
