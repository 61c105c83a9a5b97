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
    std::array<int, 3> sizes;   // what each stage asks for
    int goal(int stage) const;  // of stage 1..3 on the counter; 0 for stage 0
};

const Task& task(int number);  // 1..51

// How a task stands: the stage in play, or the last one when all three are claimed.
struct TaskStage {
    int claimed;  // stages
    int size;     // what the stage asks for
    int reached;  // of it

    bool finished() const { return claimed == 3; }
    bool claimable() const { return !finished() && reached == size; }
    int percent() const { return reached * 100 / size; }
    int diamonds() const { return 2 * (claimed + 1); }  // the stage's reward
};
TaskStage taskStage(int number);

void countForTask(int number);   // one event: raises the counter, up to the last goal
int completedTask();             // the first whose stage is complete and not announced yet; 0 for none
void markAnnounced(int number);  // the player knows of it
void markClaimed(int number);    // the stage in play has been paid
void startTasksAnew();

}  // namespace game
