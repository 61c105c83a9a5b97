/*
 * Builds the burrito shop from a short list of goods, which usualShop() completes into a
 * catalogue.
 */
#include "kitchens/shop/shop.h"
#include "kitchens/shop/usual_goods.h"
#include "restaurants/burrito/burrito.h"

namespace game {

// The rows carry neither a kind nor a saved key, so keep their order. The four points at the end
// share their x with Onion Dip, Salsa Dip, Icecream Maker and Icecream Roll, and must move with
// them.
std::unique_ptr<Scene> Burrito_Upgrade::createScene() {
    // name, prices, place, coins per serving
    static const ShopCatalogue catalogue =
        usualShop(8,
                  {{"Plate", {1200, 2400}, {281, 592}, {}, 32, 35},
                   {"Pan", {1200, 2400}, {521, 588}},
                   {"Juicer", {1000, 2000}, {754, 591}},
                   {"Tortilla and Mix Food", {4200, 8400}, {281, 362}, {18, 22, 26}, 32},
                   {"Onion Dip", {2900, 5800}, {521, 348}, {12, 14, 16}},
                   {"Guava Juice", {1800, 3600}, {754, 363}, {14, 18, 22}},
                   {"Salsa Dip", {3700, 7400}, {281, 117}, {14, 16, 18}},
                   {"Icecream Maker", {3800, 7600}, {517, 127}},
                   {"Icecream Roll", {4300, 8600}, {754, 125}, {18, 22, 26}}},
                  {{521, 388}, {281, 157}, {517, 164}, {754, 165}});
    return KitchenwareShop::createScene(catalogue);
}

}  // namespace game
