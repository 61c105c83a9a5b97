// A list of the 51 tasks. Each row shows the goal, the progress, the stars, and a button to claim the diamonds of a
// stage that is complete. One claim at a time.
#pragma once

#include <array>

#include "core/tasks.h"
#include "engine/menu.h"
#include "popups/board.h"
#include "popups/board_parts.h"

namespace game {

class TaskListBoard final : public Board {
public:
    using Board::Board;
    void build() override;

private:
    struct Row {
        Sprite* base;
        Sprite* icon;
        ProgressBar* bar;
        Sprite* stars;
        Label* reward;
        Sprite* claimButton;
        ProgressText progress;
    };

    void addRow(int number);
    void showRow(int number);
    void SetScrollAtClaimPoint();
    void onTask(int number);
    void flyDiamonds(const Sprite* from);

    ScrollView* TaskListView = nullptr;  // while it is busy, nothing can be claimed
    std::array<Row, TaskCount> rows_{};
};

}  // namespace game
