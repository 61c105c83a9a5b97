/*
 * Takes a piece of food from raw to cooked to burnt. MakeFood() starts an action on the figure
 * that ends in cooked(), which then starts the burn time on the clock. Because cooking runs on the
 * figure and burning on the clock, hold(), which touches only the clock, can't delay raw food.
 */
#include "kitchens/cooker.h"

#include "engine/audio.h"
#include "kitchens/kitchen.h"

namespace game {

// figure is declared before look_, so it is read from look before the move empties that pointer.
// clock_ comes last because it needs both.
Cooker::Cooker(Kitchen& kitchen, std::unique_ptr<CookerLook> look)
    : figure(look->node()),
      kitchen_(kitchen),
      look_(std::move(look)),
      clock_(figure->parent(), figure->toParent().apply(look_->clockPlace())) {}

void Cooker::set(Cooking next, int seconds) {
    state = next;
    if (state == Cooking::Free) food = Nothing;
    look_->shows(state, food, seconds);
    if (state == Cooking::Free) clock_.hide();
}

void Cooker::MakeFood(Food raw, int seconds) {
    food = raw;
    set(Cooking::Raw, seconds);
    figure->run(sequence(wait(static_cast<float>(seconds)), call([this] { cooked(); })));
    clock_.show(StationClock::Look::Making);
    clock_.run(static_cast<float>(seconds));
}

void Cooker::cooked() {
    set(Cooking::Cooked);
    if (kitchen_.isInstantCook) {
        Particles* sparks = figure->addParticles("magic.plist", look_->foodPlace(), 3);
        sparks->run(sequence(wait(1), call([sparks] { sparks->remove(); })));
    }
    audio().play("tikki.mp3");
    clock_.hide();
    BurnFood();
    kitchen_.tutorial.happened(Moment::Cooked);
}

void Cooker::hold(bool held) {
    clock_.hold(held);
    if (!held && state == Cooking::Cooked) BurnFood();
}

void Cooker::BurnFood() {
    if (kitchen_.isUltraCooker || kitchen_.tutorial.teaches(Lesson::MainDish)) return;
    clock_.show(StationClock::Look::Burning);
    clock_.run(burnTime, [this] {
        set(Cooking::Burnt);
        clock_.hide();
        kitchen_.stage.breakCondition(LevelCondition::Burn);
    });
}

}  // namespace game
