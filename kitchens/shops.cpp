/*
 * Puts the scene functions of two shops into the shared screens' table, under their numbers.
 */
#include "kitchens/shops.h"

#include "core/screens.h"
#include "kitchens/burger/burger_upgrade.h"
#include "kitchens/hotdog/hotdog_upgrade.h"

namespace game {

void registerShops() {
    screens().shop[1] = Burger_Upgrade::createScene;
    screens().shop[2] = Hotdog_Upgrade::createScene;
}

}  // namespace game
