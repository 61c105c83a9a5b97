#include "core/screens.h"

#include "core/game_state.h"

namespace game {

Screens& screens() {
    static Screens shared;
    return shared;
}

bool openScreen(const Screens::Maker& maker, float fadeSeconds) {
    if (!maker) return false;
    director().replace(fadeSeconds, maker);
    return true;
}

bool openKitchen() { return openScreen(screens().kitchen.at(kitchenNo())); }
bool openShop() { return openScreen(screens().shop.at(kitchenNo())); }
bool openMap() { return openScreen(screens().map.at(state().WorldNo)); }

}  // namespace game
