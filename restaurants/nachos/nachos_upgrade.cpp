/*
 * Builds the goods list of the nachos restaurant's shop and opens the shop scene with it. The list
 * is made on the first call and then kept until the program ends, so later visits to the shop use
 * the same one.
 */
#include "kitchens/shop/shop.h"
#include "kitchens/shop/usual_goods.h"
#include "restaurants/nachos/nachos.h"

namespace game {

// The points in the last braces have the x of Mint Dip, Chilli Dip, Elote Griller and Elote, in
// that order, so a good and its point should be moved together. Plate earns no coins, but its
// empty braces must stay: they hold the position, so that 32 lands in the field after the coins.
std::unique_ptr<Scene> Nachos_Upgrade::createScene() {
    // name, prices, place, coins per serving
    static const ShopCatalogue catalogue = usualShop(6,
                                                     {{"Plate", {800, 1600}, {281, 592}, {}, 32},
                                                      {"Nachos Fryer", {800, 1600}, {521, 588}},
                                                      {"Aguas Frescas Dispenser", {600, 1200}, {754, 591}, {}, 28},
                                                      {"Tortilla Chips", {3600, 7200}, {281, 342}, {10, 14, 18}},
                                                      {"Mint Dip", {1300, 2600}, {521, 348}, {6, 8, 10}},
                                                      {"Aguas Frescas", {800, 1600}, {754, 363}, {8, 12, 16}},
                                                      {"Chilli Dip", {2100, 4200}, {281, 117}, {8, 10, 12}},
                                                      {"Elote Griller", {2800, 5600}, {517, 127}},
                                                      {"Elote", {3300, 6600}, {754, 108}, {{14, 18}, {14, 18}, 18}}},
                                                     {{521, 388}, {281, 157}, {517, 164}, {754, 148}});
    return KitchenwareShop::createScene(catalogue);
}

}  // namespace game
