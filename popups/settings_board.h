// Switches the music and lets the player write to us.
#pragma once

#include "popups/board.h"

namespace game {

class SettingsBoard final : public Board {
public:
    using Board::Board;
    void build() override;

private:
    void followSetting();

    Sprite* musicButton_ = nullptr;
};

}  // namespace game
