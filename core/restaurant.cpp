#include "core/restaurant.h"

#include "core/game_state.h"
#include "engine/files.h"
#include "engine/text_format.h"

namespace game {

const std::array<Restaurant, 15>& restaurants() {
    // clang-format off
    static const std::array<Restaurant, 15> table{{
        {1, "Burger", "bu", "", "Burger_CakeNo",
         {"Bun", "Tikki", "Cheese", "Toamto", "Lettuce", "Cake"},
         {"Burger_BurgerCount", "Burger_ColaCount", "Burger_PastryCount"},
         {"isTikkiHint", "isJuiceHint", "isCheeseHint", "isCakeHint"}, 4, false},
        {2, "Hotdog", "ho", "", "Hotdog_FriesNo",
         {"Bun", "Tikki", "Lettuce", "Sauce", "Fries"},
         {"Hotdog_HotdogCount", "Hotdog_Coffee", "Hotdog_FriesCount"},
         {"isHotdogTikkiHint", "isCoffeeHint", "isLecttuceHint", "isFriesHint"}, 3, false},
        {3, "Donut", "do", "", "Donut_WaffleNo",
         {"Donut", "GrapeCream", "ChocoCream", "Fruit", "Sprinkle", "Waffle"},
         {"Donut_DonutCount", "Donut_JuiceCount", "Donut_ChipsCount"},
         {"isDonutHint", "isDonutJuiceHint", "isCreamHint", "isWaffleHint"}, 5, true},
        {4, "Steak", "st", "", "Steak_CakeNo",
         {"Steak", "RedSauce", "GreenSauce", "Onion", "Bamboo", "Cake"},
         {"Steak_SteakCount", "Steak_BeerCount", "Steak_CupCakeCount"},
         {"isSteakHint", "isSteakJuiceHint", "isRedSauceHint", "isSteakCakeHint"}, 5, true},
        {5, "Waffle", "wa", "", "Waffle_CakeNo",
         {"Waffle", "ChocoSyrup", "PinkSyrup", "Fruit", "Icecream", "Cake"},
         {"Waffle_WaffleCount", "Waffle_MilkShakeCount", "Waffle_KeyLimePieCount"},
         {"isWaffleBatterHint", "isWaffleJuiceHint", "isChocoSyrupHint", "isWaffleCakeHint"}, 5, true},
        {6, "Nachos", "na", "nachos/", "Nachos_CornNo",
         {"Nachos", "GreenChutney", "RedChutney", "Corn"},
         {"Nachos_NachosCount", "Nachos_JuiceCount", "Nachos_CornCount"},
         {"isNachosHint", "isNachosJuiceHint", "isGreeenChutneyHint", "isCornHint"}, 3, false},
        {7, "Taco", "ta", "taco/", "Taco_KheerNo",
         {"Taco", "Beef", "RedChutny", "GreenChutny", "Kheer"},
         {"Taco_TacoCount", "Taco_SoupCount", "Taco_KheerCount"},
         {"isBeefHint", "isSoupHint", "isRedChutnyHint", "isKheerHint"}, 3, false},
        {8, "Burrito", "br", "burrito/", "Burrito_IcecreamRollNo",
         {"Burrito", "OnionSauce", "ChilliSauce", "IcecreamRoll"},
         {"Burrito_BurritoCount", "Burrito_JuiceCount", "Burrito_IcecreamRollCount"},
         {"isBurritoHint", "isFruitJuiceHint", "isOnionSauceHint", "isIcecreamRollHint"}, 3, false},
        {9, "Pizza", "tp", "pizza/", "Pizza_BiskitNo",
         {"Pizza", "Vegetable", "Meat", "Biskit"},
         {"Pizza_PizzaCount", "Pizza_SoupCount", "Pizza_BiskitCount"},
         {"isPizzaHint", "isPizzaSoupHint", "isVegetableHint", "isBiskitHint"}, 3, false},
        {10, "Fritters", "cf", "Fritters/", "Fritters_ChurrosNo",
         {"Fritters", "Vegetable", "TomatoSauce", "Churros"},
         {"Fritters_FrittersCount", "Fritters_SoupCount", "Fritters_ChurrosCount"},
         {"isFrittersHint", "isLimeSoupHint", "isVegetableHint", "isChurrosHint"}, 3, false},
        {11, "Pancake", "pc", "pancake/", "Pancake_CakeNo",
         {"Pancake", "ChocoSyrup", "PinkSyrup", "Strawberry", "Banana", "Cake"},
         {"Pancake_PancakeCount", "Pancake_JuiceCount", "Pancake_CakeCount"},
         {"isPancakeHint", "isPancakeJuiceHint", "isPancakeChocoSyrupHint", "isPancakeCakeHint"}, 5, true},
        {12, "ChuckSteak", "cs", "chuck steak/", "ChuckSteak_IcecreamNo",
         {"ChuckSteak", "FrenchBeans", "Potato", "Icecream"},
         {"ChuckSteak_ChuckSteakCount", "ChuckSteak_SoupCount", "ChuckSteak_IcecreamConeCount"},
         {"isChuckSteakHint", "isChuckSteakSoupHint", "isFrenchBeansHint", "isIcecreamHint"}, 3, false},
        {13, "Snail", "sn", "snail/", "Snail_CakeNo",
         {"Snail", "Bread", "GreenSoup", "Cake"},
         {"Snail_SnailCount", "Snail_CoffeeCount", "Snail_CakeCount"},
         {"isSnailHint", "isSnailCoffeeHint", "isBreadHint", "isSnailCakeHint"}, 3, false},
        {14, "SteakTartare", "se", "Steak tartare/", "SteakTartare_SaladNo",
         {"SteakTartare", "Egg", "Fries", "Salad"},
         {"SteakTartare_SteakTartareCount", "SteakTartare_SoupCount", "SteakTartare_SaladCount"},
         {"isSteakTartareHint", "isSteakTartareSoupHint", "isEggHint", "isSaladHint"}, 3, false},
        {15, "DuckConfit", "dc", "duck confit/", "DuckConfit_CroissantNo",
         {"DuckConfit", "Potato", "Cabbage", "Croissant"},
         {"DuckConfit_DuckConfitCount", "DuckConfit_MilkshakeCount", "DuckConfit_CroissantCount"},
         {"isDuckConfitHint", "isDuckConfitJuiceHint", "isPotatoHint", "isCroissantHint"}, 3, false},
    }};
    // clang-format on
    return table;
}

const Restaurant& restaurant(int kitchenNo) { return restaurants().at(kitchenNo - 1); }
const Restaurant& currentRestaurant() { return restaurant(kitchenNo()); }

namespace {

std::string folderOf(const Restaurant& restaurant) {
    if (restaurant.folder.empty()) return "";
    const int world = restaurant.world();
    return writablePath() + format("UnzipWorld%d/World%d_Res/", world, world) + restaurant.folder;
}

}  // namespace

std::string kitchenFile(const std::string& picture) { return folderOf(currentRestaurant()) + picture; }

std::string shopFile(const std::string& picture) {
    const std::string folder = folderOf(currentRestaurant());
    return folder.empty() ? picture : folder + "upgrade/" + picture;
}

}  // namespace game
