/*
 * Draws the five steps of the winning streak, lights those already won and puts the marker on the
 * next one. The button below leads on to the next job.
 */
#include "popups/booster_reward_board.h"

#include <array>

#include "engine/saved_values.h"
#include "engine/text_format.h"
#include "popups/next_job.h"

namespace game {

void BoosterRewardBoard::build() {
    constexpr std::array<Point, 5> steps{{{405, 200}, {234, 234}, {517, 304}, {126, 339}, {325, 395}}};
    board_.addSprite("alert_booster_reward_box.png", {445, 392});
    // At most 4, because `won` is also the index of the marker's step. With 2 wins, steps 1 and 2
    // are lit and the marker is at steps.at(2), the third step.
    const int won = saved().getIntWithin("MistyLevelNo", 0, 4);
    for (int step = 1; step <= static_cast<int>(steps.size()); ++step) {
        const bool lit = step <= won;
        Sprite* picture = board_.addSprite(lit ? "alert_booster_button_level.png" : "alert_booster_button_gray.png",
                                           steps.at(step - 1));
        if (!lit) continue;
        const TextStyle style{.size = 45, .colour = {23, 66, 179}};
        picture->addLabel(format("%d", step), style, {55, 48})->scale = {1, 0.8f};
    }
    board_.addSprite("alert_booster_reward_indication.png", steps.at(won));
    addNextJobButton(alert_, "alert_booster_reward_button", {board_.centre().x, 63});
}

}  // namespace game
