/*
 * Shows either the number of lives or the infinite life clock, as two groups of which one is
 * visible. followLives() first tries to pay a video reward, then lets lives return with time, and
 * at last refreshes both groups from the current state.
 */
#include "screens/life_sign.h"

#include "core/economy.h"
#include "core/game_state.h"
#include "core/reward_video.h"
#include "engine/saved_values.h"
#include "engine/text_format.h"
#include "screens/screen.h"

namespace game {
namespace {

constexpr Point heart{119, 33};

}  // namespace

LifeSign::LifeSign() {
    const TextStyle large = headerText(30);
    number_ = add(std::make_unique<Node>());
    lives_ = number_->addLabel("", large, {94, 38});
    number_->addLabel(format("%d", maxLives), large, {118, 38});
    infinite_ = add(std::make_unique<Node>());
    infinite_->addSprite("header_board_heart_icon.png", {43, 38});
    clock_ = infinite_->addLabel("", headerText(20), {105, 38});

    if (!secondsSince("Life")) saveMoment("Life");
    show();
}

void LifeSign::followLives() {
    if (state().isVideoForLife && videoRewardDue()) LifeAddAction();
    if (state().AlertNo != LifeAlert) AddCalulatedLife();  // that board shows the heart filling up, and gives the life
    show();
}

void LifeSign::LifeAddAction() {
    forgetVideoRequest();
    if (savedLives() == maxLives) return;  // the last missing life came back meanwhile; the reward stays due
    // Clearing the reward and adding the life belong to one transaction, so that they are saved
    // together and the reward can't be paid twice.
    saved().transaction([] {
        setVideoRewardDue(false);
        addLife();
    });
    showNewLives();
}

void LifeSign::showNewLives() {
    show();
    sparkle(this, heart);
}

void LifeSign::show() {
    // The groups overlap in the header, so their visibility must be opposite. Both texts are set
    // in any case.
    const bool infinite = infiniteLife();
    number_->visible = !infinite;
    infinite_->visible = infinite;
    lives_->text = format("%d/", state().TotalLife);
    clock_->text = infiniteLifeLeft().text();
}

}  // namespace game
