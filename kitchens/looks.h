// What the stations of one restaurant look like while they work: besides its record, the only thing that a restaurant
// brings along. Figures show named attachments; machines are built by the looks and told when they run.
#pragma once

#include <memory>
#include <string>
#include <vector>

#include "engine/node.h"
#include "kitchens/equipment.h"

namespace game {

class Kitchen;

enum class Cooking { Free, Raw, Cooked, Burnt };
enum class Filling { Empty, Running, Full };

class MachineLook {
public:
    virtual ~MachineLook() = default;
    virtual Node* node() const = 0;  // what a tap hits
    virtual Node* clockHolder() const { return node(); }
    virtual Point clockPlace() const = 0;  // on its holder
    virtual void starts(float seconds) = 0;
    virtual void rests() = 0;
};

class Looks {
public:
    using Attachments = std::vector<std::string>;

    Looks(const Equipment& equipment, std::string picturePrefix)
        : equipment_(equipment), prefix_(std::move(picturePrefix)) {}
    virtual ~Looks() = default;

    virtual Attachments rawTray() const = 0;
    virtual Attachments baseTray() const { return {}; }
    virtual Attachments cooker(Cooking state) const;
    virtual Attachments plate(Food food) const = 0;
    virtual Attachments glass(Filling state) const;
    virtual Attachments sideSlot(bool full) const;
    virtual std::unique_ptr<MachineLook> drinkMachine(Kitchen& kitchen) const = 0;
    virtual std::unique_ptr<MachineLook> sideMachine(Kitchen& kitchen) const = 0;

protected:
    static Attachments numbered(const std::string& name, int count);  // the name followed by 1, 2...

    const Equipment& equipment_;
    std::string prefix_;
};

// A machine that is one picture at rest; it gives way under the tap and shows a few in turn while it runs.
class PictureMachine : public MachineLook {
public:
    PictureMachine(Sprite* machine, Point clock, std::vector<std::string> running);
    Node* node() const override;
    Point clockPlace() const override { return clock_; }
    void starts(float seconds) override;
    void rests() override;

private:
    Sprite* machine_;
    Scale scale_;
    Point clock_;
    std::string atRest_;
    std::vector<std::string> running_;
};

}  // namespace game
