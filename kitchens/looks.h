// How a restaurant's stations look in each state. Besides its record this is the only code of a restaurant. Skeletons
// show named attachments; CookerLook and MachineLook are told about each new state.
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
    virtual Node* node() const = 0;  // can be tapped, and holds the clock
    virtual Point clockPlace() const = 0;
    virtual Point foodPlace() const = 0;
    virtual void shows(Cooking state, Food food, int seconds) = 0;  // seconds: the cooking time of raw food
};

class MachineLook {
public:
    virtual ~MachineLook() = default;
    virtual Node* node() const = 0;  // can be tapped
    virtual Node* clockHolder() const { return node(); }
    virtual Point clockPlace() const = 0;  // in the clock holder's coordinates
    virtual void starts(float) {}          // running for this many seconds
    virtual void rests() {}

    std::vector<Particles*> streams;  // particles that are visible while the machine runs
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

    // The attachments that a cooker's skeleton shows in this state, and those that it shows in turn. Restaurants whose
    // cookers are no skeletons override makeCooker() instead.
    virtual Attachments cooker(Cooking state, int number) const;
    virtual Attachments inTurn(Cooking) const { return {}; }
    virtual std::unique_ptr<CookerLook> makeCooker(Kitchen& kitchen, Node* board, int number) const;

    // A kitchen has one machine for all glasses, or one for each glass.
    virtual std::unique_ptr<MachineLook> drinkMachine(Kitchen&) const { return nullptr; }
    virtual std::unique_ptr<MachineLook> glassMachine(Kitchen& kitchen, Skeleton* glass, int number) const;
    virtual std::unique_ptr<MachineLook> sideMachine(Kitchen& kitchen) const = 0;

protected:
    static Attachments numbered(const std::string& name, int count);  // the name followed by 1, 2...
    static Attachments halves(const std::string& name, int count);    // the same with 1_1, 1_2, 2_1...
    static void add(Attachments& to, const Attachments& more);
    Attachments toppings(const std::string& name, Food on) const;  // the name followed by a topping's number and level
    Attachments rawPieces(std::array<int, 3> byLevel) const;       // on the tray; their number depends on the level

    const Equipment& equipment_;
    std::string prefix_;
};

// Shows these attachments one after another, again and again. An empty list stops that.
void wearInTurn(Skeleton* figure, const Looks::Attachments& slots);

}  // namespace game
