#include "kitchens/shop/shop.h"
#include "restaurants/taco/taco.h"

namespace game {
namespace {

using enum ShopItem::Kind;

// clang-format off
const ShopCatalogue catalogue{
    .kitchenNo = 7, .lockLevels = {3, 7, 11}, .pointer = false,
    // kind, name, saved level, prices, coins per serving, place, badge, recommended from, lock and its box
    .items = {
        {Plates, "Plate", "NoOfPlate", {1000, 2000}, {}, {281, 590}, {100, 99}, {5, 17}, 0, {}, 32, 35},
        {Cooker, "Pan", "NoOfFrayer", {1000, 2000}, {}, {521, 598}, {104, 108}, {4, 16}},
        {DrinkMachine, "Soup Pan", "GlassMachineValue", {800, 1600}, {}, {754, 570}, {100, 116}, {3, 12}},
        {Earning, "Corn Tortilla", "TacoValue", {2100, 4200}, {7, 9, 11}, {159, 353}, {99, 112}, {8, 18}},
        {Earning, "Sea Food", "BeefValue", {2100, 4200}, {7, 9, 11}, {399, 352}, {102, 108}, {9, 19}},
        // The two toppings show more coins than the kitchen pays.
        {Earning, "Chilli Tomato Dip", "RedChutnyValue", {1900, 3800}, {9, 11, 13}, {634, 349}, {96, 104}, {10, 21}, 1, {634, 389}},
        {Earning, "Tomato Soup", "NoOfGlassUpgade", {1300, 2600}, {11, 15, 19}, {869, 347}, {101, 108}, {6, 13}},
        {Earning, "Green Salsa", "GreenChutnyValue", {2900, 5800}, {11, 13, 15}, {281, 123}, {102, 104}, {11, 22}, 2, {281, 163}},
        {SideMachine, "Pot", "KheerNo", {3300, 6600}, {}, {517, 122}, {98, 106}, {14, 23}, 3, {517, 162}},
        {Earning, "Arroz Con Leche", "KheerValue", {3800, 7600}, {14, 18, 22}, {754, 115}, {102, 105}, {15, 24}, 3, {754, 155}},
    }};
// clang-format on

}  // namespace

std::unique_ptr<Scene> Taco_Upgrade::createScene() { return KitchenwareShop::createScene(catalogue); }

}  // namespace game
