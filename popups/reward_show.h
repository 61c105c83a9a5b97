// Shows won rewards in front of a pop-up. A tap collects them, and they fly to their counters one after another.
#pragma once

#include <functional>
#include <vector>

#include "engine/layer.h"
#include "popups/reward.h"

namespace game {

class RewardShow final : public Layer {
public:
    static constexpr int zOrder = 9;  // among the children of the pop-up

    // `given` records in the saved values that the rewards have been collected.
    RewardShow(std::vector<Reward> rewards, std::function<void()> given);
    bool onTouchesBegan(Point at) override;

private:
    std::vector<Reward> rewards_;
    std::function<void()> given_;
    std::vector<Sprite*> icons_;
};

}  // namespace game
