/*
 * Holds the fixed data of the fifteen restaurants and turns picture names into paths. The current
 * kitchen number selects a row of the table, and that row's folder decides where its pictures are
 * found. World 1 has empty folders, so its picture names are returned unchanged; for worlds 2 and
 * 3 the path leads into the unpacked archive below the writable path. Both path functions look up
 * the current restaurant on each call, so a path obtained earlier does not follow a change of
 * restaurant.
 */
#include "core/restaurant.h"

#include "core/game_state.h"
#include "engine/files.h"
#include "engine/text_format.h"

namespace game {

// Rows must stay in the order of kitchenNo, because restaurant() finds them by position and does
// not compare the number. Spellings such as "Toamto" and "isLecttuceHint" are parts of saved keys,
// here "Burger_ToamtoValue", so correcting one would lose the player's saved value. The length of
// the ingredient list does not tell the number of toppings: Burger and Donut both have six
// entries, but Burger's include a base and three toppings, Donut's four toppings and no base. That
// is why fourToppings is a field of its own.
const std::array<Restaurant, 15>& restaurants() {
    // clang-format off
    static const std::array<Restaurant, 15> table{{
        {1, "Burger", "bu", "", "CakeNo",
         {"Bun", "Tikki", "Cheese", "Toamto", "Lettuce", "Cake"},
         {"Burger_BurgerCount", "Burger_ColaCount", "Burger_PastryCount"},
         {"isTikkiHint", "isJuiceHint", "isCheeseHint", "isCakeHint"}, false},
        {2, "Hotdog", "ho", "", "FriesNo",
         {"Bun", "Tikki", "Lettuce", "Sauce", "Fries"},
         {"Hotdog_HotdogCount", "Hotdog_Coffee", "Hotdog_FriesCount"},
         {"isHotdogTikkiHint", "isCoffeeHint", "isLecttuceHint", "isFriesHint"}, false},
        {3, "Donut", "do", "", "WaffleNo",
         {"Donut", "GrapeCream", "ChocoCream", "Fruit", "Sprinkle", "Waffle"},
         {"Donut_DonutCount", "Donut_JuiceCount", "Donut_ChipsCount"},
         {"isDonutHint", "isDonutJuiceHint", "isCreamHint", "isWaffleHint"}, true},
        {4, "Steak", "st", "", "CakeNo",
         {"Steak", "RedSauce", "GreenSauce", "Onion", "Bamboo", "Cake"},
         {"Steak_SteakCount", "Steak_BeerCount", "Steak_CupCakeCount"},
         {"isSteakHint", "isSteakJuiceHint", "isRedSauceHint", "isSteakCakeHint"}, true},
        {5, "Waffle", "wa", "", "CakeNo",
         {"Waffle", "ChocoSyrup", "PinkSyrup", "Fruit", "Icecream", "Cake"},
         {"Waffle_WaffleCount", "Waffle_MilkShakeCount", "Waffle_KeyLimePieCount"},
         {"isWaffleBatterHint", "isWaffleJuiceHint", "isChocoSyrupHint", "isWaffleCakeHint"}, true},
        {6, "Nachos", "na", "nachos/", "CornNo",
         {"Nachos", "GreenChutney", "RedChutney", "Corn"},
         {"Nachos_NachosCount", "Nachos_JuiceCount", "Nachos_CornCount"},
         {"isNachosHint", "isNachosJuiceHint", "isGreeenChutneyHint", "isCornHint"}, false},
        {7, "Taco", "ta", "taco/", "KheerNo",
         {"Taco", "Beef", "RedChutny", "GreenChutny", "Kheer"},
         {"Taco_TacoCount", "Taco_SoupCount", "Taco_KheerCount"},
         {"isBeefHint", "isSoupHint", "isRedChutnyHint", "isKheerHint"}, false},
        {8, "Burrito", "br", "burrito/", "IcecreamRollNo",
         {"Burrito", "OnionSauce", "ChilliSauce", "IcecreamRoll"},
         {"Burrito_BurritoCount", "Burrito_JuiceCount", "Burrito_IcecreamRollCount"},
         {"isBurritoHint", "isFruitJuiceHint", "isOnionSauceHint", "isIcecreamRollHint"}, false},
        {9, "Pizza", "tp", "pizza/", "BiskitNo",
         {"Pizza", "Vegetable", "Meat", "Biskit"},
         {"Pizza_PizzaCount", "Pizza_SoupCount", "Pizza_BiskitCount"},
         {"isPizzaHint", "isPizzaSoupHint", "isVegetableHint", "isBiskitHint"}, false},
        {10, "Fritters", "cf", "Fritters/", "ChurrosNo",
         {"Fritters", "Vegetable", "TomatoSauce", "Churros"},
         {"Fritters_FrittersCount", "Fritters_SoupCount", "Fritters_ChurrosCount"},
         {"isFrittersHint", "isLimeSoupHint", "isVegetableHint", "isChurrosHint"}, false},
        {11, "Pancake", "pc", "pancake/", "CakeNo",
         {"Pancake", "ChocoSyrup", "PinkSyrup", "Strawberry", "Banana", "Cake"},
         {"Pancake_PancakeCount", "Pancake_JuiceCount", "Pancake_CakeCount"},
         {"isPancakeHint", "isPancakeJuiceHint", "isPancakeChocoSyrupHint", "isPancakeCakeHint"}, true},
        {12, "ChuckSteak", "cs", "chuck steak/", "IcecreamNo",
         {"ChuckSteak", "FrenchBeans", "Potato", "Icecream"},
         {"ChuckSteak_ChuckSteakCount", "ChuckSteak_SoupCount", "ChuckSteak_IcecreamConeCount"},
         {"isChuckSteakHint", "isChuckSteakSoupHint", "isFrenchBeansHint", "isIcecreamHint"}, false},
        {13, "Snail", "sn", "snail/", "CakeNo",
         {"Snail", "Bread", "GreenSoup", "Cake"},
         {"Snail_SnailCount", "Snail_CoffeeCount", "Snail_CakeCount"},
         {"isSnailHint", "isSnailCoffeeHint", "isBreadHint", "isSnailCakeHint"}, false},
        {14, "SteakTartare", "se", "Steak tartare/", "SaladNo",
         {"SteakTartare", "Egg", "Fries", "Salad"},
         {"SteakTartare_SteakTartareCount", "SteakTartare_SoupCount", "SteakTartare_SaladCount"},
         {"isSteakTartareHint", "isSteakTartareSoupHint", "isEggHint", "isSaladHint"}, false},
        {15, "DuckConfit", "dc", "duck confit/", "CroissantNo",
         {"DuckConfit", "Potato", "Cabbage", "Croissant"},
         {"DuckConfit_DuckConfitCount", "DuckConfit_MilkshakeCount", "DuckConfit_CroissantCount"},
         {"isDuckConfitHint", "isDuckConfitJuiceHint", "isPotatoHint", "isCroissantHint"}, false},
    }};
    // clang-format on
    return table;
}

// Kitchen 8 is at index 7, Burrito, which is restaurant 3 of world 2. at() throws
// std::out_of_range for 0 or 16. The reference stays valid while the program runs, since the table
// is static.
const Restaurant& restaurant(int kitchenNo) { return restaurants().at(kitchenNo - 1); }
// Calls the function kitchenNo(), which the parameter of the same name hides in the line above.
const Restaurant& currentRestaurant() { return restaurant(kitchenNo()); }

namespace {

// The result is either empty or ends with a slash, as the folders in the table do, so callers
// append a name directly.
std::string folderOf(const Restaurant& restaurant) {
    if (restaurant.folder.empty()) return "";
    const int world = restaurant.world();
    // For Burrito this adds "UnzipWorld2/World2_Res/burrito/" to the writable path. Capitals and
    // spaces in the table's folder names become part of the path, so they must match the unpacked
    // folders.
    return writablePath() + format("UnzipWorld%d/World%d_Res/", world, world) + restaurant.folder;
}

}  // namespace

std::string kitchenFile(const std::string& picture) { return folderOf(currentRestaurant()) + picture; }

std::string shopFile(const std::string& picture) {
    const std::string folder = folderOf(currentRestaurant());
    // Only archive folders have the "upgrade/" level. In world 1 the name is returned alone;
    // adding "upgrade/" there would give a different path.
    return folder.empty() ? picture : folder + "upgrade/" + picture;
}

}  // namespace game
