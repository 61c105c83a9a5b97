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

void showAmount(Label* label, const int& total, float afterSeconds) {
    label->run(sequence(wait(afterSeconds), call([label, &total] {
                            label->text = number(total);
                            sparkle(label, label->centre());
                        })));
}

}  // namespace

MoneySign::MoneySign() {
    addSprite(format("header_board_coin_%d.png", state().WorldNo), {268, 37});
    coins_ = addLabel(number(state().TotalCoin), headerText(30), {353, 38});
    diamonds_ = addLabel(number(state().TotalDiamond), headerText(30), {580, 38});
}

void MoneySign::bookRewards() {
    GameState& s = state();
    const auto delay = static_cast<float>(s.Delay_Value);
    if (s.CoinAddNo > 0) {
        addCoins(std::exchange(s.CoinAddNo, 0));
        showAmount(coins_, s.TotalCoin, 1);
    }
    if (std::exchange(s.isCoinAddFromLevel, false)) showAmount(coins_, s.TotalCoin, delay);
    if (s.DiamonAddNo > 0 && !s.isVideoForLife) {
        addDiamonds(std::exchange(s.DiamonAddNo, 0));
        showAmount(diamonds_, s.TotalDiamond, delay);
        run(sequence(wait(delay), playSound("particle.mp3")));
    }
    if (std::exchange(s.isDiamondAddFromLevel, false)) showAmount(diamonds_, s.TotalDiamond, delay);
}

void MoneySign::showDiamonds() { diamonds_->text = number(state().TotalDiamond); }

}  // namespace game
