/*
 * Gives machines their resting and running appearance, by swapping pictures, by animating a
 * skeleton or by filling a glass. A look takes a node that is already in the kitchen or adds its
 * own; starts() then changes it, and rests() brings back its resting state, even in the middle of
 * a run.
 */
#include "kitchens/machine_looks.h"

#include <algorithm>

#include "engine/text_format.h"
#include "kitchens/kitchen.h"

namespace game {

PictureMachine::PictureMachine(Sprite* machine, Point clock, std::vector<std::string> running)
    : machine_(machine),
      scale_(machine->scale),
      clock_(clock),
      atRest_(machine->picture()),
      running_(std::move(running)) {}

void PictureMachine::starts(float) { machine_->run(framesForever(running_, 0.2f)); }

void PictureMachine::rests() {
    // The frames repeat forever, so they must end before the picture is put back. An action that
    // is cut off midway may also have left the scale changed.
    machine_->stopActions();
    machine_->scale = scale_;
    machine_->setPicture(atRest_);
}

std::unique_ptr<MachineLook> makeOven(Kitchen& kitchen, const Place& place, Point clock) {
    Sprite* oven = kitchen.addPicture(kitchen.own("food_machine_1.png"), place);
    return std::make_unique<PictureMachine>(
        oven, clock, std::vector{kitchen.own("food_machine_2.png"), kitchen.own("food_machine_3.png")});
}

std::unique_ptr<MachineLook> makeGrowingOven(Kitchen& kitchen, const Place& place, Point clock) {
    const auto look = [&](int picture) {
        // Without side slots, the pictures for one slot are used.
        return kitchen.own(format("food_machine_%d_%d.png", std::max(1, kitchen.equipment.sideSlots), picture));
    };
    return std::make_unique<PictureMachine>(kitchen.addPicture(look(1), place), clock, std::vector{look(2), look(3)});
}

Particles* addStream(Kitchen& kitchen, const std::string& file, const Skeleton* glass, float tap) {
    Particles* stream = kitchen.addParticles(file, {glass->position.x, onScreen(0, tap).y}, glass->z);
    stream->scale = {1, 0.6f * state().scaleY};
    return stream;
}

FigureMachine::FigureMachine(Kitchen& kitchen, const std::string& kind, const Place& place, Point clock,
                             const Looks::Attachments& worn)
    : FigureMachine(kitchen.addFigure(kind, place), clock) {
    figure_->wear(worn);
}

// The base class is built before the members, so it reads `always` before that list is moved into
// always_.
MovingMachine::MovingMachine(Kitchen& kitchen, const Place& place, Point clock, Looks::Attachments always,
                             Looks::Attachments running)
    : FigureMachine(kitchen, "tap_machine", place, clock, always),
      kitchen_(kitchen),
      always_(std::move(always)),
      running_(std::move(running)) {}

void MovingMachine::starts(float seconds) {
    // The seconds are cut to a whole number: 4.7 plays tap_machine_a_4.
    if (seconds > 0) kitchen_.play(figure_, format("tap_machine_a_%d", static_cast<int>(seconds)), false);
    for (const std::string& slot : running_) figure_->attach(slot);
}

void MovingMachine::rests() { figure_->wear(always_); }

SpoutMachine::SpoutMachine(Kitchen& kitchen, Sprite* back, Point glass, const std::string& front, Point clock)
    : kitchen_(kitchen),
      front_(nullptr),
      back_(back),
      glass_(back->addSprite(kitchen.own("drink_glass_1.png"), glass)),
      clock_(clock) {
    glass_->addSprite(kitchen.own("drink_glass_front.png"), glass_->centre());
    // Added after the glass, so that the glass stands behind it. It must be set before
    // clockHolder() is asked for it.
    front_ = back->addSprite(kitchen.own(front), back->centre());
}

void SpoutMachine::starts(float seconds) {
    // In a run of 3 seconds, picture 2 comes after 0.1 seconds and picture 3 at the end; that one
    // stays through the machine's pause until rests() is called.
    glass_->run(sequence(wait(0.1f), call([this] { show(2); }), wait(seconds - 0.1f), call([this] { show(3); })));
}

void SpoutMachine::rests() {
    glass_->stopActions();
    show(1);
}

void SpoutMachine::show(int picture) { glass_->setPicture(kitchen_.own(format("drink_glass_%d.png", picture))); }

}  // namespace game
