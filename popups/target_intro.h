// Shows the target and the conditions of a stage on a strip before the stage starts. It closes by itself.
#pragma once

#include "popups/board.h"

namespace game {

class TargetIntro final : public Board {
public:
    using Board::Board;
    void build() override;
};

}  // namespace game
