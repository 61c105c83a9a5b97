#include "screens/life_sign.h"

#include "core/economy.h"
#include "core/game_state.h"
#include "core/reward_video.h"
#include "engine/pictures.h"
#include "engine/saved_values.h"
#include "engine/text_format.h"
#include "screens/screen.h"

namespace game {
namespace {

constexpr Point heart{119, 33};

std::string livesText() { return format("%d/", state().TotalLife); }

}  // namespace

LifeSign::LifeSign() {
    const TextStyle large = headerText(30);
    number_ = add(std::make_unique<Node>());
    lives_ = number_->addLabel(livesText(), large, {94, 38});
    number_->addLabel(format("%d", mostLives), large, {118, 38});
    clock_ = add(std::make_unique<BoardClock>(headerText(24), Point{87, 38}, Point{121, 38}));
    clock_->addSprite("header_board_heart_icon.png", {43, 38});

    if (!secondsSince("Life")) saveMoment("Life");
    CalculateInfiniteLifeTime();
}

void LifeSign::bookRewards() {
    GameState& s = state();
    if (s.isVideoForLife && videoRewardDue()) LifeAddAction();
    if (s.AlertNo != LifeAlert) CalculateTime();  // that board has a clock of its own
    CalculateInfiniteLifeTime();
}

void LifeSign::showNewLives() {
    AddLife();
    sparkle(this, heart);
}

void LifeSign::LifeAddAction() {
    forgetVideoRequest();
    if (savedLives() == mostLives) return;  // the half hour was over meanwhile; the reward stays due
    saved().together([] {
        setVideoRewardDue(false);
        addLife();
    });
    showNewLives();
}

void LifeSign::AddLife() {
    state().TotalLife = savedLives();
    lives_->text = livesText();
}

void LifeSign::CalculateTime() {
    if (AddCalulatedLife()) AddLife();
}

void LifeSign::CalculateInfiniteLifeTime() {
    const TimeLeft left = infiniteLifeLeft();
    if (infiniteLife() && left.over()) endInfiniteLife();
    number_->visible = !infiniteLife();
    clock_->visible = infiniteLife();
    clock_->show(left);
}

}  // namespace game
