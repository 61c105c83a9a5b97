/*
 * Builds the chuck steak shop from a short list of goods, which usualShop() completes into a
 * catalogue for the shared shop scene.
 */
#include "kitchens/shop/shop.h"
#include "kitchens/shop/usual_goods.h"
#include "restaurants/chuck_steak/chuck_steak.h"

namespace game {

// Rows without coins are equipment; the others give the coins for levels 1 to 3, which must equal
// the prices in the kitchen's record. The four points at the end belong, by their x, to Green
// Beans, Meshed Potato, Icecream Container and Icecream Cone, in that order.
std::unique_ptr<Scene> ChuckSteak_Upgrade::createScene() {
    // name, prices, place, coins per serving
    static const ShopCatalogue catalogue = usualShop(12,
                                                     {{"Plate", {1000, 2000}, {281, 592}, {}, 32, 35},
                                                      {"Pan", {1000, 2000}, {521, 591}},
                                                      {"Soup Pot", {800, 1600}, {754, 573}},
                                                      {"Meat", {4200, 8400}, {281, 346}, {14, 18, 22}},
                                                      {"Green Beans", {1900, 3800}, {521, 340}, {9, 11, 13}},
                                                      {"Pumpkin Soup", {1300, 2600}, {754, 354}, {11, 15, 19}, 33},
                                                      {"Meshed Potato", {2900, 5800}, {281, 117}, {11, 13, 15}},
                                                      {"Icecream Container", {3300, 6600}, {517, 119}},
                                                      {"Icecream Cone", {3800, 7600}, {754, 131}, {14, 18, 22}}},
                                                     {{521, 388}, {281, 162}, {517, 162}, {754, 162}});
    // The catalogue is static, so it is built at the first visit and still exists after this
    // function returns.
    return KitchenwareShop::createScene(catalogue);
}

}  // namespace game
