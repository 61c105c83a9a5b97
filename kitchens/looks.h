// How the stations of a kitchen look in each state. Every restaurant derives a class from Looks, which names the
// pictures that are attached to the skeletons of its trays, plates, glasses and cookers.
#pragma once

#include <array>
#include <memory>
#include <string>
#include <vector>

#include "engine/node.h"
#include "kitchens/equipment.h"

namespace game {

class Kitchen;

enum class Cooking { Free, Raw, Cooked, Burnt };
enum class Filling { Empty, Running, Full };

class CookerLook {
public:
    virtual ~CookerLook() = default;
    virtual Node* node() const = 0;  // can be tapped; the two places are in its coordinates
    virtual Point clockPlace() const = 0;
    virtual Point foodPlace() const = 0;
    virtual void shows(Cooking state, Food food, int seconds) = 0;  // `seconds` is the cooking time of raw food
};

class MachineLook {
public:
    virtual ~MachineLook() = default;
    virtual Node* node() const = 0;  // can be tapped
    virtual Node* clockHolder() const { return node(); }
    virtual Point clockPlace() const = 0;  // in the clock holder's coordinates
    virtual void starts(float) {}          // called when it starts; the argument is its running time in seconds
    virtual void rests() {}

    std::vector<Particles*> streams;  // the kitchen shows these particles while the machine runs
};

class Looks {
public:
    using Attachments = std::vector<std::string>;

    Looks(const Equipment& equipment, std::string picturePrefix)
        : equipment_(equipment), prefix_(std::move(picturePrefix)) {}
    virtual ~Looks() = default;

    virtual Attachments rawTray() const;
    virtual Attachments baseTray() const { return {}; }
    virtual Attachments plate(Food food) const;
    virtual Attachments glass(Filling state) const;
    virtual Attachments sideSlot(bool full) const;

    // The picture of the board that the cookers stand on, without the restaurant's prefix.
    virtual std::string cookerBoard() const;

    // Restaurants whose cookers are not skeletons override makeCooker() instead of the first two. Numbers start at 1.
    virtual Attachments cooker(Cooking state, int number) const;
    virtual Attachments inTurn(Cooking) const { return {}; }  // shown one after another, as an animation
    virtual std::unique_ptr<CookerLook> makeCooker(Kitchen& kitchen, Node* board, int number) const;

    // A kitchen has one drink machine for all glasses or, if its record says so, a glass machine for each glass.
    virtual std::unique_ptr<MachineLook> drinkMachine(Kitchen&) const { return nullptr; }
    virtual std::unique_ptr<MachineLook> glassMachine(Kitchen& kitchen, Skeleton* glass, int number) const;
    virtual std::unique_ptr<MachineLook> sideMachine(Kitchen& kitchen) const = 0;

protected:
    // These return attachment names: "name1", "name2"... and "name1_1", "name1_2", "name2_1", "name2_2"...
    static Attachments numbered(const std::string& name, int count);
    static Attachments halves(const std::string& name, int count);
    static void add(Attachments& to, const Attachments& more);
    // "name2_3" for topping 2 at level 3, for each topping of this food.
    Attachments toppings(const std::string& name, Food food) const;
    // The pieces of raw food on the tray. `byLevel` is how many there are at the levels 1 to 3 of the main ingredient.
    Attachments rawPieces(std::array<int, 3> byLevel) const;

    const Equipment& equipment_;
    std::string prefix_;
};

// Shows these attachments one after another in a loop. An empty list ends the loop.
void wearInTurn(Skeleton* figure, const Looks::Attachments& attachments);

}  // namespace game
