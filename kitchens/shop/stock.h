// The state of a shop's goods: which are locked, their levels and prices, and the purchase itself. The shop's screen
// and boards read it.
#pragma once

#include <set>

#include "core/restaurant.h"
#include "kitchens/shop/catalogue.h"

namespace game {

// How a price is paid: with the coins of the current world and, if they are not enough, one diamond for every five
// missing coins.
struct Payment {
    int coins;
    int diamonds;
    bool inCoins;  // no diamonds are needed
    bool possible;
};
Payment paymentOf(int price);

class Stock {
public:
    explicit Stock(const ShopCatalogue& catalogue);

    const std::vector<ShopItem>& items() const { return catalogue_.items; }
    int lockLevel(const ShopItem& item) const;  // level of the restaurant from which it is for sale
    bool locked(const ShopItem& item) const { return openLevel() < lockLevel(item); }
    int level(const ShopItem& item) const;
    int step(const ShopItem& item) const;  // 1 to 3; 3 is the top level
    bool tooExpensive(const ShopItem& item) const { return tooExpensive_.contains(&item); }  // during this visit
    bool atTop(const ShopItem& item) const { return level(item) == item.topLevel(); }
    int price(const ShopItem& item) const;  // of the next upgrade; 0 at the top level
    std::string picture(const ShopItem& item) const;
    bool recommended(const ShopItem& item) const;
    bool pointsAtDrinkMachine() const;  // false without enough coins: the player can't leave before buying

    void giveSideMachine();  // for free, if the player has reached its level
    bool reveal(int lock);   // returns true only once: when the player first sees that the lock is open
    void buy(const ShopItem& item);

private:
    int openLevel() const;
    std::string key(const ShopItem& item) const;
    std::string pointerKey() const;
    const Restaurant& owner() const { return restaurant(catalogue_.kitchenNo); }

    const ShopCatalogue& catalogue_;
    std::set<const ShopItem*> tooExpensive_;
};

}  // namespace game
