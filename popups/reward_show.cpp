/*
 * Lays the rewards out in a centred row, and on a tap gives them all and lets the icons fly off.
 * The rewards are saved before the first icon moves, so the flights are only for show.
 */
#include "popups/reward_show.h"

#include "engine/audio.h"
#include "engine/saved_values.h"
#include "popups/board_parts.h"

namespace game {
namespace {

constexpr float flightSeconds = 0.7f;

void fly(Sprite* icon, Point to, float after) {
    // The label is the icon's only child; it disappears at take-off.
    icon->run(sequence(wait(after), call([icon] { icon->children().front()->visible = false; }),
                       moveTo(flightSeconds, to), hide()));
}

}  // namespace

RewardShow::RewardShow(std::vector<Reward> rewards, std::function<void()> given)
    : Layer(true), rewards_(std::move(rewards)), given_(std::move(given)) {
    addDimmer(this, 190);
    Skeleton* celebration = addSkeleton("spine_reward", onScreen(530, 290));
    celebration->scale = state().minscale;
    celebration->play("con_ani", true);
    addParticles("dailystar.plist", onScreen(512, 384));
    addSprite("alert_tap_to_continue.png", onScreen(512, 75))->scale = state().minscale;

    // With 3 rewards this is 1, which puts the icons at x = 362, 512 and 662.
    const auto middle = static_cast<float>(rewards_.size() - 1) / 2;
    for (const Reward& reward : rewards_) {
        const float fromMiddle = static_cast<float>(icons_.size()) - middle;
        Sprite* icon = addSprite(reward.icon(), onScreen(512 + 150 * fromMiddle, 338));
        icon->scale = state().minscale;
        icon->addLabel(reward.text(), {.size = 30}, {icon->centre().x, -20});
        icons_.push_back(icon);
    }
    audio().play("congratulations_1.mp3");
}

bool RewardShow::onTouchesBegan(Point) {
    // The closing sequence keeps the layer busy, so another tap can't give the rewards twice.
    if (busy()) return true;
    audio().play("button.mp3");
    saved().transaction([this] {
        for (const Reward& reward : rewards_) reward.give();
        given_();
    });
    float after = 0;
    for (std::size_t i = 0; i < icons_.size(); ++i, after += 1) fly(icons_[i], rewards_[i].place(), after);
    // With 3 rewards, after ends at 3 and the last flight starts at 2, so the layer goes after 2.7
    // seconds.
    run(sequence(wait(after - 1 + flightSeconds), call([this] { remove(); })));
    return true;
}

}  // namespace game
