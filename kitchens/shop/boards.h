// The boards of a kitchenware shop. They show what an upgrade costs and improves, how many coins are missing, what an
// item earns at its top level, and when a locked item opens.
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
    Sprite* upgradeButton = nullptr;  // null on boards that sell nothing
};

std::unique_ptr<ShopBoard> upgradeBoard(const Stock& stock, const ShopItem& item);
std::unique_ptr<ShopBoard> shortfallBoard(const Stock& stock, const ShopItem& item);
std::unique_ptr<ShopBoard> topLevelBoard(const ShopItem& item);
std::unique_ptr<ShopBoard> lockedBoard(int opensAtLevel);

}  // namespace game
