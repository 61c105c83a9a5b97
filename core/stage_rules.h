// What a stage asks for: the same in every restaurant, but for the target number.
#pragma once

#include <vector>

namespace game {

enum class TargetKind { None = 0, Coins = 1, Items = 2, Likes = 3 };
enum class LevelCondition { Timer, Dustbin, Burn, Angry };

struct StageRule {
    TargetKind target = TargetKind::None;
    int number = 0;                          // of items or likes to reach; coins go by restaurant
    bool key = false;                        // winning it earns the level's key
    std::vector<LevelCondition> conditions;  // in the order in which they are listed; the clock comes first

    bool timed() const;
    int place(LevelCondition condition) const;  // 1 or 2 in the list, 0 when the stage does not have it
};

const StageRule& stageRule(int level, int stage);  // outside 1..25 and 1..3: one that asks for nothing
const StageRule& currentStageRule();
int keyStage(int level);  // 1..3; 0 outside 1..25

// The number to reach, by world, restaurant, level and stage; 0 outside them.
int LevelTarget(int world, int restaurant, int level, int stage);
int currentLevelTarget();

}  // namespace game
