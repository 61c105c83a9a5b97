/*
 * Refills served glasses together, in one run of a shared machine. MakeJuice starts a run,
 * CheckGlassNo ends it by sending every empty glass from the spout to its place, and served
 * empties a glass again. stageStarts begins the first run; once a full glass has been tapped,
 * everyFrame begins the later ones.
 */
#include "kitchens/drink_machine.h"

#include <algorithm>

#include "kitchens/kitchen.h"

namespace game {

DrinkMachine::DrinkMachine(Kitchen& kitchen)
    : Drinks(kitchen),
      machine_(kitchen.looks->drinkMachine(kitchen),
               {kitchen.record.drinkSound, kitchen.record.drinkSoundLoops, state().soundautofood}) {
    for (const Place& place : places()) {
        Skeleton* figure = kitchen.addFigure("drink", place);
        // Glasses look full from the start; an empty one is just invisible.
        figure->wear(kitchen.looks->glass(Filling::Full));
        figure->visible = false;
        glasses_.push_back({figure, place});
    }
}

void DrinkMachine::everyFrame() {
    if (!isDrinkServedOnce_ || !kitchen_.playing() || machine_.running()) return;
    // A glass that has just been served is still busy with answerTap's one-second wait, so it
    // starts no run until that ends.
    const auto missing = [](const Glass& glass) { return glass.state == Filling::Empty && !glass.figure->busy(); };
    if (std::ranges::any_of(glasses_, missing)) MakeJuice();
}

void DrinkMachine::MakeJuice() {
    const float seconds =
        static_cast<float>(kitchen_.makingTime(state().JuiceMakeTime[kitchen_.equipment.GlassMachineValue]));
    machine_.run(
        seconds, [this] { CheckGlassNo(); }, 0.1f);
}

// Refills every served glass, also those that were served during the run. On its way from the spout, a glass already
// has its final size.
void DrinkMachine::CheckGlassNo() {
    if (!kitchen_.playing()) return;
    const Place& spout = kitchen_.record.spout;
    for (Glass& glass : glasses_) {
        if (glass.state != Filling::Empty) continue;
        glass.state = Filling::Running;
        kitchen_.place(glass.figure, {spout.at, spout.z, glass.place.fit, glass.place.size});
        glass.figure->visible = true;
        // The actions keep a reference to the glass, so glasses_ must not grow after the
        // constructor.
        glass.figure->run(sequence(moveTo(0.3f, onScreen(glass.place.at)), call([this, &glass] {
                                       kitchen_.place(glass.figure, glass.place);
                                       glass.state = Filling::Full;
                                   })));
    }
}

void DrinkMachine::served(Glass& glass) {
    glass.figure->visible = false;
    glass.state = Filling::Empty;
}

}  // namespace game
