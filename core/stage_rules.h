// The rules of the 75 stages: target, conditions, and which stage of a level holds its key. They are the same in every
// restaurant; only the coins to earn differ.
#pragma once

#include <vector>

namespace game {

enum class TargetKind { None = 0, Coins = 1, Items = 2, Likes = 3 };
enum class LevelCondition { Timer, Dustbin, Burn, Angry };

struct StageRule {
    TargetKind target = TargetKind::None;
    int number = 0;                          // items or likes to reach; for coins see LevelTarget()
    bool key = false;                        // winning this stage earns the level's key
    std::vector<LevelCondition> conditions;  // in the order in which boards list them; Timer is always first

    bool timed() const;
    int place(LevelCondition condition) const;  // its position in the list, 1 or 2; 0 if the stage does not have it
};

const StageRule& stageRule(int level, int stage);  // levels 1..25, stages 1..3; otherwise an empty rule
const StageRule& currentStageRule();
int keyStage(int level);  // 1..3; 0 outside 1..25

// The coins, items or likes to reach; 0 if there is no such stage.
int LevelTarget(int world, int restaurant, int level, int stage);
int currentLevelTarget();

}  // namespace game
