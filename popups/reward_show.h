// What has just been won, large and over everything else. It waits for a tap, which gives the rewards; they fly off one
// after another to where the player keeps them, and the board under them is free again.
#pragma once

#include <functional>
#include <vector>

#include "engine/layer.h"
#include "popups/reward.h"

namespace game {

class RewardShow final : public Layer {
public:
    static constexpr int zOrder = 9;  // on its pop-up

    RewardShow(std::vector<Reward> rewards, std::function<void()> given);  // what the saved values note of it
    bool onTouchesBegan(Point at) override;

private:
    std::vector<Reward> rewards_;
    std::function<void()> given_;
    std::vector<Sprite*> icons_;
};

}  // namespace game
