/*
 * Turns taps on trays, cookers and plates into finished dishes. Raw food goes from its tray to a
 * free cooker and from there to a plate, which must hold the base first if the kitchen has one;
 * toppings come last. Food is a set of bits, so each step adds its part to the plate's food with
 * an or. tapTargets() connects the figures to these steps, and a tap on a filled plate serves it
 * or, if nobody takes it, counts towards throwing it away.
 */
#include "kitchens/dish_line.h"

#include <algorithm>
#include <utility>

#include "engine/audio.h"
#include "engine/text_format.h"
#include "kitchens/kitchen.h"
#include "popups/all_alert.h"

namespace game {
namespace {

constexpr double doubleTapTime = 0.3;
constexpr char doubleTap[] = "double tap";

}  // namespace

DishLine::DishLine(Kitchen& kitchen) : Station(kitchen), Dustbin_(kitchen) {
    addPlates();
    RawTray_ = kitchen.addFigure("raw", kitchen.record.rawTray);
    RawTray_->wear(kitchen.looks->rawTray());
    if (kitchen.record.hasBase()) {
        BaseTray_ = kitchen.addFigure("base", kitchen.record.baseTray);
        BaseTray_->wear(kitchen.looks->baseTray());
    }
    addCookers();
    addToppings();
}

void DishLine::addPlates() {
    const int count = kitchen_.equipment.NoOfPlate;
    PlateBoard_ = kitchen_.addPicture(kitchen_.own(format("plate_lock_%d.png", count - 1)), kitchen_.record.plateBoard);
    // With four plates the board is made invisible rather than left out, since the plates are
    // attached to it.
    if (count == 4 && !kitchen_.record.plateBoardStays) PlateBoard_->opacity = 0;
    for (int number = 0; number < count; ++number) {
        plates_.push_back({kitchen_.addFigureOn(PlateBoard_, "ready", kitchen_.record.plates[number])});
    }
}

void DishLine::addCookers() {
    const int count = kitchen_.equipment.NoOfFrayer;
    CookerBoard_ = kitchen_.addPicture(kitchen_.own(kitchen_.looks->cookerBoard()), kitchen_.record.cookerBoard);
    for (int number = 1; number <= count; ++number) {
        cookers_.emplace_back(kitchen_, kitchen_.looks->makeCooker(kitchen_, CookerBoard_, number));
    }
}

void DishLine::addToppings() {
    const auto& trays = kitchen_.record.toppings;
    for (int number = 0; number < kitchen_.equipment.DecorationNo; ++number) {
        const ToppingTray& tray = trays[number];
        if (state().LevelNumber < tray.opensAt) continue;
        const std::string picture = kitchen_.file(kitchen_.equipment.fill(tray.picture, {tray.part}));
        toppings_.push_back({&tray, kitchen_.addPicture(picture, tray.place)});
    }
}

// The answers depend on what the cookers and plates hold at this moment, so a list goes out of
// date when that changes. They also refer to elements of toppings_, cookers_ and plates_, which
// must stay in place while the list is in use.
std::vector<TapTarget> DishLine::tapTargets() {
    std::vector<TapTarget> all{{Dustbin_.figure()}, {RawTray_, RawTrayGate, [this](Point) { tapRawTray(); }}};
    if (BaseTray_) all.push_back({BaseTray_, BaseTrayGate, [this](Point) { tapBaseTray(); }});
    for (const Tray& tray : toppings_) {
        all.push_back({tray.figure, ToppingGate, [this, &tray](Point) { tapTopping(tray); }});
    }
    for (Cooker& cooker : cookers_) {
        TapTarget& target = all.emplace_back(cooker.figure, CookerGate);
        if (cooker.done()) target.answer = [this, &cooker](Point at) { tapCooker(cooker, at); };
    }
    for (Plate& plate : plates_) {
        TapTarget& target = all.emplace_back(plate.figure, PlateGate);
        if (plate.food != Nothing) target.answer = [this, &plate](Point at) { tapPlate(plate, at); };
    }
    return all;
}

void DishLine::hold(bool held) {
    for (Cooker& cooker : cookers_) {
        cooker.hold(held);
        // After a paid chance, burnt food is removed: some stages are lost when the player throws it away.
        if (!held && cooker.state == Cooking::Burnt) clearBurntFood(cooker);
    }
}

// Trays

void DishLine::tapRawTray() {
    audio().play("button.mp3");
    kitchen_.answerTap(RawTray_, kitchen_.equipment.fill(kitchen_.record.rawTrayTapped, {Main}));
    takeRaw();
}

void DishLine::takeRaw() {
    Cooker* free = freeCooker();
    if (!free) return;
    cook(*free, Main);
    kitchen_.tutorial.happened(Moment::RawInCooker);
}

void DishLine::tapBaseTray() {
    audio().play("button.mp3");
    kitchen_.answerTap(BaseTray_, "base_a");
    Plate* empty = firstPlate(Nothing);
    if (!empty) return;
    fill(*empty, Base);
    kitchen_.tutorial.happened(Moment::BaseOnPlate);
}

void DishLine::tapTopping(const Tray& tray) {
    // A tap during the animation must not read the scale, or a squeezed size would be taken for
    // the full one and the tray would stay deformed.
    if (!tray.figure->busy()) {
        const Scale full = tray.figure->scale;
        tray.figure->run(sequence(scaleTo(0.1f, full.x + 0.1f, full.y - 0.1f), scaleTo(0.1f, full)));
    }
    const Food topping = tray.record->part;
    // A topping needs the main part on the plate, fits only once, and must lead to a dish that the
    // record knows. The first plate that meets all three conditions gets it.
    const auto takes = [&](const Plate& plate) {
        return (plate.food & Main) && !(plate.food & topping) && kitchen_.record.dish(plate.food | topping);
    };
    const auto plate = std::ranges::find_if(plates_, takes);
    if (plate == plates_.end()) return;
    fill(*plate, plate->food | topping);
    kitchen_.tutorial.learned(Lesson::FirstTopping);
}

// Cookers

Cooker* DishLine::freeCooker() {
    const auto free = std::ranges::find(cookers_, Cooking::Free, &Cooker::state);
    return free == cookers_.end() ? nullptr : &*free;
}

void DishLine::cook(Cooker& cooker, Food food) {
    if (!kitchen_.record.dropSound.empty()) audio().play(kitchen_.record.dropSound);
    kitchen_.run(sequence(wait(kitchen_.record.cookSoundAfter), call([this] { startFrySound(); })));
    // The cooking time depends on the number of cookers: with three of them, FoodCookTime[2] is
    // used.
    cooker.MakeFood(food, kitchen_.makingTime(state().FoodCookTime[kitchen_.equipment.NoOfFrayer - 1]));
}

void DishLine::tapCooker(Cooker& cooker, Point at) {
    if (cooker.state == Cooking::Cooked) {
        // If no plate is ready, the food stays in the cooker and can still burn. takeOut() must
        // come before empty(), which clears the food it reads.
        if (!takeOut(cooker, at)) return;
        cooker.empty();
        FrySoundCheck();
    } else {
        // Only burnt food gets here, as tapTargets() gives free and raw cookers no answer.
        // cooker.food has to be passed on before clearBurntFood() resets it.
        Dustbin_.take(burntPicture(cooker.food), at);
        clearBurntFood(cooker);
    }
}

void DishLine::clearBurntFood(Cooker& cooker) {
    cooker.empty();
    FrySoundCheck();
    kitchen_.tutorial.happened(Moment::BurntFoodGone);
}

bool DishLine::takeOut(Cooker& cooker, Point) {
    // Only an exact match counts: with a base, the plate must hold Base alone, so one that already
    // has a main part is passed over.
    Plate* plate = firstPlate(kitchen_.record.hasBase() ? Base : Nothing);
    if (!plate) return false;
    fill(*plate, plate->food | cooker.food);
    kitchen_.tutorial.happened(Moment::DishOnPlate);
    return true;
}

std::string DishLine::burntPicture(Food) const { return kitchen_.equipment.fill(kitchen_.record.burntPicture, {Main}); }

void DishLine::startFrySound() {
    // One sound serves all cookers. The check happens after the delay set in cook(), so an alert
    // that opened in the meantime keeps the sound off.
    if (isFrySoundOn_ || kitchen_.isInstantCook || alertOpen(&kitchen_)) return;
    isFrySoundOn_ = true;
    state().soundply = audio().play(kitchen_.record.cookSound, true);
}

void DishLine::FrySoundCheck() {
    if (!isFrySoundOn_ || cookingIsHeard()) return;
    isFrySoundOn_ = false;
    audio().stop(state().soundply);
}

// The sound ends when the last finished piece is taken out, even if others are still cooking.
bool DishLine::cookingIsHeard() const { return std::ranges::any_of(cookers_, &Cooker::done); }

// Plates

Plate* DishLine::firstPlate(Food food) {
    const auto found = std::ranges::find(plates_, food, &Plate::food);
    return found == plates_.end() ? nullptr : &*found;
}

void DishLine::fill(Plate& plate, Food food) {
    plate.food = food;
    plate.figure->wear(kitchen_.looks->plate(food));
    if (food != Nothing) kitchen_.play(plate.figure, "ready_a", false);
}

// Serving comes first. Only a tap that serves nobody counts towards a double tap, so a wanted dish
// leaves on the first tap and an unwanted one needs a second tap within 0.3 seconds to be thrown
// away.
void DishLine::tapPlate(Plate& plate, Point at) {
    audio().play("snd_ButtonM.mp3");
    kitchen_.answerTap(plate.figure, "ready_a");
    if (FoodAction(plate, at) || !isSecondTap(plate.figure)) return;
    const Food unwanted = plate.food;
    fill(plate, Nothing);
    FrySoundCheck();
    DustbinAction(unwanted, at);
}

bool DishLine::FoodAction(Plate& plate, Point at) {
    if (!kitchen_.serving.serve(plate.food, at)) return false;
    fill(plate, Nothing);
    kitchen_.tutorial.learned(Lesson::MainDish);
    return true;
}

// Taps on one plate at 0 and 0.2 seconds make a pair, and the exchange forgets the plate, so a
// third tap starts anew. A tap on another plate replaces the remembered one and starts the time
// again.
bool DishLine::isSecondTap(const Node* figure) {
    kitchen_.unschedule(doubleTap);
    if (std::exchange(LastTapped_, nullptr) == figure) return true;
    LastTapped_ = figure;
    kitchen_.once(doubleTap, doubleTapTime, [this] { LastTapped_ = nullptr; });
    return false;
}

void DishLine::DustbinAction(Food food, Point at) {
    // Food that is no dish, such as a base without a main part, has no picture of its own in the
    // menu, so barePicture is used.
    const Dish* dish = kitchen_.record.dish(food);
    Dustbin_.take(dish ? kitchen_.equipment.fill(dish->picture + ".png", dish->levels)
                       : kitchen_.equipment.fill(kitchen_.record.barePicture, {Base}),
                  at);
}

}  // namespace game
