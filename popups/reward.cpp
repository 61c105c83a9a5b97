/*
 * Gives each kind of reward its picture, its short text, the place it flies to and its effect on
 * what the player owns.
 */
#include "popups/reward.h"

#include "core/economy.h"
#include "engine/text_format.h"

namespace game {

std::string Reward::icon() const {
    switch (kind) {
        case Kind::Coins: return format("coin_icon_%d.png", state().WorldNo);
        case Kind::Diamonds: return "diamond_icon.png";
        case Kind::InfiniteLife: return "heart_icon.png";
        case Kind::Booster: break;
    }
    return booster == DoubleCoin ? format("booste2_icon_%d.png", state().WorldNo)
                                 : format("booster%d_icon.png", booster);
}

std::string Reward::text() const {
    // 9 diamonds read "X9", but 10 read "10".
    if (kind == Kind::Diamonds && amount >= 10) return format("%d", amount);  // in the last gift box
    if (kind != Kind::InfiniteLife) return format("X%d", amount);
    // The division drops minutes beyond a full hour: 30 gives "30 M", 60 gives "1 H", 120 gives "2
    // H".
    return amount < 60 ? format("%d M", amount) : format("%d H", amount / 60);
}

Point Reward::place() const {
    switch (kind) {
        case Kind::Coins: return onScreen(412, 744);
        case Kind::Diamonds: return onScreen(644, 744);
        case Kind::InfiniteLife: return onScreen(230, 744);
        case Kind::Booster: break;
    }
    return onScreen(1000, 50);
}

void Reward::give() const {
    switch (kind) {
        case Kind::Coins:
            addCoins(amount);
            // Added rather than assigned, so that several rewards given in a row all count.
            state().CoinAddNo += amount;
            break;
        case Kind::Diamonds:
            addDiamonds(amount);
            state().DiamonAddNo += amount;
            // A caller that wants another value must set it after give(), as the task list does.
            state().Delay_Value = 1;
            break;
        case Kind::InfiniteLife: addInfiniteLife(amount); break;
        case Kind::Booster: addBooster(booster, amount); break;
    }
}

}  // namespace game
