// Tells at the start of a stage what it asks for: icons slide over a strip one after another, then the strip goes and
// the kitchen starts. It has no buttons.
#pragma once

#include "popups/board.h"

namespace game {

class TargetIntro final : public Board {
public:
    using Board::Board;
    void build() override;
};

}  // namespace game
