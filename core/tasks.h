// The 51 tasks: what each counts, the goals and rewards of its three stages, and how far the player has come.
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
    std::array<int, 3> sizes;   // the number of events that each stage requires
    int goal(int stage) const;  // the counter's value at the end of stage 1..3; 0 for stage 0
};

const Task& task(int number);  // 1..51

// The progress in a task's current stage, or in its last one if the player has claimed all three rewards.
struct TaskStage {
    int claimed;  // the number of stages whose reward was claimed
    int size;     // the number of events that the current stage requires
    int reached;  // how many of them have happened

    bool finished() const { return claimed == 3; }
    bool claimable() const { return !finished() && reached == size; }
    int percent() const { return reached * 100 / size; }
    int diamonds() const { return 2 * (claimed + 1); }  // the stage's reward
};
TaskStage taskStage(int number);

void countForTask(int number);   // adds 1 to the task's counter, up to the last goal
int completedTask();             // the first task with a completed stage that was not announced; 0 if there is none
void markAnnounced(int number);  // the player was told that the stage is complete
void markClaimed(int number);    // the reward of the current stage was paid; the next stage begins
void resetTasks();

}  // namespace game
