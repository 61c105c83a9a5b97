/*
 * Builds the kitchenware shop of kitchen 13 from a catalogue of nine goods and passes it to the
 * shop scene common to the restaurants.
 */
#include "kitchens/shop/shop.h"
#include "kitchens/shop/usual_goods.h"
#include "restaurants/snail/snail.h"

namespace game {

// The catalogue is static, so it is built on the first call and reused afterwards. Two prices lead
// through three levels: Snail costs 4200, then 8400, while its serving rises from 18 to 22 to 26
// coins. The four closing points follow the order of the goods they share an x with: Bread, Garlic
// Parsley, Oven and Creme Brulee.
std::unique_ptr<Scene> Snail_Upgrade::createScene() {
    // name, prices, place, coins per serving
    static const ShopCatalogue catalogue = usualShop(13,
                                                     {{"Plate", {1200, 2400}, {281, 592}, {}, 32, 35},
                                                      {"Escargot Pan", {1200, 2400}, {521, 588}},
                                                      {"Coffee Maker", {1000, 2000}, {754, 588}},
                                                      {"Snail", {4200, 8400}, {281, 350}, {18, 22, 26}},
                                                      {"Bread", {2900, 5800}, {521, 347}, {12, 14, 16}},
                                                      {"Coffee", {1800, 3600}, {754, 350}, {14, 18, 22}},
                                                      {"Garlic Parsley", {3700, 7400}, {281, 117}, {14, 16, 18}},
                                                      {"Oven", {3800, 7600}, {517, 114}},
                                                      {"Creme Brulee", {4300, 8600}, {754, 120}, {18, 22, 26}}},
                                                     {{521, 388}, {281, 157}, {517, 164}, {754, 165}});
    return KitchenwareShop::createScene(catalogue);
}

}  // namespace game
