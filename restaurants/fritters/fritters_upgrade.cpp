/*
 * Lists the goods of the fritters shop and opens its scene; the list is made once and reused.
 */
#include "kitchens/shop/shop.h"
#include "kitchens/shop/usual_goods.h"
#include "restaurants/fritters/fritters.h"

namespace game {

// The coins repeat what the ingredients in fritters.cpp yield, so a change belongs in both. The
// second list of places covers Veggies, ketchup, Fryer and Churros, in row order, and skips Sopa
// de lima. Empty braces in the Plate row hold the place of the coins, so that the numbers after
// them reach the right fields.
std::unique_ptr<Scene> Fritters_Upgrade::createScene() {
    // name, prices, place, coins per serving
    static const ShopCatalogue catalogue = usualShop(10,
                                                     {{"Plate", {1600, 3200}, {281, 592}, {}, 32, 35},
                                                      {"Pan", {1600, 3200}, {521, 588}},
                                                      {"Soup Pot", {2000, 4000}, {754, 573}},
                                                      {"Fritter batter", {5400, 10800}, {281, 342}, {26, 30, 34}},
                                                      {"Veggies", {4500, 9000}, {521, 348}, {18, 20, 22}},
                                                      {"Sopa de lima", {2800, 5600}, {754, 343}, {22, 26, 30}, 33},
                                                      {"ketchup", {5300, 10600}, {281, 117}, {20, 22, 24}},
                                                      {"Fryer", {4800, 9600}, {517, 122}},
                                                      {"Churros", {5300, 10600}, {754, 110}, {26, 30, 34}}},
                                                     {{521, 388}, {281, 157}, {517, 164}, {754, 165}});
    return KitchenwareShop::createScene(catalogue);
}

}  // namespace game
