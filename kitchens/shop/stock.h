// The goods of one shop as they stand: which are locked, at which level each is, what the next one costs, and the
// purchase itself. The shop's screen and its boards show what they learn here.
#pragma once

#include <set>

#include "core/restaurant.h"
#include "kitchens/shop/catalogue.h"

namespace game {

// All the coins that the world has, up to the price, and a diamond for each five coins that are missing.
struct Payment {
    int coins;
    int diamonds;
    bool inCoins;  // the coins alone suffice
    bool possible;
};
Payment paymentOf(int price);

class Stock {
public:
    explicit Stock(const ShopCatalogue& catalogue);  // as the player enters

    const std::vector<ShopItem>& items() const { return catalogue_.items; }
    int lockLevel(const ShopItem& item) const;  // the open level from which it is for sale
    bool locked(const ShopItem& item) const { return openLevel() < lockLevel(item); }
    int level(const ShopItem& item) const;
    int step(const ShopItem& item) const;                                          // 1 at its first level, 3 at its top
    bool tooDear(const ShopItem& item) const { return tooDear_.contains(&item); }  // for this visit
    bool atTop(const ShopItem& item) const { return level(item) == item.topLevel(); }
    int price(const ShopItem& item) const;  // of the next level; 0 at the top
    std::string picture(const ShopItem& item) const;
    bool recommended(const ShopItem& item) const;
    bool pointsAtDrinkMachine() const;  // only while it can be bought with coins, so that nobody is held here

    void giveSideMachine();  // once its level is open
    bool reveal(int lock);   // true the first time that an open lock is seen
    void buy(const ShopItem& item);

private:
    int openLevel() const;
    std::string key(const ShopItem& item) const;
    std::string pointerKey() const;
    const Restaurant& owner() const { return restaurant(catalogue_.kitchenNo); }

    const ShopCatalogue& catalogue_;
    std::set<const ShopItem*> tooDear_;
};

}  // namespace game
