// Shows the target and the rules of a stage on a strip before the stage starts. It closes by itself.
#pragma once

#include "popups/board.h"

namespace game {

class TargetIntro final : public Board {
public:
    using Board::Board;
    void build() override;

private:
    // Adds an icon with a text to its right.
    Sprite* addIcon(const std::string& file, const std::string& words, const TextStyle& style);
};

}  // namespace game
