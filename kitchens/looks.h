// What the stations of one restaurant look like while they work: besides its record, the only thing that a restaurant
// brings along. Figures show named attachments; cookers and machines are told what they do.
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
    virtual Node* node() const = 0;  // what a tap hits; its clock stands on it
    virtual Point clockPlace() const = 0;
    virtual Point foodPlace() const = 0;
    virtual void shows(Cooking state, Food food, int seconds) = 0;  // which it will cook, from raw on
};

class MachineLook {
public:
    virtual ~MachineLook() = default;
    virtual Node* node() const = 0;  // what a tap hits
    virtual Node* clockHolder() const { return node(); }
    virtual Point clockPlace() const = 0;  // on its holder
    virtual void starts(float) {}          // and runs for so many seconds
    virtual void rests() {}

    std::vector<Particles*> streams;  // run while it does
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

    // The board that the cookers stand on, without the restaurant's prefix.
    virtual std::string cookerBoard() const;

    // Cookers are figures that wear this, and one after another of these. Where they are not, they are made here.
    virtual Attachments cooker(Cooking state, int number) const;
    virtual Attachments inTurn(Cooking) const { return {}; }
    virtual std::unique_ptr<CookerLook> makeCooker(Kitchen& kitchen, Node* board, int number) const;

    // One machine that fills all glasses, or one for each glass, which stands at its place.
    virtual std::unique_ptr<MachineLook> drinkMachine(Kitchen&) const { return nullptr; }
    virtual std::unique_ptr<MachineLook> glassMachine(Kitchen& kitchen, Skeleton* glass, int number) const;
    virtual std::unique_ptr<MachineLook> sideMachine(Kitchen& kitchen) const = 0;

protected:
    static Attachments numbered(const std::string& name, int count);  // the name followed by 1, 2...
    static Attachments halves(const std::string& name, int count);    // by 1_1, 1_2, 2_1...
    static void add(Attachments& to, const Attachments& more);
    Attachments toppings(const std::string& name, Food on) const;  // the name followed by a topping's number and level
    Attachments rawPieces(std::array<int, 3> byLevel) const;       // as many as lie on the tray at each level

    const Equipment& equipment_;
    std::string prefix_;
};

// The figure wears one after another of these; with none it stops changing.
void wearInTurn(Skeleton* figure, const Looks::Attachments& slots);

}  // namespace game
