/*
 * Reads a restaurant's saved upgrades into plain numbers and writes the unlocks that a level
 * brings. The constructor keeps a level and a coin value for each ingredient in items_, from which
 * level, coins and fill answer. unlockForLevel changes only the saved values, so it must run
 * before an Equipment is built.
 */
#include "kitchens/equipment.h"

#include <algorithm>

#include "core/game_state.h"
#include "core/restaurant.h"
#include "engine/saved_values.h"
#include "engine/text_format.h"

namespace game {

Equipment::Equipment(const KitchenRecord& record) {
    const Restaurant& owner = restaurant(record.kitchenNo);
    NoOfPlate = saved().getIntWithin(owner.key("NoOfPlate"), 2, 4);
    NoOfFrayer = saved().getIntWithin(owner.key("NoOfFrayer"), 2, 4);
    GlassMachineValue = saved().getIntWithin(owner.key("GlassMachineValue"), 1, 3);
    DecorationNo = saved().getIntWithin(owner.key("DecorationNo"), 0, static_cast<int>(record.toppings.size()));
    sideSlots = saved().getIntWithin(owner.sideKey(), 0, 3);
    for (const Ingredient& item : record.ingredients) {
        const int level = saved().getIntWithin(levelKey(record, item.part), 1, 3);
        // With 5 coins, a step of 2 and level 3, an ingredient brings 5 + 2 * 2 = 9.
        items_[item.part] = {level, item.coins + item.step * (level - 1)};
    }
}

int Equipment::level(Food part) const {
    const auto found = items_.find(part);
    return found == items_.end() ? 0 : found->second.level;
}

int Equipment::coins(Food food) const {
    int sum = 0;
    for (const auto& [part, item] : items_)
        if (food & part) sum += item.coins;
    return sum;
}

std::string Equipment::fill(const std::string& picture, const std::vector<Food>& parts) const {
    std::string filled = picture;
    // Each pass fills one number, so the parts must come in the order of the numbers in the name.
    for (const Food part : parts) filled = fillNumbers(filled, {level(part)});
    return filled;
}

std::string levelKey(const KitchenRecord& record, Food part) {
    const Restaurant& owner = restaurant(record.kitchenNo);
    if (part == Drink) return owner.key("NoOfGlassUpgade");
    // The names in owner.ingredients follow the order of the bits, without the drink: with Main,
    // Topping1, Drink and Side, two parts precede Side, so it takes the name at index 2.
    const auto before = std::ranges::count_if(
        record.ingredients, [part](const Ingredient& item) { return item.part < part && item.part != Drink; });
    return owner.ingredientKey(owner.ingredients.at(static_cast<std::size_t>(before)));
}

void unlockForLevel(const KitchenRecord& record, int level) {
    const Restaurant& owner = restaurant(record.kitchenNo);
    const std::string trays = owner.key("DecorationNo");
    for (int number = 1; number <= static_cast<int>(record.toppings.size()); ++number) {
        // Trays open strictly in order, and replaying an old level changes nothing: with 2 saved,
        // tray 1 expects 0 and is skipped.
        if (record.toppings[number - 1].opensAt == level && saved().getInt(trays) == number - 1) {
            saved().setInt(trays, number);
        }
    }
    if (record.sideOpensAt == level && saved().getInt(owner.sideKey()) == 0) saved().setInt(owner.sideKey(), 1);
}

}  // namespace game
