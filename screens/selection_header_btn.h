// The strip of controls over the maps and the level screen: lives, coins and diamonds, a menu, and the buttons of
// tasks, videos, invitation and gift box. It puts these parts together, opens their pop-ups on itself, and updates the
// parts in every frame.
#pragma once

#include <string>

#include "core/game_state.h"
#include "engine/layer.h"
#include "screens/tap_buttons.h"

namespace game {

class HeaderMenu;
class LifeSign;
class MoneySign;

class Selection_Header_Btn final : public Layer {
public:
    static constexpr int zOrder = 99;  // on its screen

    Selection_Header_Btn();

    bool alertUp() const;  // a pop-up is open here or on the screen that this lies on

    bool onTouchesBegan(Point at) override;
    void onTouchesEnded(Point at) override;

private:
    void addBoard();
    void addRewardButton(const std::string& figure, Point at, AlertKind opens);
    void open(AlertKind kind);

    void checkSchedule();
    bool openDailyBonus();
    bool openLifeAlert();

    TapButtons buttons_;
    MoneySign* money_ = nullptr;
    LifeSign* lives_ = nullptr;
    HeaderMenu* menu_ = nullptr;
};

}  // namespace game
