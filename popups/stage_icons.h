// The pictures and texts for the targets and conditions of the stages.
#pragma once

#include <string>

#include "core/engine_names.h"
#include "core/stage_rules.h"
#include "engine/node.h"

namespace game {

struct StageIcon {
    std::string intro;
    std::string start;
    std::string failed;
    std::string note;       // a sentence that explains the icon
    std::string rule = {};  // a few words next to the intro icon; empty for targets
};

StageIcon targetIcon();  // of the current stage
StageIcon conditionIcon(LevelCondition condition);

// Shows how much of the target the player has reached when a stage ends, such as "20/24" beside the target's icon.
void addResult(Node* board, Point icon, Point slash);

}  // namespace game
