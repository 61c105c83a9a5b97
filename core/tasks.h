// The 51 tasks: what each counts, the goals of its three stages, and how a counter is raised.
#pragma once

#include <array>
#include <string>

namespace game {

inline constexpr int TaskCount = 51;
inline constexpr int CustomersTask = 46;
inline constexpr int LikesTask = 47;
inline constexpr int ItemsTask = 48;
inline constexpr int InstantCookTask = 49;
inline constexpr int DoubleCoinTask = 50;
inline constexpr int UltraCookerTask = 51;

struct Task {
    std::string counter;        // the saved key that counts
    std::array<int, 3> sizes;   // what each stage asks for
    int goal(int stage) const;  // of stage 1..3 on the counter; 0 for stage 0
};

const Task& task(int number);  // 1..51

// One event of the task: raises its counter up to the last goal and notes a stage that is reached.
void countForTask(int number);

}  // namespace game
