// Coins and diamonds in the header. The player owns them as soon as they are paid; the header counts them when they
// have flown there.
#pragma once

#include "core/engine_names.h"
#include "engine/node.h"

namespace game {

class MoneySign final : public Node {
public:
    MoneySign();  // positions its parts in the pixels of the header's board

    void showRewards();  // call it every frame; counts rewards when they arrive
    void showDiamonds();

private:
    Label* coins_;
    Label* diamonds_;
};

}  // namespace game
