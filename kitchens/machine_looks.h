// The machine looks that several restaurants share.
#pragma once

#include <string>
#include <vector>

#include "engine/pictures.h"
#include "kitchens/looks.h"

namespace game {

// Shows one picture at rest, and several in turn while it runs.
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

// An oven with the usual picture names.
std::unique_ptr<MachineLook> makeOven(Kitchen& kitchen, const Place& place, Point clock);

// An oven whose pictures depend on the number of side slots.
std::unique_ptr<MachineLook> makeGrowingOven(Kitchen& kitchen, const Place& place, Point clock);

// A skeleton that doesn't change while the machine runs, such as a pot of soup.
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

// A stream of juice into a glass, from a spout at this height in the layout.
Particles* addStream(Kitchen& kitchen, const std::string& file, const Skeleton* glass, float tap);

// A side machine whose skeleton is animated while it runs, and may show more attachments then.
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

// A machine with a glass between its back and its front. Three pictures show how the glass fills.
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
