/*
 * Fills a catalogue of kitchenware and food once and hands it to the shared shop screen, which
 * makes the scene from it.
 */
#include "kitchens/shop/shop.h"
#include "kitchens/shop/usual_goods.h"
#include "restaurants/waffle/waffle.h"

namespace game {

// The catalogue is static: the first call builds it and later calls reuse it. Each second price is
// twice the first. The six points at the end have a y 40 larger than the places of the last six
// goods, such as {514, 381} for {514, 341}, so move both together.
std::unique_ptr<Scene> Waffle_Upgrade::createScene() {
    // name, prices, place, coins per serving
    static const ShopCatalogue catalogue =
        usualShop(5,
                  {{"Plate", {1600, 3200}, {163, 590}, {}, 32},
                   {"Waffle Maker", {1600, 3200}, {398, 582}},
                   {"Milkshake Machine", {2000, 4000}, {636, 590}},
                   {"Milk Shake", {2800, 5600}, {870, 586}, {22, 26, 30}},
                   {"Waffle Better", {5400, 10800}, {279, 340}, {26, 30, 34}},
                   {"Chocolate Syrup", {4500, 9000}, {514, 341}, {18, 20, 22}},
                   {"Strawberry Syrup", {5300, 10600}, {751, 340}, {20, 22, 24}},
                   {"Banana", {6100, 12200}, {160, 111}, {22, 24, 26}},
                   {"Whipped Cream", {6900, 13800}, {399, 117}, {24, 26, 28}},
                   {"Oven", {4800, 9600}, {634, 120}},
                   {"Key Lime Pie", {5300, 10600}, {880, 121}, {26, 30, 34}}},
                  {{514, 381}, {751, 380}, {160, 151}, {399, 157}, {634, 160}, {880, 161}});
    return KitchenwareShop::createScene(catalogue);
}

}  // namespace game
