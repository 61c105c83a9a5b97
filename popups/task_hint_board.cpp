#include "popups/task_hint_board.h"

#include "core/tasks.h"
#include "engine/saved_values.h"
#include "engine/text_format.h"
#include "popups/board_parts.h"

namespace game {
namespace {

// The first that has not been announced, which it is from now on; 0 when there is none.
int takeCompletedTask() {
    for (int number = 1; number <= TaskCount; ++number) {
        const std::string done = format("isTaskDone%d", number);
        if (!saved().getBool(done)) continue;
        saved().setBool(done, false);
        return number;
    }
    return 0;
}

}  // namespace

void TaskHintBoard::build() {
    const int number = takeCompletedTask();
    const int stage = number > 0 ? taskStage(number).claimed + 1 : 3;
    if (number > 0) state().ScrollPositionGetNo = number;
    Sprite* icon = board_.addSprite(number > 0 ? taskPicture(number, stage) : taskPicture(1, 1), {285, 224});
    icon->addProgressBar("alert_achievement_progressBar.png", Fill::fromLeft, {273, 24})->setPercentage(100);
    board_.addSprite(format("alert_achievement_star%d.png", stage), {281, 224});
    alert_.addButton("alert_achievement_hint_button.png", {board_.centre().x, 70}, [this] { alert_.close(); });
}

}  // namespace game
