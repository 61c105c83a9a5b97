#include "kitchens/shop/shop.h"
#include "restaurants/hotdog/hotdog.h"

namespace game {
namespace {

using enum ShopItem::Kind;

// clang-format off
const ShopCatalogue catalogue{
    .kitchenNo = 2, .lockLevels = {3, 7, 11}, .pointer = false,
    // kind, name, saved level, prices, coins per serving, place, badge, recommended from, lock and its box
    .items = {
        {Plates, "Plate", "NoOfPlate", {1000, 2000}, {}, {281, 590}, {100, 99}, {5, 17}, 0, {}, 32},
        {Cooker, "Grill Machine", "NoOfFrayer", {1000, 2000}, {}, {521, 580}, {104, 108}, {4, 16}},
        {DrinkMachine, "Coffee Maker", "GlassMachineValue", {800, 1600}, {}, {754, 590}, {100, 116}, {3, 12}},
        {Earning, "Hotdog Bun", "BunValue", {2100, 4200}, {7, 9, 11}, {159, 350}, {99, 112}, {8, 18}},
        {Earning, "Sausage", "TikkiValue", {2100, 4200}, {7, 9, 11}, {399, 330}, {102, 108}, {9, 19}},
        // Below their top level, the two toppings show more coins than the kitchen pays.
        {Earning, "Lettuce", "LettuceValue", {1900, 3800}, {{9, 11}, {11, 13}, 10}, {634, 332}, {96, 104}, {10, 21}, 1, {634, 372}},
        {Earning, "Coffee", "NoOfGlassUpgade", {1300, 2600}, {11, 15, 19}, {869, 347}, {101, 108}, {6, 13}},
        {Earning, "Musturd Sauce", "SauceValue", {2900, 5800}, {{11, 13}, {13, 15}, 12}, {281, 112}, {102, 104}, {11, 22}, 2, {281, 152}},
        {SideMachine, "Fryer", "FriesNo", {3300, 6600}, {}, {517, 114}, {98, 106}, {14, 23}, 3, {517, 154}},
        {Earning, "Fries", "FriesValue", {3800, 7600}, {14, 18, 22}, {754, 117}, {102, 105}, {15, 24}, 3, {754, 157}},
    }};
// clang-format on

}  // namespace

std::unique_ptr<Scene> Hotdog_Upgrade::createScene() { return KitchenwareShop::createScene(catalogue); }

}  // namespace game
