/*
 * Builds the kitchenware shop of the steak kitchen from a catalogue of eleven goods, using the
 * same kitchen number, 4, as the steak record.
 */
#include "kitchens/shop/shop.h"
#include "kitchens/shop/usual_goods.h"
#include "restaurants/steak/steak.h"

namespace game {

// The coins repeat what the record's ingredients pay, so change both together: Chimichurri Sauce
// shows 17, 19 and 21 for {17, 2}. Plate earns nothing, but its empty braces must stay so that 32
// lands in the field after the coins. The six closing points belong to the last six goods in
// order, each 40 away from its good in y.
std::unique_ptr<Scene> Steak_Upgrade::createScene() {
    // name, prices, place, coins per serving
    static const ShopCatalogue catalogue =
        usualShop(4,
                  {{"Plate", {1400, 2800}, {163, 588}, {}, 32},
                   {"Griller", {1400, 2800}, {398, 580}},
                   {"Beer Dispenser", {1800, 3600}, {636, 600}},
                   {"Beer", {2300, 4600}, {870, 586}, {18, 22, 26}},
                   {"Beef", {4800, 9600}, {279, 335}, {22, 26, 30}},
                   {"Smoky almond sauce", {3700, 7400}, {514, 340}, {15, 17, 19}},
                   {"Chimichurri Sauce", {4500, 9000}, {751, 338}, {17, 19, 21}},
                   {"Iceberg Lettuce", {5300, 10600}, {160, 110}, {19, 21, 23}},
                   {"Asparagus", {6100, 12200}, {399, 110}, {21, 23, 25}},
                   {"Oven", {4300, 8600}, {634, 114}},
                   {"Cupcake", {4800, 9600}, {880, 121}, {22, 26, 30}}},
                  {{514, 380}, {751, 378}, {160, 150}, {399, 150}, {634, 154}, {880, 161}});
    return KitchenwareShop::createScene(catalogue);
}

}  // namespace game
