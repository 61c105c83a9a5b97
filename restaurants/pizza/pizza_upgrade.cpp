/*
 * Builds the goods list of the pizza restaurant's shop once and opens the shop scene with it.
 */
#include "kitchens/shop/shop.h"
#include "kitchens/shop/usual_goods.h"
#include "restaurants/pizza/pizza.h"

namespace game {

// The coins are written here separately from the kitchen's record. Pizza Bread is listed with 22,
// 26 and 30, while {Main, 18, 4} in the record gives 18, 22 and 26, so a new price in one place
// does not reach the other.
std::unique_ptr<Scene> Pizza_Upgrade::createScene() {
    // name, prices, place, coins per serving; they are more than the kitchen pays
    static const ShopCatalogue catalogue =
        usualShop(9,
                  {{"Plate", {1400, 2800}, {281, 592}, {}, 32, 35},
                   {"Pizza Oven", {1400, 2800}, {521, 588}},
                   {"Stove", {1800, 3600}, {754, 572}},
                   {"Pizza Bread", {4800, 9600}, {281, 352}, {22, 26, 30}},
                   {"Veggies", {3700, 7400}, {521, 348}, {15, 17, 19}},
                   {"Corn Capsicum Soup", {2300, 4600}, {754, 343}, {18, 22, 26}, 33},
                   {"Meat", {4500, 9000}, {281, 117}, {17, 19, 21}},
                   {"Oven", {4300, 8600}, {517, 122}},
                   {"Dulce De Leche Sandwiches", {4800, 9600}, {754, 120}, {22, 26, 30}, 25}},
                  {{521, 388}, {281, 157}, {517, 164}, {754, 165}});
    return KitchenwareShop::createScene(catalogue);
}

}  // namespace game
