// Coins and diamonds in the header. What pop-ups hand over is booked at once; it is shown when it arrives, and so is
// the money of a won stage, which the player owns already.
#pragma once

#include "core/engine_names.h"
#include "engine/node.h"

namespace game {

class MoneySign final : public Node {
public:
    MoneySign();  // in the pixels of the header's board

    void showRewards();  // those on their way; every frame
    void showDiamonds();

private:
    Label* coins_;
    Label* diamonds_;
};

}  // namespace game
