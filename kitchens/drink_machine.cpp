#include "kitchens/drink_machine.h"

#include <algorithm>

#include "engine/audio.h"
#include "kitchens/kitchen.h"

namespace game {

DrinkMachine::DrinkMachine(Kitchen& kitchen)
    : Station(kitchen),
      machine_(kitchen.looks->drinkMachine(kitchen),
               {kitchen.record.drinkSound, kitchen.record.drinkSoundLoops, state().soundautofood}) {
    for (const Place& place : kitchen.record.glasses[kitchen.equipment.GlassMachineValue - 1]) {
        Skeleton* figure = kitchen.addFigure("drink", kitchen.record.spout);
        figure->wear(kitchen.looks->glass(Filling::Full));
        figure->visible = false;
        glasses_.push_back({figure, place});
    }
}

void DrinkMachine::everyFrame() {
    if (!isDrinkServedOnce_ || !kitchen_.playing() || machine_.running()) return;
    const auto missing = [](const Glass& glass) { return glass.state == Filling::Empty && !glass.figure->busy(); };
    if (std::ranges::any_of(glasses_, missing)) MakeJuice();
}

void DrinkMachine::MakeJuice() {
    const float seconds =
        static_cast<float>(kitchen_.makingTime(state().JuiceMakeTime[kitchen_.equipment.GlassMachineValue]));
    machine_.run(
        seconds, [this] { CheckGlassNo(); }, 0.1f);
}

// Every glass that is missing when a run ends comes back, also one that was served while it ran.
void DrinkMachine::CheckGlassNo() {
    if (!kitchen_.playing()) return;
    for (Glass& glass : glasses_) {
        if (glass.state != Filling::Empty) continue;
        glass.state = Filling::Running;
        kitchen_.place(glass.figure, kitchen_.record.spout);
        glass.figure->visible = true;
        glass.figure->run(sequence(moveTo(0.3f, onScreen(glass.place.at)), call([this, &glass] {
                                       kitchen_.place(glass.figure, glass.place);
                                       glass.state = Filling::Full;
                                   })));
    }
}

bool DrinkMachine::tap(Point at) {
    for (Glass& glass : glasses_) {
        if (glass.state != Filling::Full || !glass.figure->hit(at)) continue;
        if (kitchen_.tutorial.open(GlassGate)) GlasssAction(glass, at);
        return true;
    }
    return false;
}

void DrinkMachine::GlasssAction(Glass& glass, Point at) {
    kitchen_.tutorial.learned(Lesson::FirstDrink);
    audio().play("snd_ButtonM.mp3");
    kitchen_.answerTap(glass.figure, "drink_a");
    isDrinkServedOnce_ = true;
    if (!kitchen_.serving.serve(Drink, at)) return;
    glass.figure->visible = false;
    glass.state = Filling::Empty;
}

}  // namespace game
