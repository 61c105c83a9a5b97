/*
 * Lists the goods of the burger shop for the shared KitchenwareShop, which builds the scene from
 * them. Goods that earn have three amounts of coins, one per level, and these must match the
 * ingredient prices in the kitchen's record. The third column holds the keys of the saved levels,
 * so renaming one would cut players off from what they bought.
 */
#include "kitchens/shop/shop.h"
#include "restaurants/burger/burger.h"

namespace game {
namespace {

using enum ShopItem::Kind;

// clang-format off
const ShopCatalogue catalogue{
    .kitchenNo = 1, .lockLevels = {3, 7, 11, 15}, .pointer = true,
    // kind, name, saved level, prices, coins per serving, place, badge, recommended from, lock and its box
    .items = {
        {Plates, "Plate", "NoOfPlate", {800, 1600}, {}, {163, 590}, {100, 99}, {5, 15}, 0, {}, 32},
        {Cooker, "Frying Pan", "NoOfFrayer", {800, 1600}, {}, {398, 590}, {104, 108}, {4, 13}},
        {DrinkMachine, "Cola Machine", "GlassMachineValue", {600, 1200}, {}, {636, 600}, {100, 116}, {3, 9}},
        {Earning, "Cola", "NoOfGlassUpgade", {800, 1600}, {8, 12, 16}, {870, 586}, {99, 112}, {7, 12}},
        {Earning, "Burger Bun", "BunValue", {1800, 3600}, {5, 7, 9}, {279, 344}, {102, 108}, {6, 11}},
        {Earning, "Burger Patty", "TikkiValue", {1800, 3600}, {5, 7, 9}, {514, 340}, {96, 104}, {7, 13}},
        {Earning, "Cheese", "CheeseValue", {1300, 2600}, {6, 8, 10}, {751, 348}, {101, 108}, {8, 16}, 1, {751, 388}},
        {Earning, "Tomato", "ToamtoValue", {2100, 4200}, {8, 10, 12}, {160, 125}, {102, 104}, {10, 19}, 2, {170, 165}},
        {Earning, "Lettuce", "LettuceValue", {2900, 5800}, {10, 12, 14}, {399, 125}, {98, 106}, {14, 20}, 3, {409, 165}},
        {SideMachine, "Oven", "CakeNo", {2800, 5600}, {}, {634, 121}, {102, 105}, {17, 21}, 4, {624, 161}},
        {Earning, "Pastry", "CakeValue", {3300, 6600}, {10, 14, 18}, {880, 125}, {98, 104}, {18, 23}, 4, {870, 165}},
    }};
// clang-format on

}  // namespace

// The catalogue lives as long as the program, so it outlasts the scene. Lock numbers in it count
// from 1 into lockLevels: lettuce has 3 and so opens at 11, while oven and pastry share lock 4 and
// open together at 15.
std::unique_ptr<Scene> Burger_Upgrade::createScene() { return KitchenwareShop::createScene(catalogue); }

}  // namespace game
