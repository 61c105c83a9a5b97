/*
 * Builds the goods list of the pancake restaurant's shop once and opens the shop scene with it.
 * The list needs one change after usualShop() has made it, so a helper function prepares it before
 * it is stored as a constant.
 */
#include "kitchens/shop/shop.h"
#include "kitchens/shop/usual_goods.h"
#include "restaurants/pancake/pancake.h"

namespace game {
namespace {

// The points in the last braces have the x of the goods from Chocolate Sauce to Quiche Lorraine,
// leaving out none in between and keeping their order.
ShopCatalogue pancakeShop() {
    // name, prices, place, coins per serving
    ShopCatalogue shop = usualShop(11,
                                   {{"Plate", {800, 1600}, {163, 589}, {}, 32},
                                    {"Stove", {800, 1600}, {398, 570}},
                                    {"Wine Barrel", {600, 1200}, {636, 581}},
                                    {"Wine", {800, 1600}, {870, 579}, {8, 12, 16}},
                                    {"Pancake Better", {3600, 7200}, {279, 344}, {10, 14, 18}},
                                    {"Chocolate Sauce", {1300, 2600}, {514, 343}, {6, 8, 10}},
                                    {"Strawberry Sauce", {2100, 4200}, {751, 343}, {8, 10, 12}},
                                    {"Berris", {2900, 5800}, {160, 115}, {10, 12, 14}},
                                    {"Banana", {3700, 7400}, {399, 115}, {12, 14, 16}},
                                    {"Oven", {2800, 5600}, {634, 121}},
                                    {"Quiche Lorraine", {3300, 6600}, {880, 105}, {10, 14, 18}}},
                                   {{514, 385}, {751, 385}, {160, 161}, {399, 161}, {634, 161}, {880, 161}});
    // This number is separate from sideOpensAt in the kitchen's record, which is 17. Changing one
    // does not change the other.
    shop.sideMachineFrom = 15;
    return shop;
}

}  // namespace

std::unique_ptr<Scene> Pancake_Upgrade::createScene() {
    static const ShopCatalogue catalogue = pancakeShop();
    return KitchenwareShop::createScene(catalogue);
}

}  // namespace game
