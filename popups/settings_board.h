// Turns the music on and off, and opens an e-mail to the publisher.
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
