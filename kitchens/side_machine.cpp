/*
 * Takes each slot from Empty through Running to Full, and back to Empty once its item is served. A
 * tap starts the machine's run; the end of that run sends a flyer to each empty slot, which turns
 * full when its flyer lands. Tap handlers and flights keep references to elements of slots_, so
 * that vector must not change size after the constructor.
 */
#include "kitchens/side_machine.h"

#include "engine/audio.h"
#include "kitchens/kitchen.h"

namespace game {

SideMachine::SideMachine(Kitchen& kitchen)
    : Station(kitchen),
      machine_(kitchen.looks->sideMachine(kitchen), {kitchen.record.sideSound, true, state().soundtapfood}) {
    const std::string picture = kitchen.file(kitchen.equipment.fill(kitchen.record.sideFlyerPicture, {Side}));
    for (int number = 0; number < kitchen.equipment.sideSlots; ++number) {
        Skeleton* figure = kitchen.addFigure("tap_food", kitchen.record.sideSlots[number]);
        Sprite* flyer = kitchen.addPicture(picture, kitchen.record.sideFlyer);
        flyer->visible = false;
        slots_.push_back({figure, flyer});
        fill(slots_.back(), Filling::Empty);
    }
}

std::vector<TapTarget> SideMachine::tapTargets() {
    std::vector<TapTarget> all{{machine().node(), SideMachineGate, [this](Point) { tapMachine(); }}};
    for (SideSlot& slot : slots_) {
        TapTarget& target = all.emplace_back(slot.figure, SideSlotGate);
        // A slot that isn't full stays in the list without an answer: a direct hit still finds it,
        // but findTapTarget() won't choose it as the nearest.
        if (slot.state == Filling::Full) target.answer = [this, &slot](Point at) { SideAction(slot, at); };
    }
    return all;
}

void SideMachine::tapMachine() {
    if (kitchen_.record.sideMachineShrinks) shrink();
    if (machine_.running()) return;
    const Equipment& equipment = kitchen_.equipment;
    const int speed = kitchen_.record.sideTimeByLevel ? equipment.level(Side) : equipment.sideSlots;
    machine_.run(static_cast<float>(kitchen_.makingTime(state().OneTapMakeTime[speed])), [this] { MakeSide(); });
    kitchen_.tutorial.happened(Moment::SideStarted);
}

void SideMachine::shrink() {
    Node* figure = machine().node();
    // A tap in mid-shrink would take the reduced scale for the full one and leave the machine
    // smaller for good.
    if (figure->busy()) return;
    const Scale full = figure->scale;
    figure->run(sequence(scaleTo(0.1f, full.x - 0.1f, full.y - 0.1f), scaleTo(0.1f, full)));
}

void SideMachine::MakeSide() {
    for (SideSlot& slot : slots_) {
        if (slot.state != Filling::Empty) continue;
        // Marked before the flight, so that a run ending within these 0.3 seconds doesn't send a
        // second flyer.
        slot.state = Filling::Running;
        kitchen_.place(slot.flyer, kitchen_.record.sideFlyer);
        slot.flyer->run(sequence(show(), moveTo(0.3f, slot.figure->position), hide(), call([this, &slot] {
                                     fill(slot, Filling::Full);
                                     kitchen_.tutorial.happened(Moment::SideMade);
                                 })));
    }
}

void SideMachine::SideAction(SideSlot& slot, Point at) {
    kitchen_.tutorial.learned(Lesson::SideItem);
    audio().play("snd_ButtonM.mp3");
    kitchen_.answerTap(slot.figure, "tap_a");
    // If nothing takes the item, it stays in the slot for another tap.
    if (kitchen_.serving.serve(Side, at)) fill(slot, Filling::Empty);
}

void SideMachine::fill(SideSlot& slot, Filling state) {
    slot.state = state;
    slot.figure->wear(kitchen_.looks->sideSlot(state == Filling::Full));
}

}  // namespace game
