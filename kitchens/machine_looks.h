// What machines look like in more than one restaurant.
#pragma once

#include <string>
#include <vector>

#include "engine/pictures.h"
#include "kitchens/looks.h"

namespace game {

// One picture at rest; it shows a few in turn while it runs.
class PictureMachine : public MachineLook {
public:
    PictureMachine(Sprite* machine, Point clock, std::vector<std::string> running);
    Node* node() const override { return machine_; }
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

// With the usual names of its pictures.
std::unique_ptr<MachineLook> makeOven(Kitchen& kitchen, const Place& place, Point clock);

// One that looks different with each further side slot.
std::unique_ptr<MachineLook> makeGrowingOven(Kitchen& kitchen, const Place& place, Point clock);

// A figure that goes on as it is, like a pot of soup: only its clock shows that it runs.
class FigureMachine : public MachineLook {
public:
    FigureMachine(Skeleton* figure, Point clock) : figure_(figure), clock_(clock) {}
    FigureMachine(Kitchen& kitchen, const std::string& kind, const Place& place, Point clock,
                  const Looks::Attachments& worn);
    Node* node() const override { return figure_; }
    Point clockPlace() const override { return clock_; }

protected:
    Skeleton* figure_;

private:
    Point clock_;
};

// Runs into a glass from a tap at this height in the layout.
Particles* addStream(Kitchen& kitchen, const std::string& file, const Skeleton* glass, float tap);

// The figure of a side machine, which moves while it runs and may then wear more than it always does.
class MovingMachine : public FigureMachine {
public:
    MovingMachine(Kitchen& kitchen, const Place& place, Point clock, Looks::Attachments always,
                  Looks::Attachments running = {});
    void starts(float seconds) override;
    void rests() override;

private:
    Kitchen& kitchen_;
    Looks::Attachments always_;
    Looks::Attachments running_;
};

// A glass stands under the spout, between the machine's back and its front, and fills in three pictures.
class SpoutMachine : public MachineLook {
public:
    SpoutMachine(Kitchen& kitchen, Sprite* back, Point glass, const std::string& front, Point clock);
    Node* node() const override { return back_; }
    Node* clockHolder() const override { return front_; }
    Point clockPlace() const override { return clock_; }
    void starts(float seconds) override;
    void rests() override;

protected:
    Kitchen& kitchen_;
    Sprite* front_;

private:
    void show(int picture);

    Sprite* back_;
    Sprite* glass_;
    Point clock_;
};

}  // namespace game
