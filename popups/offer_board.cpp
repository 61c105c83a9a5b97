/*
 * Sells the continuation of a lost stage and writes the player's answer into the shared state.
 * Buying and declining each set one flag, picked by the alert's kind, and then remove the pop-up.
 * A video is only requested here.
 */
#include "popups/offer_board.h"

#include "core/economy.h"
#include "core/reward_video.h"
#include "popups/board_parts.h"
#include "popups/stage_icons.h"

namespace game {
namespace {

constexpr int priceInDiamonds = 50;

struct Answers {
    bool GameState::*bought;
    bool GameState::*declined;
};

// Pointers to members let buy() and closed() set the right flag without a switch of their own.
Answers answers(AlertKind kind) {
    switch (kind) {
        case AddCustomerAlert: return {&GameState::isCustomerAdd_UseDiamond, &GameState::isOutOfTime_Ch_Close};
        case AddTimeAlert: return {&GameState::isTimeFinish, &GameState::isOutOfTime_Ch_Close};
        default: return {&GameState::isGetChance, &GameState::isChance_Close};
    }
}

}  // namespace

void OfferBoard::build() {
    alert_.addButton("alert_customer_add_button1.png", {170, 71}, [this] { buy(); });
    alert_.addButton("alert_customer_add_button2.png", {410, 71}, [] { askForVideo(VideoPays::Offer); });
    shortageNote_ = addNote(&board_, "You don't have a enough diamond.", 20, {153, 160}, 3);
    if (alert_.kind() == ExtraChanceAlert) {  // the broken condition is forgiven, unless the offer is declined
        // Both flags are cleared but remembered, so a purchase leaves them false and closed() can
        // put them back.
        condition1Failed_ = std::exchange(state().isCondition1Fail, false);
        condition2Failed_ = std::exchange(state().isCondition2Fail, false);
    } else {
        addResult(&board_, {200, 195}, {318, 195});
    }
}

void OfferBoard::buy() {
    if (state().TotalDiamond < priceInDiamonds) return popUp(shortageNote_);
    addDiamonds(-priceInDiamonds);
    state().*answers(alert_.kind()).bought = true;
    alert_.remove();
}

void OfferBoard::closed() {
    // For the other kinds both members are still false, and the |= changes nothing.
    state().isCondition1Fail |= condition1Failed_;
    state().isCondition2Fail |= condition2Failed_;
    state().*answers(alert_.kind()).declined = true;
    alert_.remove();
}

}  // namespace game
