/*
 * Builds the catalogue of the duck confit shop once, on the first visit, and opens the shop scene
 * with it.
 */
#include "kitchens/shop/shop.h"
#include "kitchens/shop/usual_goods.h"
#include "restaurants/duck_confit/duck_confit.h"

namespace game {
namespace {

// The closing list gives second places to Fried Potato, Red Cabbage, Oven and Croissant, in row
// order; Milkshake stands among these rows but has none. Fried Potato at {521, 348} has {521,
// 388}.
ShopCatalogue duckConfitShop() {
    // name, prices, place, coins per serving
    ShopCatalogue shop = usualShop(15,
                                   {{"Plate", {1600, 3200}, {281, 592}, {}, 32, 35},
                                    {"Pan", {1600, 3200}, {521, 588}},
                                    {"MilkShake Machine", {2000, 4000}, {754, 593}},
                                    {"Duck Confit", {5400, 10800}, {281, 342}, {26, 30, 34}},
                                    {"Fried Potato", {4500, 9000}, {521, 348}, {18, 20, 22}},
                                    {"Milkshake", {2800, 5600}, {754, 360}, {22, 26, 30}, 33},
                                    {"Red Cabbage", {5300, 10600}, {281, 117}, {20, 22, 24}},
                                    {"Oven", {4800, 9600}, {517, 122}},
                                    {"Croissant", {5300, 10600}, {754, 110}, {26, 30, 34}}},
                                   {{521, 388}, {281, 157}, {517, 164}, {754, 165}});
    // Set after usualShop() returns, which is why a function builds the catalogue before it
    // becomes const.
    shop.onlyAffordableAtEntry = true;
    return shop;
}

}  // namespace

std::unique_ptr<Scene> DuckConfit_Upgrade::createScene() {
    static const ShopCatalogue catalogue = duckConfitShop();
    return KitchenwareShop::createScene(catalogue);
}

}  // namespace game
