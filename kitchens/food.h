// Food and drinks as sets of their parts, one bit for each part. A plate holds such a set, an ordered item is one, and
// its price is the sum of the parts' prices.
#pragma once

namespace game {

using Food = unsigned;

inline constexpr Food Nothing = 0;
inline constexpr Food Base = 1;  // for example a bun; not every restaurant has one
inline constexpr Food Main = 2;  // the cooked ingredient
inline constexpr Food Topping1 = 4;
inline constexpr Food Topping2 = 8;
inline constexpr Food Topping3 = 16;
inline constexpr Food Topping4 = 32;
inline constexpr Food Drink = 64;
inline constexpr Food Side = 128;

}  // namespace game
