// The pictures and sentences for what a stage asks: its target and its conditions, as the boards of a stage show them.
#pragma once

#include <string>

#include "core/stage_rules.h"

namespace game {

struct StageIcon {
    std::string intro;
    std::string start;
    std::string failed;
    std::string note;       // what it means, in a sentence
    std::string rule = {};  // the same in a few words; targets have none
};

StageIcon targetIcon();  // of the current stage
StageIcon conditionIcon(LevelCondition condition);

}  // namespace game
