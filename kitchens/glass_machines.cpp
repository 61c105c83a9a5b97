/*
 * Pairs each glass with its own machine at the same index. fill runs a machine and moves its glass
 * through Running to Full; served empties the glass and calls fill again at once, so no check in
 * everyFrame is needed.
 */
#include "kitchens/glass_machines.h"

#include "kitchens/kitchen.h"

namespace game {
namespace {

constexpr float halfFullAfter = 0.2f;

}  // namespace

GlassMachines::GlassMachines(Kitchen& kitchen) : Drinks(kitchen) {
    for (const Place& place : places()) {
        Skeleton* figure = kitchen.addFigure("drink", place);
        glasses_.push_back({figure, place});
        set(glasses_.back(), Filling::Empty);
        // The glass is already in the list, so machine numbers start at 1.
        machines_.emplace_back(
            kitchen.looks->glassMachine(kitchen, figure, static_cast<int>(glasses_.size())),
            MachineSound{kitchen.record.drinkSound, kitchen.record.drinkSoundLoops, state().soundautofood});
    }
}

void GlassMachines::stageStarts() {
    for (std::size_t number = 0; number < glasses_.size(); ++number) {
        fill(number, 0.1f, number == 0 ? Machine::Voice::Heard : Machine::Voice::Silent);  // one sound for all
    }
}

void GlassMachines::hold(bool held) {
    for (Machine& machine : machines_) machine.hold(held);
}

void GlassMachines::served(Glass& glass) {
    set(glass, Filling::Empty);
    // The index comes from the address, so glass must be an element of glasses_ itself, not a
    // copy.
    fill(static_cast<std::size_t>(&glass - glasses_.data()), 0, Machine::Voice::Heard);
}

void GlassMachines::fill(std::size_t number, float pause, Machine::Voice voice) {
    Glass& glass = glasses_[number];
    const int seconds = kitchen_.makingTime(state().JuiceMakeTime[kitchen_.equipment.GlassMachineValue]);
    // With instant cooking the glass could be full before halfFullAfter has passed, and the late
    // switch would set it back to Running.
    if (seconds > 0) {
        machines_[number].look().node()->run(
            sequence(wait(halfFullAfter), call([this, &glass] { set(glass, Filling::Running); })));
    }
    machines_[number].run(
        static_cast<float>(seconds), [this, &glass] { set(glass, Filling::Full); }, pause, voice);
}

void GlassMachines::set(Glass& glass, Filling state) {
    glass.state = state;
    glass.figure->wear(kitchen_.looks->glass(state));
}

}  // namespace game
