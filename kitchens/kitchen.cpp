/*
 * Builds the screen of a stage from its record and then runs it. The constructor saves new
 * unlocks, reads the upgrades, resets the shared flags, opens the target alert and creates the
 * stations. Each frame, checkSchedule looks for isLevelStart, starts the stage once, and lets the
 * stations and the stage work. A tap goes through onTouchesBegan to the targets that the stations
 * offer at that moment, with the tutorial's gates applied.
 */
#include "kitchens/kitchen.h"

#include <utility>

#include "core/economy.h"
#include "core/machine_sounds.h"
#include "core/restaurant.h"
#include "engine/audio.h"
#include "engine/director.h"
#include "engine/text_format.h"
#include "kitchens/drink_machine.h"
#include "kitchens/glass_machines.h"
#include "popups/all_alert.h"

namespace game {
namespace {

// Returns its argument so that the unlocks can be saved inside the initializer list, before
// Equipment reads them.
const KitchenRecord& unlocked(const KitchenRecord& record) {
    unlockForLevel(record, state().LevelNumber);
    return record;
}

std::string idleAnimation(const std::string& kind) {
    if (kind == "tap_food") return "tap_s";
    if (kind == "drink_machine") return "drink_machine_a";
    return kind == "cook" ? "cook_s_1" : kind + "_s";
}

// These flags live in the shared state and outlast a kitchen. Left as they were, a finished stage
// would make playing() false in the next one.
void clearStageFlags() {
    GameState& now = state();
    now.TotalLocalCoin = 0;
    now.isLevelDone = now.isLevelFail = false;
    now.isAddMoreCustomerOrTime = false;
    now.isCondition1Fail = now.isCondition2Fail = false;
    now.isLevelStart = now.isOneTime = false;
    now.isCustomerAdd_UseDiamond = now.isTimeFinish = now.isGetChance = false;
    now.isOutOfTime_Ch_Close = now.isChance_Close = false;
    now.isDoubleCoinBoosterActive = false;
    now.Ch_StayTime = customerPatience;
    now.Ch_Time = timeBetweenCustomers;
}

}  // namespace

std::unique_ptr<Scene> Kitchen::createScene(const KitchenRecord& record) {
    return Scene::with(std::make_unique<Kitchen>(record));
}

// Members are initialized in the order of the header: equipment must stay declared before looks,
// which is made from it.
Kitchen::Kitchen(const KitchenRecord& own)
    : record(own),
      rule(currentStageRule()),
      orders(stageOrders(own.kitchenNo, state().LevelNumber, state().SubLevelNumber)),
      equipment(unlocked(own)),
      looks(own.looks(equipment)) {
    audio().setMusicVolume(0);
    StopSound();  // the last stage's machines may still be heard
    clearStageFlags();
    addPicture(record.background, {{512, 384}});
    openAlert(this, LevelTargetAlert);
    // Comes after clearStageFlags, which would switch the double coins off again.
    takeBooster();
    addSprites();
    everyFrame("checkSchedule", [this] { checkSchedule(); });
}

Kitchen::~Kitchen() = default;

void Kitchen::takeBooster() {
    const BoosterKind booster = takeChosenBooster();
    isUltraCooker = booster == UltraCooker;
    isInstantCook = booster == InstantCook;
    state().isDoubleCoinBoosterActive = booster == DoubleCoin;
}

void Kitchen::addSprites() {
    stage.begin();
    PauseButton_ = addSprite("bt_pause.png", onScreen(958, 712));
    PauseButton_->scale = state().minscale;
    header.SetHeader();
    customers.build();
    addCounters();
    dishes = record.dishLine ? record.dishLine(*this) : std::make_unique<DishLine>(*this);
    if (record.machineForEachGlass) {
        drinks = std::make_unique<GlassMachines>(*this);
    } else {
        drinks = std::make_unique<DrinkMachine>(*this);
    }
    // An earlier level that is replayed has no side machine, even if slots are owned; sides then
    // stays null.
    if (equipment.sideSlots > 0 && state().LevelNumber >= record.sideOpensAt) {
        sides = std::make_unique<SideMachine>(*this);
    }
    tutorial.build();
    stage.build();
}

void Kitchen::addCounters() {
    int number = 0;
    // The numbers in the list are z-orders; the position in the list picks the picture,
    // table_1.png for the first.
    for (const int height : record.counters) {
        addPicture(own(format("table_%d.png", ++number)), {{512, 384}, height});
    }
    for (const DrinkMachinePart& part : record.drinkMachineParts) {
        addPicture(own(fillNumbers(part.picture, {equipment.GlassMachineValue})), part.place);
    }
}

void Kitchen::place(Node* node, const Place& at) {
    node->position = onScreen(at.at);
    // An even fit keeps the proportions. Otherwise scaleX 1.5, scaleY 1 and size 2 give a scale of
    // 3 by 2.
    node->scale = at.fit == Fit::even ? Scale(state().minscale * at.size)
                                      : Scale(state().scaleX * at.size, state().scaleY * at.size);
    node->z = at.z;
}

Sprite* Kitchen::addPicture(const std::string& file, const Place& at) {
    Sprite* picture = addSprite(file, {});
    place(picture, at);
    return picture;
}

Skeleton* Kitchen::addFigure(const std::string& kind, const Place& at) {
    Skeleton* figure = addSkeleton(own(kind + "_ani"), {});
    place(figure, at);
    play(figure, idleAnimation(kind), true);
    return figure;
}

Skeleton* Kitchen::addFigureOn(Node* board, const std::string& kind, const Place& at) {
    // Position and size are relative to the board, so they aren't converted to the screen as in
    // place.
    Skeleton* figure = board->addSkeleton(own(kind + "_ani"), at.at, at.z);
    figure->scale = at.size;
    play(figure, idleAnimation(kind), true);
    return figure;
}

std::string Kitchen::file(const std::string& picture) const { return kitchenFile(picture); }
std::string Kitchen::own(const std::string& picture) const {
    return file(restaurant(record.kitchenNo).picturePrefix + "_" + picture);
}

void Kitchen::play(Skeleton* figure, const std::string& animation, bool loop) {
    figure->play(restaurant(record.kitchenNo).picturePrefix + "_" + animation, loop);
}

void Kitchen::answerTap(Skeleton* figure, const std::string& animation) {
    // The wait below keeps the figure busy for a second, so quick taps don't restart the
    // animation.
    if (figure->busy()) return;
    play(figure, animation, false);
    figure->run(wait(1));
}

bool Kitchen::playing() const { return !state().isLevelDone && !state().isLevelFail; }

bool Kitchen::onTouchesBegan(Point at) {
    if (alertOpen(this) || !playing()) return true;
    if (stage.tapConditionScreen() || stage.over()) return true;
    // target points into this list, so the list must live until the answer has run.
    const std::vector<TapTarget> targets = tapTargets();
    const TapTarget* target = findTapTarget(targets, at);
    if (target && target->answer) target->answer(at);
    return true;
}

std::vector<TapTarget> Kitchen::tapTargets() {
    std::vector<TapTarget> all;
    for (Station* station : stations()) {
        for (TapTarget& target : station->tapTargets()) {
            // A target behind a closed gate stays in the list without an answer, so a tap on it
            // does nothing.
            if (!tutorial.open(target.gate)) target.answer = nullptr;
            all.push_back(std::move(target));
        }
    }
    if (!tutorial.showing()) all.push_back({PauseButton_, EveryGate, [this](Point) { pauseGame(); }});
    return all;
}

std::vector<Station*> Kitchen::stations() const {
    std::vector<Station*> all{dishes.get(), drinks.get()};
    if (sides) all.push_back(sides.get());
    return all;
}

void Kitchen::pauseGame() {
    audio().play("button.mp3");
    director().pause();
    PauseSound();
    openAlert(this, PauseAlert);
}

void Kitchen::checkSchedule() {
    // The first exchange uses up the start signal, the second lets just one signal through: a
    // later isLevelStart finds isOneTime true and starts nothing.
    if (std::exchange(state().isLevelStart, false) && !std::exchange(state().isOneTime, true)) startStage();
    // A lost stage goes on from here, so a station has to check playing() itself, as DrinkMachine
    // does.
    if (state().isLevelDone) return;
    for (Station* station : stations()) station->everyFrame();
    stage.answerOffers();
}

void Kitchen::startStage() {
    for (Station* station : stations()) station->stageStarts();
    tutorial.start();
    if (tutorial.running()) {
        // The clock isn't started here while a tutorial runs.
        customers.arrive(1, 1);
    } else {
        stage.startClock();
        customers.arrive(1, 4);
    }
}

void Kitchen::PauseAction() { hold(true); }
void Kitchen::ResumeAction() { hold(false); }

void Kitchen::hold(bool held) {
    held ? PauseSound() : ResumeSound();
    customers.hold(held);
    for (Station* station : stations()) station->hold(held);
}

}  // namespace game
