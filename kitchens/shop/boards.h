// The boards of a kitchenware shop: what an upgrade brings and costs, what is missing for it, what an item earns at its
// top, and when a locked one opens. A board is made when it is opened, so it always tells how things stand.
#pragma once

#include <memory>

#include "core/engine_names.h"
#include "engine/pictures.h"
#include "kitchens/shop/stock.h"

namespace game {

class ShopBoard : public Sprite {
public:
    using Sprite::Sprite;

    Sprite* closeButton = nullptr;
    Sprite* upgradeButton = nullptr;  // none where nothing can be bought
};

std::unique_ptr<ShopBoard> upgradeBoard(const Stock& stock, const ShopItem& item);
std::unique_ptr<ShopBoard> shortfallBoard(const Stock& stock, const ShopItem& item);
std::unique_ptr<ShopBoard> topLevelBoard(const ShopItem& item);
std::unique_ptr<ShopBoard> lockedBoard(int opensAtLevel);

}  // namespace game
