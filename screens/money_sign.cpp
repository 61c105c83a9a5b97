#include "screens/money_sign.h"

#include <utility>

#include "core/economy.h"
#include "core/game_state.h"
#include "engine/pictures.h"
#include "engine/text_format.h"
#include "screens/screen.h"

namespace game {
namespace {

std::string number(int value) { return format("%d", value); }

// What a won stage has paid is not counted before it lands.
int coinsShown() { return state().TotalCoin - (state().isLevelDone ? state().TotalLocalCoin : 0); }
int diamondsShown() { return state().TotalDiamond - (state().isLevelDone ? state().SubLevelNumber : 0); }

void showAmount(Label* label, int (*amount)(), float afterSeconds) {
    label->run(sequence(wait(afterSeconds), call([label, amount] {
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
    if (s.CoinAddNo > 0) {
        addCoins(std::exchange(s.CoinAddNo, 0));
        showAmount(coins_, coinsShown, 1);
    }
    if (std::exchange(s.isCoinAddFromLevel, false)) showAmount(coins_, coinsShown, delay);
    if (s.DiamonAddNo > 0) {
        addDiamonds(std::exchange(s.DiamonAddNo, 0));
        showAmount(diamonds_, diamondsShown, delay);
        run(sequence(wait(delay), playSound("particle.mp3")));
    }
    if (std::exchange(s.isDiamondAddFromLevel, false)) showAmount(diamonds_, diamondsShown, delay);
}

void MoneySign::showDiamonds() { diamonds_->text = number(diamondsShown()); }

}  // namespace game
