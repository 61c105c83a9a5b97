// Says that a task is complete. The task list, where its reward is collected, then opens at this task.
#pragma once

#include "popups/board.h"

namespace game {

class TaskHintBoard final : public Board {
public:
    using Board::Board;
    void build() override;
};

}  // namespace game
