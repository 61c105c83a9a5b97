/*
 * Builds the kitchenware shop of the steak tartare kitchen from a catalogue of nine goods, under
 * the same kitchen number, 14, as its record.
 */
#include "kitchens/shop/shop.h"
#include "kitchens/shop/usual_goods.h"
#include "restaurants/steak_tartare/steak_tartare.h"

namespace game {

// Coins must agree with the record's ingredients: Garlic soup shows 18, 22 and 26 for {Drink, 18,
// 4}, and reaching the last costs 2300 and then 4600. Goods such as Chopper that earn nothing
// themselves end after their place. The four closing points belong to Egg, French Fries, Chopper
// and Salad, matched by x and in that order.
std::unique_ptr<Scene> SteakTartare_Upgrade::createScene() {
    // name, prices, place, coins per serving
    static const ShopCatalogue catalogue = usualShop(14,
                                                     {{"Plate", {1400, 2800}, {281, 592}, {}, 32, 35},
                                                      {"Chopping Board", {1400, 2800}, {521, 580}},
                                                      {"Soup Pan", {1800, 3600}, {754, 574}},
                                                      {"Beef", {4800, 9600}, {281, 350}, {22, 26, 30}},
                                                      {"Egg", {3700, 7400}, {521, 354}, {15, 17, 19}},
                                                      {"Garlic soup", {2300, 4600}, {754, 340}, {18, 22, 26}, 33},
                                                      {"French Fries", {4500, 9000}, {281, 112}, {17, 19, 21}},
                                                      {"Chopper", {4300, 8600}, {517, 129}},
                                                      {"Salad", {4800, 9600}, {754, 110}, {22, 26, 30}}},
                                                     {{521, 388}, {281, 157}, {517, 164}, {754, 165}});
    return KitchenwareShop::createScene(catalogue);
}

}  // namespace game
