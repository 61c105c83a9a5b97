// What there is to eat and drink in a restaurant, as sets of what it is made of: a plate holds one, an order asks for
// one, and a price is the sum of its parts.
#pragma once

namespace game {

using Food = unsigned;

inline constexpr Food Nothing = 0;
inline constexpr Food Base = 1;  // the bun, where there is one
inline constexpr Food Main = 2;  // what is cooked
inline constexpr Food Topping1 = 4;
inline constexpr Food Topping2 = 8;
inline constexpr Food Topping3 = 16;
inline constexpr Food Topping4 = 32;
inline constexpr Food Drink = 64;
inline constexpr Food Side = 128;

}  // namespace game
