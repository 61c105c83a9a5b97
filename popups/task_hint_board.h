// Tells that a stage of a task has been completed; the next task list opens at that task, where it is claimed.
#pragma once

#include "popups/board.h"

namespace game {

class TaskHintBoard final : public Board {
public:
    using Board::Board;
    void build() override;
};

}  // namespace game
