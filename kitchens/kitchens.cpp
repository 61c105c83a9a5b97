/*
 * Files a function for each listed record under its kitchen number; the scene is built when that
 * function is called, from a record that must still exist then.
 */
#include "kitchens/kitchens.h"

#include "core/screens.h"
#include "kitchens/burger/burger.h"
#include "kitchens/hotdog/hotdog.h"
#include "kitchens/kitchen.h"

namespace game {

const std::vector<const KitchenRecord*>& kitchenRecords() {
    static const std::vector<const KitchenRecord*> all{&Burger::record(), &Hotdog::record()};
    return all;
}

void registerKitchens() {
    for (const KitchenRecord* record : kitchenRecords()) {
        screens().kitchen[record->kitchenNo] = [record] { return Kitchen::createScene(*record); };
    }
}

}  // namespace game
