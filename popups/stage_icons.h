// The pictures and texts for the targets and conditions of the stages.
#pragma once

#include <string>

#include "core/stage_rules.h"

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

}  // namespace game
