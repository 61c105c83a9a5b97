/*
 * Shows the coins and diamonds minus the amounts that are still pending in the game state.
 * showRewards() finds a pending amount or flag, clears it and schedules an update of the label for
 * the moment of arrival. The new text is worked out only then, from the state at that time.
 */
#include "screens/money_sign.h"

#include <utility>

#include "core/game_state.h"
#include "core/progress.h"
#include "engine/pictures.h"
#include "engine/text_format.h"
#include "screens/screen.h"

namespace game {
namespace {

std::string number(int value) { return format("%d", value); }

// What the header shows: without the rewards that are still on their way from a pop-up or a won stage.
int coinsShown() {
    const GameState& s = state();
    // With 500 coins, 50 of them pending from a pop-up and 30 from a won stage, the header shows
    // 420.
    return s.TotalCoin - s.CoinAddNo - (s.isLevelDone ? s.TotalLocalCoin : 0);
}
int diamondsShown() {
    const GameState& s = state();
    return s.TotalDiamond - s.DiamonAddNo - (s.isLevelDone ? stageDiamonds() : 0);
}

void showAmount(Label* label, int (*amount)(), float afterSeconds) {
    label->run(sequence(wait(afterSeconds), call([label, amount] {
                            // `amount` is a function and not a value, so changes made during the
                            // wait are counted too.
                            label->text = number(amount());
                            sparkle(label, label->centre());
                        })));
}

}  // namespace

MoneySign::MoneySign() {
    addSprite(format("header_board_coin_%d.png", state().WorldNo), {268, 37});
    coins_ = addLabel(number(coinsShown()), headerText(30), {353, 38});
    diamonds_ = addLabel(number(diamondsShown()), headerText(30), {580, 38});
}

void MoneySign::showRewards() {
    GameState& s = state();
    const auto delay = static_cast<float>(s.Delay_Value);
    // The exchange reads and clears in one step. As this runs every frame, an amount left standing
    // would start a new update each time.
    if (std::exchange(s.CoinAddNo, 0) > 0) showAmount(coins_, coinsShown, 1);
    if (std::exchange(s.isCoinAddFromLevel, false)) showAmount(coins_, coinsShown, delay);
    if (std::exchange(s.DiamonAddNo, 0) > 0) {
        showAmount(diamonds_, diamondsShown, delay);
        run(sequence(wait(delay), playSound("particle.mp3")));
    }
    if (std::exchange(s.isDiamondAddFromLevel, false)) showAmount(diamonds_, diamondsShown, delay);
}

void MoneySign::showDiamonds() { diamonds_->text = number(diamondsShown()); }

}  // namespace game
