#include "kitchens/drinks.h"

#include "engine/audio.h"
#include "kitchens/kitchen.h"

namespace game {

const std::vector<Place>& Drinks::places() const {
    return kitchen_.record.glasses[kitchen_.equipment.GlassMachineValue - 1];
}

bool Drinks::tap(Point at) {
    for (Glass& glass : glasses_) {
        if (glass.state != Filling::Full || !glass.figure->hit(at)) continue;
        if (kitchen_.tutorial.open(GlassGate)) GlasssAction(glass, at);
        return true;
    }
    return false;
}

void Drinks::GlasssAction(Glass& glass, Point at) {
    kitchen_.tutorial.learned(Lesson::FirstDrink);
    audio().play("snd_ButtonM.mp3");
    kitchen_.answerTap(glass.figure, "drink_a");
    isDrinkServedOnce_ = true;
    if (kitchen_.serving.serve(Drink, at)) served(glass);
}

}  // namespace game
