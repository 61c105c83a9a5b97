// A reward from a board outside the kitchen: coins, diamonds, a booster, or minutes of infinite life.
#pragma once

#include <string>

#include "core/boosters.h"
#include "core/game_state.h"

namespace game {

struct Reward {
    enum class Kind { Coins, Diamonds, Booster, InfiniteLife };

    Kind kind;
    int amount;  // for InfiniteLife: minutes
    int booster = NoBooster;

    std::string icon() const;  // picture name; coins and the coin booster look different in each world
    std::string text() const;  // "X40", "10 M"
    Point place() const;       // position of its counter or button on the screen
    void give() const;         // saved at once; the header counts coins and diamonds when they arrive
};

constexpr Reward coins(int amount) { return {Reward::Kind::Coins, amount}; }
constexpr Reward diamonds(int amount) { return {Reward::Kind::Diamonds, amount}; }
constexpr Reward oneBooster(int booster) { return {Reward::Kind::Booster, 1, booster}; }
constexpr Reward minutesOfLife(int minutes) { return {Reward::Kind::InfiniteLife, minutes}; }

}  // namespace game
