/*
 * Lists the goods of the donut kitchenware shop and opens the shop scene with them. The catalogue
 * is built on the first call and kept, so later visits reuse it.
 */
#include "kitchens/shop/shop.h"
#include "kitchens/shop/usual_goods.h"
#include "restaurants/donut/donut.h"

namespace game {

// Two prices go with three coin values, one per level. The closing list holds places for the last
// six rows, in row order and 40 higher in y: Grape Cream at {514, 340} has {514, 380}. Move both
// together.
std::unique_ptr<Scene> Donut_Upgrade::createScene() {
    // name, prices, place, coins per serving
    static const ShopCatalogue catalogue =
        usualShop(3,
                  {{"Plate", {1200, 2400}, {163, 580}, {}, 32},
                   {"Fryer", {1200, 2400}, {398, 580}},
                   {"Juicer", {1000, 2000}, {636, 600}},
                   {"Fruit Juice", {1800, 3600}, {870, 586}, {14, 18, 22}},
                   {"Donut", {4200, 8400}, {279, 335}, {18, 22, 26}},
                   {"Grape Cream", {2900, 5800}, {514, 340}, {12, 14, 16}},
                   {"Chocolate Cream", {3700, 7400}, {751, 333}, {14, 16, 18}},
                   {"Fruit", {4500, 9000}, {160, 110}, {16, 18, 20}},
                   {"Sprinkles", {5300, 10600}, {399, 110}, {18, 20, 22}},
                   {"Fryer", {3800, 7600}, {634, 124}},
                   {"Chips", {4300, 8600}, {880, 120}, {18, 22, 26}}},
                  {{514, 380}, {751, 373}, {160, 150}, {399, 150}, {634, 164}, {880, 160}});
    return KitchenwareShop::createScene(catalogue);
}

}  // namespace game
