/*
 * Shows one restaurant with its ring of levels and runs what follows a won stage. A swipe turns
 * the ring while the finger moves; a tap is acted on at release and opens the shop or a level,
 * depending on where the finger came down. checkSchedule() runs in each frame and works through
 * waiting events one by one: task hint, flying rewards, finished restaurant, next level, next job,
 * missing life. Flags in the game state and the saved values carry most of these events between
 * screens.
 */
#include "screens/world_sub_selection.h"

#include <array>

#include "core/economy.h"
#include "core/machine_sounds.h"
#include "core/progress.h"
#include "core/screens.h"
#include "core/tasks.h"
#include "engine/audio.h"
#include "engine/menu.h"
#include "engine/saved_values.h"
#include "engine/text_format.h"
#include "popups/all_alert.h"
#include "screens/level_ring.h"
#include "screens/map_record.h"
#include "screens/screen.h"
#include "screens/selection_header_btn.h"

namespace game {
namespace {

// Also the wait in flyRewards(), so that the landing is handled when the pictures arrive.
constexpr float flightSeconds = 1;
constexpr float admiredSeconds = 0.6f;  // until the next board may open and hide the counters
constexpr int rewardsZ = 50;

// The position of the dish on each restaurant's roof, in the house picture.
constexpr std::array<std::array<Point, 5>, 3> roofs{{
    {{{282, 272}, {234, 187}, {266, 246}, {336, 240}, {275, 281}}},
    {{{308, 151}, {250, 172}, {280, 183}, {275, 142}, {294, 140}}},
    {{{270, 160}, {279, 136}, {264, 110}, {284, 126}, {270, 160}}},
}};

std::string keysText(int keys) { return format("%d/%d", keys, restaurantKeyCount); }
int keysHere() { return restaurantKeys(state().WorldNo, state().MainLevelNumber); }
// WorldMap reads a flag of the same name to celebrate the next restaurant, so both must build it
// alike.
std::string toldKey() { return format("IsAllLevelDoneAlert1_%d_%d", state().WorldNo, state().MainLevelNumber); }

}  // namespace

World_SubSelection::World_SubSelection() {
    GameState& s = state();
    clearScreenFlags();
    s.isSubSelection = true;
    // If the flag stayed set, addKeys() would show one key too few.
    if (!s.isLevelDone) s.isKeyAnimation = false;  // no key is on its way
    StopSound();

    header_ = add(std::make_unique<Selection_Header_Btn>(), Selection_Header_Btn::zOrder);
    addBackground(this, format("wa%d_sub_bg.png", s.WorldNo));
    ring_ = add(std::make_unique<LevelRing>());
    ring_->position = onScreen(512, 316);
    ring_->scale = screenScale();
    addHouse();
    addKeys();
    addUpgradeButton();
    everyFrame("checkSchedule", [this] { checkSchedule(); });
}

void World_SubSelection::addHouse() {
    const int world = state().WorldNo;
    const int restaurant = state().MainLevelNumber;
    Sprite* garden = addSprite(format("wa%d_sub_bg_1.png", world), onScreen(550, 450), 5);
    Sprite* house = addSprite(format("wa%d_sub_house_%d.png", world, restaurant), onScreen(512, 409), 5);
    garden->scale = house->scale = screenScale();
    // World and restaurant count from 1, the table from 0: world 2, restaurant 3 finds {280, 183}.
    // Numbers outside the table make at() throw.
    addRoofFood(house, world, restaurant, roofs.at(world - 1).at(restaurant - 1));
}

void World_SubSelection::addKeys() {
    Sprite* sign = addSprite("key_base.png", onScreen(235, 558), 6);
    sign->scale = state().minscale;
    sign->addSprite("key_base_light_1.png", sign->centre())
        ->run(framesForever({"key_base_light_1.png", "key_base_light_2.png"}, 0.2f));
    const TextStyle style{.size = 28, .outline = 2, .outlineColour = {0, 0, 105}};
    // A key that is still to fly in is already counted as owned: with 12 keys the sign says 11/25
    // until flyKey() sets it to 12/25.
    keys_ = sign->addLabel(keysText(keysHere() - (state().isKeyAnimation ? 1 : 0)), style, {71, 56});
    keys_->rotation = -30;
}

void World_SubSelection::addUpgradeButton() {
    upgradeButton_ = addSprite("BT_upgrade.png", onScreen(761, 626), 6);
    upgradeButton_->scale = state().minscale;
    std::vector<std::string> run;
    for (int i = 1; i <= 5; ++i) run.push_back(format("BT_upgrade_run_%d.png", i));
    upgradeButton_->addSprite(run.front(), upgradeButton_->centre())->run(framesForever(run, 0.2f));
    upgradeButton_->addSprite("BT_upgrade_light_1.png", upgradeButton_->centre())
        ->run(framesForever({"BT_upgrade_light_1.png", "BT_upgrade_light_2.png"}, 0.2f));
}

bool World_SubSelection::onTouchesBegan(Point at) {
    touchStart_ = at;
    swiping_ = swipedLeft_ = false;
    return true;
}

// However far the finger moves, the ring turns by one level at a time. After a turn to the next level it turns back
// only with a new touch, so that a trembling finger doesn't turn it back and forth.
void World_SubSelection::onTouchesMoved(Point at) {
    // Once a swipe, the touch stays one even if the finger comes back, so letting go doesn't count
    // as a tap. A swipe that began beside the ring turns nothing.
    swiping_ = swiping_ || !isTap(touchStart_, at);
    if (!swiping_ || !ring_->hit(touchStart_)) return;
    if (at.x < touchStart_.x) {
        swipedLeft_ = true;
        ring_->turnToNext();
    } else if (!swipedLeft_) {
        ring_->turnToPrevious();
    }
}

void World_SubSelection::onTouchesEnded(Point) {
    if (swiping_ || header_->alertUp()) return;
    if (upgradeButton_->hit(touchStart_)) {
        audio().play("button.mp3");
        state().AlertNo = LevelStartAlert;
        openShop();
    } else if (const int level = ring_->levelAt(touchStart_)) {
        audio().play("button.mp3");
        openLevel(level);
    }
}

bool World_SubSelection::onKeyReleased() {
    openScreen(screens().title, slowFade);
    return true;
}

void World_SubSelection::openLevel(int level) {
    chooseLevel(level);
    if (state().SubLevelNumber > 3) {
        open(NoMoreJobAlert);
    } else {
        open(mayPlay() ? LevelStartAlert : LifeAlert);
    }
}

void World_SubSelection::open(AlertKind kind) { openAlert(this, kind); }

// Starts one thing at a time, and nothing while a pop-up is open or rewards are flying.
void World_SubSelection::checkSchedule() {
    GameState& s = state();
    if (busy() || header_->alertUp()) return;
    // A finished task goes first and holds back the rest as long as completedTask() isn't 0.
    if (openTaskHint()) return;
    // One branch runs at a time and clears its own trigger, or it would start again later. The
    // rewards come before restaurantDone(), so the last key lands before the next restaurant is
    // announced.
    if (s.isLevelDone) {
        flyRewards();
    } else if (restaurantDone()) {
        announceNext();
    } else if (nextLevelDue_) {
        nextLevelDue_ = false;
        chooseLevel(highestLevel());
        open(LevelStartAlert);
    } else if (s.isFindNewJob) {
        s.isFindNewJob = false;
        openNextJob();
    } else if (s.isBoosterRewardLifeZero) {
        s.isBoosterRewardLifeZero = false;
        open(LifeAlert);
    }
}

bool World_SubSelection::openTaskHint() {
    if (completedTask() == 0) return false;
    open(TaskDoneAlert);
    return true;
}

// The player has owned the rewards since the stage was won; the header counts them when they have landed.
void World_SubSelection::flyRewards() {
    GameState& s = state();
    s.isLevelDone = false;
    s.Delay_Value = flightSeconds;
    s.isCoinAddFromLevel = true;
    s.isDiamondAddFromLevel = true;

    // Touches come back after 1 + 0.6 = 1.6 seconds, at the end of the sequence below.
    TouchStatus(false);
    addFlight(format("coin_particle_%d.png", s.WorldNo), onScreen(450, 700));
    addFlight("diamond_particle.png", onScreen(606, 700));
    if (s.isKeyAnimation) flyKey();
    run(sequence(wait(flightSeconds), call([this] { rewardsHaveLanded(); }), wait(admiredSeconds),
                 call([this] { TouchStatus(true); })));
}

void World_SubSelection::addFlight(const std::string& picture, Point to) {
    Particles* swarm = addParticles("CoinMoveParticle.plist", onScreen(512, 20), rewardsZ);
    swarm->setPicture(picture);
    swarm->run(sequence(moveTo(flightSeconds, to), hide()));
}

void World_SubSelection::flyKey() {
    // Cleared at the start, so the key flies once; the sign is brought up to date when the key
    // arrives.
    state().isKeyAnimation = false;
    Sprite* key = addSprite("world_key.png", onScreen(512, -100), rewardsZ);
    key->scale = state().minscale;
    key->run(sequence(moveTo(flightSeconds, onScreen(275, 558)), hide(), call([this] {
                          keys_->text = keysText(keysHere());
                          sparkle(keys_, keys_->centre());
                      })));
}

void World_SubSelection::rewardsHaveLanded() {
    audio().play("coin.mp3");
    ring_->run(sequence(wait(0.2f), playSound("diamond.mp3"), playSound("key.mp3")));
    // While the last level has fewer than three stars, another level is due. checkSchedule()
    // offers it only after a finished restaurant has been announced.
    nextLevelDue_ = starsWon(lastLevel) < 3;
}

// The saved flag limits this to one announcement per restaurant and world; announceNext() sets it.
bool World_SubSelection::restaurantDone() const {
    return keysHere() == restaurantKeyCount && !saved().getBool(toldKey());
}

void World_SubSelection::announceNext() {
    saved().setBool(toldKey(), true);
    // Restaurants 1 to 4 lead to NewFoodAlert. After the fifth, worlds 1 and 2 lead to
    // NewWorldAlert, and world 3 to ResetAlert.
    if (state().MainLevelNumber < 5) {
        open(NewFoodAlert);
    } else {
        open(state().WorldNo < 3 ? NewWorldAlert : ResetAlert);
    }
}

// Takes the lowest level without three stars: with 3, 2 and 3 stars that is level 2. If all levels
// up to the highest have three, nothing opens, and the request has already been cleared.
void World_SubSelection::openNextJob() {
    for (int level = 1; level <= highestLevel(); ++level) {
        if (starsWon(level) == 3) continue;
        chooseLevel(level);
        open(LevelStartAlert);
        return;
    }
}

}  // namespace game
