// What makes one restaurant differ from the next: names, places, prices, what an order's code stands for, hints and
// sounds. A new restaurant is a new record and its looks; the kitchen itself is the same everywhere. What its guests
// order is in order_tables.h, what its saved values are called in core/restaurant.cpp.
#pragma once

#include <array>
#include <memory>
#include <string>
#include <vector>

#include "core/game_state.h"
#include "kitchens/food.h"

namespace game {

struct Equipment;
class DishLine;
class Kitchen;
class Looks;

enum class Fit { stretched, even };  // to the screen both ways, or keeping its shape

struct Place {
    Point at;  // in the 1024 x 768 layout; for what stands on a board, in the board's pixels
    int z = 0;
    Fit fit = Fit::stretched;
    float size = 1;
};

struct Fumes {  // that rise from a cooker
    float height;
    float size;
};

struct Ingredient {
    Food part;
    int coins;  // it pays at level 1
    int step;   // it pays more with each further level
};

struct Dish {
    Food food;
    std::string picture;       // without ending: what flies; with "_thumb" it stands on the order board
    std::vector<Food> levels;  // of which parts the levels fill the picture's name
};

// The dishes of a restaurant with two toppings and no base, whose pictures have the usual names.
std::vector<Dish> usualMenu(const std::string& picturePrefix);

struct Standing {         // a picture that only stands there
    std::string picture;  // without the restaurant's prefix; filled with the number of glasses
    Place place;
};

struct ToppingTray {
    Food part;
    int opensAt;          // level of the restaurant
    std::string picture;  // filled with the topping's level
    Place place;
};

// Taps that the tutorial lets through.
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

enum class Lesson { MainDish, FirstDrink, FirstTopping, SideItem, None };  // in the order of the restaurant's hint keys
enum class Moment {
    StageStarts,
    BaseOnPlate,
    RawInCooker,
    Cooked,
    BurntThrownAway,
    DishOnPlate,
    SideStarted,
    SideMade,
};
enum class HintShows { Hidden, Picture, PictureAndNote };

// One step of a tutorial: what has just happened, and what is shown and may be tapped from then on.
struct HintStep {
    Lesson lesson;
    Moment moment;
    Gates open;
    HintShows shows;
    std::string picture;
    std::string text;
};

// The steps that nearly every restaurant teaches, with its own words. Without a text for the base there is none.
struct HintTexts {
    std::string base{}, raw{}, cooker{}, plate{}, drink{}, topping{}, sideMachine{}, side{};
    std::string basePicture = "base_indication.png";
};
std::vector<HintStep> usualHints(const HintTexts& texts);

struct KitchenRecord {
    int kitchenNo;
    std::string background;               // the app's own, also where all other pictures are downloaded
    std::vector<int> counters{51, 50};    // z of "table_1", "table_2"...
    std::vector<Standing> standing{};     // on and behind them
    std::vector<Ingredient> ingredients;  // base, main dish, toppings, drink, side item
    std::vector<Dish> menu;               // by order code; the first is code 1
    std::vector<ToppingTray> toppings;
    int sideOpensAt;

    // The dish line. Plates and cookers stand on their boards.
    std::unique_ptr<DishLine> (*dishLine)(Kitchen& kitchen) = nullptr;  // null: the usual one
    Place plateBoard;
    bool plateBoardStays = false;  // else it goes with the last plate that was locked
    std::array<Place, 4> plates;
    Place rawTray;
    std::string rawTrayTapped = "raw_a";  // its animation, filled with the main ingredient's level
    Place baseTray{};                     // where the menu has a base
    Place cookerBoard;
    std::array<Place, 4> cookers;
    Fumes steam{40, 0.8f};
    Fumes smoke{80, 0.8f};  // of burnt food, and its fire
    Fumes fire{70, 0.4f};
    std::string burntPicture;   // filled with the main ingredient's level
    float thrownSize = 1;       // of all food on its way to the bin
    std::string barePicture{};  // a plate that holds only the base, filled with its level
    Place dustbin;
    Point DustbinSpot;

    // Drinks and side items.
    bool machineForEachGlass = false;         // else one fills them all
    std::vector<std::vector<Place>> glasses;  // their places by the number of glasses
    Place spout{};                            // where one machine fills them
    std::array<Place, 3> sideSlots;
    Place sideFlyer;  // where a side item leaves the machine
    std::string sideFlyerPicture;
    bool sideTimeByLevel = false;     // the side item's level sets the machine's speed, else the number of slots
    bool sideMachineShrinks = false;  // for a moment under a tap

    std::vector<HintStep> hints;
    std::string dropSound = "oil_pot.mp3";  // when something raw goes into a cooker
    std::string cookSound;                  // a loop
    float cookSoundAfter = 0.74f;           // seconds
    std::string drinkSound;
    bool drinkSoundLoops = true;
    std::string sideSound;

    std::unique_ptr<Looks> (*looks)(const Equipment& equipment);

    bool hasBase() const { return menu.front().food & Base; }
    const Dish* dish(Food food) const;  // null where the menu has no such thing
};

}  // namespace game
