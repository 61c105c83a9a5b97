// Most shops sell the same kinds of goods in the same order, and recommend and unlock them at the same levels.
// Restaurants with four toppings sell eleven goods; those with two toppings and no base sell nine. usualShop()
// creates their catalogues from what differs: names, prices and positions.
#pragma once

#include "kitchens/shop/catalogue.h"

namespace game {

struct Good {
    std::string name;
    std::array<int, 2> prices;
    Point place;         // on the shelves
    ShownCoins coins{};  // of food and drinks; empty for equipment
    float titleSize = 35;
    float topTitleSize = titleSize;
};

// Order of nine goods: plates, cooker, drink machine, main dish, topping 1, drink, topping 2, side machine, side item.
// Order of eleven: plates, cooker, drink machine, drink, main dish, toppings 1 to 4, side machine, side item.
// `boxes` are the positions of the boxes in front of the locked goods, in the same order.
ShopCatalogue usualShop(int kitchenNo, const std::vector<Good>& goods, const std::vector<Point>& boxes);

}  // namespace game
