// The record that describes one restaurant's kitchen: positions, prices, menu, hints and sounds. Together with its
// Looks it defines the whole kitchen, apart from the orders (order_tables.h) and saved keys (core/restaurant.cpp).
#pragma once

#include <array>
#include <memory>
#include <optional>
#include <string>
#include <vector>

#include "core/game_state.h"
#include "kitchens/food.h"

namespace game {

struct Equipment;
class DishLine;
class Kitchen;
class Looks;

enum class Fit { stretched, even };  // stretched with the screen, or scaled uniformly

struct Place {
    Point at;  // in the 1024 x 768 layout, or in the pixels of the board that it stands on
    int z = 0;
    Fit fit = Fit::stretched;
    float size = 1;
};

struct Fumes {  // steam, smoke or fire above a cooker
    float height;
    float size;
};

struct Ingredient {
    Food part;
    int coins;  // price at level 1
    int step;   // added to the price with each further level
};

struct Dish {
    Food food;
    std::string picture;       // without ".png"; the order board shows the one with "_thumb" added
    std::vector<Food> levels;  // the parts whose levels are put into the picture's name
};

// The menu of a restaurant with two toppings, no base and the usual picture names.
std::vector<Dish> usualMenu(const std::string& picturePrefix);

struct DrinkMachinePart {  // a picture behind or in front of the glasses
    std::string picture;   // without the restaurant's prefix; the number of glasses is put into the name
    Place place;
};

struct ToppingTray {
    Food part;
    int opensAt;          // level of the restaurant
    std::string picture;  // the topping's level is put into the name
    Place place;
};

// A set of station kinds, one bit for each. The tutorial opens the gates of those that the player may tap.
using Gates = unsigned;
inline constexpr Gates NoGate = 0;
inline constexpr Gates BaseTrayGate = 1;
inline constexpr Gates RawTrayGate = 2;
inline constexpr Gates CookerGate = 4;
inline constexpr Gates PlateGate = 8;
inline constexpr Gates ToppingGate = 16;
inline constexpr Gates GlassGate = 32;
inline constexpr Gates SideMachineGate = 64;
inline constexpr Gates SideSlotGate = 128;
inline constexpr Gates EveryGate = 255;

enum class Lesson { MainDish, FirstDrink, FirstTopping, SideItem, None };  // in the order of Restaurant::hints
enum class Moment {
    StageStarts,
    BaseOnPlate,
    RawInCooker,
    Cooked,
    BurntFoodGone,
    DishOnPlate,
    SideStarted,
    SideMade,
};
enum class HintShows { Hidden, Picture, PictureAndNote };

// One step of a tutorial. It begins with `moment`; from then on only the stations in `open` can be tapped.
struct HintStep {
    Lesson lesson;
    Moment moment;
    Gates open;
    HintShows shows;
    std::string picture;
    std::string text;
};

// The tutorial steps that most restaurants share, with a restaurant's own texts. Without a text for the base, the
// base's step is left out.
struct HintTexts {
    std::string base{}, raw{}, cooker{}, plate{}, drink{}, topping{}, sideMachine{}, side{};
    std::string basePicture = "base_indication.png";
};
std::vector<HintStep> usualHints(const HintTexts& texts);

struct KitchenRecord {
    int kitchenNo;
    std::string background;             // comes with the app, even if the other pictures are downloaded
    std::vector<int> counters{51, 50};  // z-order of "table_1", "table_2"...
    std::vector<DrinkMachinePart> drinkMachineParts{};
    std::vector<Ingredient> ingredients;  // base, main dish, toppings, drink, side item
    std::vector<Dish> menu;               // its index + 1 is the code in the order tables
    std::vector<ToppingTray> toppings;
    int sideOpensAt;

    // The dish line. Plates and cookers are children of their boards.
    std::unique_ptr<DishLine> (*dishLine)(Kitchen& kitchen) = nullptr;  // null: DishLine itself
    Place plateBoard;
    bool plateBoardStays = false;  // if false, it is hidden when all plates are unlocked
    std::array<Place, 4> plates;
    Place rawTray;
    std::string rawTrayTapped = "raw_a";  // animation when tapped; the main ingredient's level is put into the name
    Place baseTray{};                     // unused if the dishes have no base
    Place cookerBoard;
    std::array<Place, 4> cookers;
    Fumes steam{40, 0.8f};
    Fumes smoke{80, 0.8f};  // of burnt food
    Fumes fire{70, 0.4f};
    std::string burntPicture;   // the main ingredient's level is put into the name
    float thrownSize = 1;       // scale of food on its way to the bin
    std::string barePicture{};  // of a base without anything on it; its level is put into the name
    Place dustbin;
    std::optional<Point> DustbinSpot{};  // where thrown food lands, if not in the middle of the bin

    // Drinks and side items.
    bool machineForEachGlass = false;         // if false, one machine fills all glasses
    std::vector<std::vector<Place>> glasses;  // positions for one, two and three glasses
    Place spout{};                            // where a refilled glass leaves the machine
    std::array<Place, 3> sideSlots;
    Place sideFlyer;  // where a new side item leaves the machine
    std::string sideFlyerPicture;
    bool sideTimeByLevel = false;     // if false, the number of slots sets the machine's speed
    bool sideMachineShrinks = false;  // briefly, when it is tapped

    std::vector<HintStep> hints;
    std::string dropSound = "oil_pot.mp3";  // when something raw goes into a cooker
    std::string cookSound;                  // looped
    float cookSoundAfter = 0.74f;           // seconds
    std::string drinkSound;
    bool drinkSoundLoops = true;
    std::string sideSound;

    std::unique_ptr<Looks> (*looks)(const Equipment& equipment);

    bool hasBase() const { return menu.front().food & Base; }
    const Dish* dish(Food food) const;  // null if it isn't on the menu
};

}  // namespace game
