#include "core/screens.h"

#include "core/game_state.h"

namespace game {

namespace {

template <class Makers>
bool openScreenOf(int number, const Makers& makers) {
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

bool openKitchen() { return openScreenOf(kitchenNo(), screens().kitchen); }
bool openShop() { return openScreenOf(kitchenNo(), screens().shop); }
bool openMap() { return openScreenOf(state().WorldNo, screens().map); }

}  // namespace game
