// What the boards around the game give away. Coins, diamonds and infinite life wait for the header, which books them;
// boosters go to the stock at once.
#pragma once

#include <string>

#include "core/game_state.h"

namespace game {

struct Reward {
    enum class Kind { Coins, Diamonds, Booster, InfiniteLife };

    Kind kind;
    int amount;  // minutes of infinite life
    int booster = NoBooster;

    std::string icon() const;  // as it looks in the current world
    std::string text() const;  // "X40", "10 M"
    Point place() const;       // on the screen, where the player keeps it
    void give() const;
};

constexpr Reward coins(int amount) { return {Reward::Kind::Coins, amount}; }
constexpr Reward diamonds(int amount) { return {Reward::Kind::Diamonds, amount}; }
constexpr Reward oneBooster(int booster) { return {Reward::Kind::Booster, 1, booster}; }
constexpr Reward minutesOfLife(int minutes) { return {Reward::Kind::InfiniteLife, minutes}; }

}  // namespace game
