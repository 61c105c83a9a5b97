// The director's records of running actions and scheduled callbacks. A callback may stop others while the director
// iterates over these lists, so stopped ones are only marked, and removed at the end of the frame.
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
    std::uint64_t startedIn = 0;  // frame number; the first time step follows in the next frame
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
