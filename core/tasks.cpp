/*
 * Builds the task table once and keeps all progress in saved values. Each task has one counter
 * that runs through three stages, a number of claimed stages and two flags. When countForTask
 * brings the counter to a goal, it sets the flags so that completedTask finds the task until
 * markAnnounced or markClaimed clears them; markClaimed also moves taskStage on to the next stage.
 */
#include "core/tasks.h"

#include "core/game_state.h"
#include "core/restaurant.h"
#include "engine/saved_values.h"
#include "engine/text_format.h"

namespace game {
namespace {

using Sizes = std::array<int, 3>;

constexpr Sizes dish{400, 500, 600};
constexpr Sizes dishOfFourToppings{500, 600, 700};
constexpr Sizes drink{100, 200, 300};
constexpr Sizes sideItem{100, 125, 150};
constexpr Sizes sideItemOfFourToppings{75, 100, 125};
constexpr Sizes crowd{3000, 4000, 5000};
constexpr Sizes boosterUses{10, 15, 20};

std::array<Task, TaskCount> makeTasks() {
    std::array<Task, TaskCount> all;
    auto next = all.begin();
    // Each restaurant takes three slots in a row, in the order of restaurants(). The numbers below
    // CustomersTask, 1 to 45, have room for 15 restaurants.
    for (const Restaurant& each : restaurants()) {
        *next++ = {each.counters[0], each.fourToppings ? dishOfFourToppings : dish};
        *next++ = {each.counters[1], drink};
        *next++ = {each.counters[2], each.fourToppings ? sideItemOfFourToppings : sideItem};
    }
    all[CustomersTask - 1] = {"ALL_CustomerCount", crowd};
    all[LikesTask - 1] = {"ALL_LikeCount", dish};
    all[ItemsTask - 1] = {"ALL_PlateCount", crowd};
    all[InstantCookTask - 1] = {"InstantCookCount", boosterUses};
    all[DoubleCoinTask - 1] = {"DoubleCoinCount", boosterUses};
    all[UltraCookerTask - 1] = {"UltraCookerCount", boosterUses};
    return all;
}

std::string claimedKey(int number) { return format("TaskClaimCount%d", number); }  // stages that have been paid
std::string completedKey(int number) { return format("isTaskDone%d", number); }    // a stage waits to be announced
std::string announcedKey(int number) { return format("Alert_Open%d", number); }

}  // namespace

// The sizes add up: for `dish`, stage 1 ends at 400, stage 2 at 400 + 500 = 900 and stage 3 at
// 1500.
int Task::goal(int stage) const {
    int sum = 0;
    for (int each = 0; each < stage; ++each) sum += sizes.at(each);
    return sum;
}

const Task& task(int number) {
    static const std::array<Task, TaskCount> all = makeTasks();
    return all.at(number - 1);
}

TaskStage taskStage(int number) {
    const Task& counted = task(number);
    const int claimed = saved().getIntWithin(claimedKey(number), 0, 3);
    // Without this return, sizes.at(3) would throw below. Giving the last size twice makes
    // percent() 100.
    if (claimed == 3) return {claimed, counted.sizes.back(), counted.sizes.back()};
    const int size = counted.sizes.at(claimed);
    const int before = counted.goal(claimed);
    // The counter does not restart between stages, so the earlier goal is subtracted: a `dish`
    // counter of 650 with one claimed stage gives 650 - 400 = 250 of 500.
    return {claimed, size, saved().getIntWithin(counted.counter, before, before + size) - before};
}

void countForTask(int number) {
    const Task& counted = task(number);
    if (saved().getInt(counted.counter) >= counted.goal(3)) return;
    saved().transaction([&] {
        const int count = saved().addInt(counted.counter, 1);
        // The counter grows in steps of 1, so it meets each goal exactly and a test for equality
        // is enough.
        if (count != counted.goal(1) && count != counted.goal(2) && count != counted.goal(3)) return;
        saved().setBool(completedKey(number), true);
        saved().setBool(announcedKey(number), false);
    });
}

int completedTask() {
    for (int number = 1; number <= TaskCount; ++number)
        if (saved().getBool(completedKey(number)) && !saved().getBool(announcedKey(number))) return number;
    return 0;
}

void markAnnounced(int number) {
    saved().transaction([number] {
        saved().setBool(completedKey(number), false);
        saved().setBool(announcedKey(number), true);
    });
}

void markClaimed(int number) {
    saved().transaction([number] {
        saved().setBool(completedKey(number), false);
        saved().setBool(announcedKey(number), false);
        saved().setInt(claimedKey(number), taskStage(number).claimed + 1);
    });
}

void resetTasks() {
    for (int number = 1; number <= TaskCount; ++number) {
        saved().setInt(task(number).counter, 0);
        saved().setInt(claimedKey(number), 0);
        saved().setBool(completedKey(number), false);
        saved().setBool(announcedKey(number), false);
    }
}

}  // namespace game
