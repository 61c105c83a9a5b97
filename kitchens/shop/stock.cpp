/*
 * Works out the state of the goods from saved values and the catalogue, and carries out purchases.
 * Nothing about levels is cached, so each question reads the saved level again and sees a purchase
 * at once. The exception is tooExpensive_, which is filled on entry and stays the same for the
 * visit.
 */
#include "kitchens/shop/stock.h"

#include <algorithm>

#include "core/economy.h"
#include "core/game_state.h"
#include "core/progress.h"
#include "engine/saved_values.h"
#include "engine/text_format.h"

namespace game {
namespace {

constexpr int coinsPerDiamond = 5;
constexpr int pointerLevel = 3;  // at this level the start board sends the player to the shop for the first time

}  // namespace

// With 60 coins, a price of 100 gives 60 coins and 40 / 5 = 8 diamonds. A price of 0 counts as
// payable in coins.
Payment paymentOf(int price) {
    const int coins = std::min(price, state().TotalCoin);
    const int diamonds = (price - coins) / coinsPerDiamond;
    return {coins, diamonds, coins == price, diamonds <= state().TotalDiamond};
}

Stock::Stock(const ShopCatalogue& catalogue) : catalogue_(catalogue) {
    if (!catalogue.onlyAffordableAtEntry) return;
    for (const ShopItem& item : items()) {
        if (!paymentOf(price(item)).inCoins) tooExpensive_.insert(&item);
    }
}

int Stock::openLevel() const {
    return saved().getIntWithin(format("WhichLevel%d_%d", owner().world(), owner().number()), 1, lastLevel);
}

std::string Stock::key(const ShopItem& item) const { return owner().key(item.level); }
std::string Stock::pointerKey() const { return format("isUpgradeJuicerIndication%d", owner().world()); }

int Stock::lockLevel(const ShopItem& item) const { return item.lock ? catalogue_.lockLevels.at(item.lock - 1) : 0; }

int Stock::level(const ShopItem& item) const {
    return saved().getIntWithin(key(item), item.firstLevel(), item.topLevel());
}
// Makes levels comparable between kinds: a cooker starts at level 2, so its level 3 is step 2 and
// its next price is prices[1].
int Stock::step(const ShopItem& item) const { return level(item) - item.firstLevel() + 1; }
int Stock::price(const ShopItem& item) const { return atTop(item) ? 0 : item.prices.at(step(item) - 1); }

std::string Stock::picture(const ShopItem& item) const {
    // The number comes from the item's position in memory, so the item must be an element of the
    // catalogue's list and not a copy.
    const int number = static_cast<int>(&item - catalogue_.items.data()) + 1;
    return shopFile(format("%s_upgrade%d_%d.png", owner().picturePrefix, number, step(item)));
}

bool Stock::recommended(const ShopItem& item) const {
    // The test for the top level has to come first, as step 3 has no entry in recommendedFrom.
    return !atTop(item) && !restaurantFinished() && openLevel() >= item.recommendedFrom.at(step(item) - 1);
}

bool Stock::pointsAtDrinkMachine() const {
    if (!catalogue_.pointer || state().LevelNumber != pointerLevel || saved().getBool(pointerKey())) return false;
    return std::ranges::any_of(items(), [this](const ShopItem& item) {
        return item.kind == ShopItem::DrinkMachine && !atTop(item) && paymentOf(price(item)).inCoins;
    });
}

void Stock::giveSideMachine() {
    const int from = catalogue_.sideMachineFrom ? catalogue_.sideMachineFrom : catalogue_.lockLevels.back();
    // Writes only over a 0, so a level that the player already has is kept.
    if (openLevel() >= from && saved().getInt(owner().sideKey()) == 0) {
        saved().setInt(owner().sideKey(), 1);
    }
}

// Asking also marks the lock as seen, so a second call for it returns false.
bool Stock::reveal(int lock) {
    const std::string seen = owner().key(format("UnlockItem%d", lock));
    if (openLevel() < catalogue_.lockLevels.at(lock - 1) || saved().getInt(seen) != 0) return false;
    saved().setInt(seen, 1);
    return true;
}

void Stock::buy(const ShopItem& item) {
    const Payment payment = paymentOf(price(item));
    // The price at the top level is 0 and thus payable, so the level has to be tested as well.
    if (atTop(item) || !payment.possible) return;
    saved().transaction([&] {
        addCoins(-payment.coins);
        addDiamonds(-payment.diamonds);
        saved().setInt(key(item), level(item) + 1);
        if (catalogue_.pointer && item.kind == ShopItem::DrinkMachine) saved().setBool(pointerKey(), true);
    });
}

}  // namespace game
