/*
 * Turns a tap on a full glass into a served drink; the glass is emptied only if serve returns
 * true.
 */
#include "kitchens/drinks.h"

#include "engine/audio.h"
#include "kitchens/kitchen.h"

namespace game {

const std::vector<Place>& Drinks::places() const {
    // Level 1 uses the first list, level 3 the third.
    return kitchen_.record.glasses[kitchen_.equipment.GlassMachineValue - 1];
}

std::vector<TapTarget> Drinks::tapTargets() {
    std::vector<TapTarget> all;
    for (Glass& glass : glasses_) {
        TapTarget& target = all.emplace_back(glass.figure, GlassGate);
        // A glass that isn't full stays in the list without an answer, so a tap on it does
        // nothing.
        if (glass.state == Filling::Full) target.answer = [this, &glass](Point at) { GlasssAction(glass, at); };
    }
    return all;
}

void Drinks::GlasssAction(Glass& glass, Point at) {
    kitchen_.tutorial.learned(Lesson::FirstDrink);
    audio().play("snd_ButtonM.mp3");
    kitchen_.answerTap(glass.figure, "drink_a");
    isDrinkServedOnce_ = true;
    if (kitchen_.serving.serve(Drink, at)) served(glass);
}

}  // namespace game
