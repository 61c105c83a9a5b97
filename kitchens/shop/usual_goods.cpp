/*
 * Puts together the catalogue of a restaurant from two sources. The fixed tables here hold what
 * restaurants of the same size share: kinds, saved keys, badges, recommendations and locks. The
 * caller's goods add names, prices, coins and places, matched by position.
 */
#include "kitchens/shop/usual_goods.h"

#include "core/restaurant.h"

namespace game {
namespace {

using enum ShopItem::Kind;

struct Shelf {
    ShopItem::Kind kind;
    std::string level;  // saved key; empty: the key of the restaurant's next ingredient
    Point badge;
    std::array<int, 2> recommendedFrom;
    int lock = 0;
};

// The order of the rows gives the goods their numbers, which are also part of their picture names.
// Rows with the same lock stand next to each other, as the shop needs for its opening animation.
const std::vector<Shelf>& shelvesOf(const Restaurant& owner) {
    static const std::vector<Shelf> nine{
        {Plates, "NoOfPlate", {100, 99}, {5, 13}},
        {Cooker, "NoOfFrayer", {104, 108}, {4, 12}},
        {DrinkMachine, "GlassMachineValue", {100, 116}, {3, 11}},
        {Earning, "", {99, 112}, {6, 14}},
        {Earning, "", {96, 104}, {8, 19}, 1},
        {Earning, "NoOfGlassUpgade", {101, 108}, {7, 16}},
        {Earning, "", {102, 104}, {10, 20}, 2},
        {SideMachine, "", {98, 106}, {15, 21}, 3},
        {Earning, "", {102, 105}, {18, 22}, 3},
    };
    static const std::vector<Shelf> eleven{
        {Plates, "NoOfPlate", {100, 99}, {4, 13}},
        {Cooker, "NoOfFrayer", {104, 108}, {3, 12}},
        {DrinkMachine, "GlassMachineValue", {100, 116}, {3, 8}},
        {Earning, "NoOfGlassUpgade", {99, 112}, {5, 14}},
        {Earning, "", {102, 108}, {6, 10}},
        {Earning, "", {96, 104}, {7, 16}, 1},
        {Earning, "", {101, 108}, {9, 17}, 2},
        {Earning, "", {102, 104}, {11, 18}, 3},
        {Earning, "", {98, 106}, {15, 21}, 4},
        {SideMachine, "", {102, 105}, {19, 22}, 5},
        {Earning, "", {98, 104}, {20, 23}, 5},
    };
    return owner.fourToppings ? eleven : nine;
}

}  // namespace

// goods needs an entry for every row, 9 or 11. boxes needs one for every row with a lock, in the
// same order: 4 for the short table and 6 for the long one.
ShopCatalogue usualShop(int kitchenNo, const std::vector<Good>& goods, const std::vector<Point>& boxes) {
    const Restaurant& owner = restaurant(kitchenNo);
    const std::vector<Shelf>& shelves = shelvesOf(owner);
    ShopCatalogue shop{.kitchenNo = kitchenNo,
                       .lockLevels = owner.fourToppings ? std::vector{3, 6, 10, 14, 17} : std::vector{3, 7, 11},
                       .pointer = owner.number() == 1,
                       .items = {}};
    auto ingredient = owner.ingredients.begin();
    auto box = boxes.begin();
    for (std::size_t number = 0; number < shelves.size(); ++number) {
        const Shelf& shelf = shelves[number];
        const Good& good = goods.at(number);
        std::string level = shelf.level;
        // Tested before the empty key, because the side machine's key is empty in the tables too
        // and it would otherwise use up an ingredient.
        if (shelf.kind == SideMachine) {
            level = owner.sideMachine;
        } else if (level.empty()) {
            // Takes the next ingredient for each such row, so the restaurant must have at least 4
            // of them for the short table and 6 for the long one.
            level = *ingredient++ + "Value";
        }
        shop.items.push_back({shelf.kind, good.name, level, good.prices, good.coins, good.place, shelf.badge,
                              shelf.recommendedFrom, shelf.lock, shelf.lock ? *box++ : Point{}, good.titleSize,
                              good.topTitleSize});
    }
    return shop;
}

}  // namespace game
