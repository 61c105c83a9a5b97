// Most shops sell the same kinds of goods in the same order, recommended and unlocked at the same levels: eleven where
// dishes take four toppings, nine where they take two and need no base. Such a shop tells only what is its own.
#pragma once

#include "kitchens/shop/catalogue.h"

namespace game {

struct Good {
    std::string name;
    std::array<int, 2> prices;
    Point place;         // on the shelves
    ShownCoins coins{};  // of what is eaten and drunk
    float titleSize = 35;
    float topTitleSize = titleSize;
};

// Plates, cooker, drink machine, (of eleven: drink,) main dish, topping 1, (of nine: drink,) the other toppings, side
// machine, side item. The boxes stand before what is locked, in the same order.
ShopCatalogue usualShop(int kitchenNo, const std::vector<Good>& goods, const std::vector<Point>& boxes);

}  // namespace game
