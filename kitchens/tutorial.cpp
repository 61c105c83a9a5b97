#include "kitchens/tutorial.h"

#include <algorithm>

#include "core/restaurant.h"
#include "engine/saved_values.h"
#include "kitchens/kitchen.h"
#include "popups/board_parts.h"

namespace game {

void Tutorial::build() {
    HintPicture_ = addDimmer(&kitchen_, 255);
    HintPicture_->globalZ = 2;
    HintPicture_->visible = false;
    makeReady(due());
    HintNote_ = addCookNote(&kitchen_, {512, 500}, 27);
    HintNote_.panel->globalZ = 3;
}

// Adds the hint pictures as hidden nodes: the engine loads those in advance, so that the game doesn't stall later.
void Tutorial::makeReady(Lesson lesson) {
    for (const HintStep& step : kitchen_.record.hints) {
        if (step.lesson == lesson && !step.picture.empty())
            HintPicture_->addSprite(kitchen_.own(step.picture), {})->visible = false;
    }
    if (lesson == Lesson::MainDish) makeReady(Lesson::FirstDrink);
}

Lesson Tutorial::due() const {
    const auto& hints = restaurant(kitchen_.record.kitchenNo).hints;
    const int level = state().LevelNumber;
    const auto untaught = [&](Lesson lesson) { return !saved().getBool(hints[static_cast<int>(lesson)]); };
    if (level == 1 && untaught(Lesson::MainDish)) return Lesson::MainDish;
    if (level == kitchen_.record.toppings.front().opensAt && untaught(Lesson::FirstTopping))
        return Lesson::FirstTopping;
    if (level == kitchen_.record.sideOpensAt && untaught(Lesson::SideItem)) return Lesson::SideItem;
    return Lesson::None;
}

void Tutorial::start() {
    lesson_ = due();
    if (!running()) {
        open_ = EveryGate;
        return;
    }
    kitchen_.TouchStatus(teaches(Lesson::FirstTopping));  // the other lessons allow taps only after their first hint
    happened(Moment::StageStarts);
}

void Tutorial::firstCustomerSits() {
    if (teaches(Lesson::FirstTopping)) return;  // its hint is shown when a dish is ready for the topping
    show(HintShows::PictureAndNote);
    kitchen_.TouchStatus(true);
}

void Tutorial::happened(Moment moment) {
    const auto& steps = kitchen_.record.hints;
    const auto step = std::ranges::find_if(
        steps, [&](const HintStep& each) { return each.lesson == lesson_ && each.moment == moment; });
    if (step == steps.end()) return;
    open_ = step->open;
    if (!step->picture.empty()) HintPicture_->setPicture(kitchen_.own(step->picture));
    HintPicture_->position = onScreen(Point{512, 384} + (teaches(Lesson::FirstDrink) ? firstGlassMoved() : Point{}));
    if (!step->text.empty()) HintNote_.text->text = step->text;
    show(step->shows);
}

// The hint picture frames the first glass of a kitchen with only one. With more glasses the first one may be elsewhere.
Point Tutorial::firstGlassMoved() const {
    const auto& places = kitchen_.record.glasses;
    return places[kitchen_.equipment.GlassMachineValue - 1][0].at - places[0][0].at;
}

void Tutorial::show(HintShows shows) {
    HintPicture_->visible = shows != HintShows::Hidden;
    HintNote_.panel->visible = shows == HintShows::PictureAndNote;
}

void Tutorial::learned(Lesson lesson) {
    const std::string& hint = restaurant(kitchen_.record.kitchenNo).hints[static_cast<int>(lesson)];
    if (!saved().getBool(hint)) saved().setBool(hint, true);
    if (lesson_ != lesson) return;
    if (lesson == Lesson::MainDish) {  // the drink's lesson follows in the same stage
        lesson_ = Lesson::FirstDrink;
        happened(Moment::StageStarts);
    } else {
        end();
    }
}

void Tutorial::end() {
    lesson_ = Lesson::None;
    open_ = EveryGate;
    show(HintShows::Hidden);
    kitchen_.stage.startClock();
    kitchen_.customers.arrive(2, 4);
}

}  // namespace game
