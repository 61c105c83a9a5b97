#include "kitchens/cooker.h"

#include "engine/audio.h"
#include "kitchens/kitchen.h"
#include "popups/all_alert.h"

namespace game {
namespace {

constexpr float burnTime = 12;

}  // namespace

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
    figure->run(sequence(wait(static_cast<float>(seconds)), call([this] {
                             cooked();
                             BurnFood();
                         })));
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
    if (canBurn()) {
        clock_.show(StationClock::Look::Burning);
    } else {
        clock_.hide();
    }
    kitchen_.tutorial.happened(Moment::Cooked);
}

bool Cooker::canBurn() const { return !kitchen_.isUltraCooker && !kitchen_.tutorial.teaches(Lesson::MainDish); }

void Cooker::BurnFood() {
    if (!canBurn() || alertOpen(&kitchen_) || !kitchen_.playing()) return;
    clock_.run(burnTime, [this] {
        set(Cooking::Burnt);
        clock_.hide();
        kitchen_.stage.breakCondition(LevelCondition::Burn);
    });
}

}  // namespace game
