// What the director keeps of started actions and scheduled callbacks. Ended ones are only marked, and cleared away when
// the frame is over, since they end in the middle of each other.
#pragma once

#include <cstdint>
#include <functional>
#include <memory>
#include <string>

#include "engine/actions.h"

namespace engine {

struct RunningAction {
    Node* node;
    std::unique_ptr<Step> step;
    std::uint64_t startedIn = 0;  // the frame; its first time step comes in the next
    bool stopped = false;
};

struct ScheduledCall {
    Node* node;
    std::string name;
    Micros interval;  // 0: every frame
    bool onlyOnce;
    std::function<void()> call;
    std::uint64_t startedIn = 0;
    Micros elapsed = 0;
    bool stopped = false;
};

}  // namespace engine
