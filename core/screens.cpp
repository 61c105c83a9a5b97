/*
 * Keeps the shared set of screen makers and opens screens from it. The kitchen and shop functions
 * pick a maker by the current kitchen number and hand it to openScreen, which replaces the scene.
 */
#include "core/screens.h"

#include "core/game_state.h"
#include "engine/director.h"

namespace game {
namespace {

bool openOfRestaurant(const std::array<Screens::Maker, 16>& makers) {
    const int number = kitchenNo();
    // The range is tested before makers[number] is read. Slot 0 stays unused because kitchens
    // count from 1.
    return number > 0 && number < static_cast<int>(makers.size()) && openScreen(makers[number]);
}

}  // namespace

Screens& screens() {
    static Screens shared;
    return shared;
}

bool openScreen(const Screens::Maker& maker, float fadeSeconds) {
    if (!maker) return false;
    director().replace(fadeSeconds, maker);
    return true;
}

bool openKitchen() { return openOfRestaurant(screens().kitchen); }
bool openShop() { return openOfRestaurant(screens().shop); }

}  // namespace game
