/*
 * Builds the title screen and brings it to life in timed steps. The constructor resets the game
 * state and adds the pictures and the side buttons, with the buttons still outside their final
 * places. Half a second later Generatebird() slides them in, grows the play button and plays the
 * welcome, and at its end turns touches on. A tap on the play button runs play(), which locks the
 * screen and after a second lets Next_Wait() choose the next screen. An open pop-up, found by its
 * tag, blocks the taps and the back key.
 */
#include "screens/main_screen.h"

#include "core/admob_helper.h"
#include "core/music.h"
#include "core/publisher.h"
#include "core/screens.h"
#include "engine/audio.h"
#include "engine/platform.h"
#include "engine/saved_values.h"
#include "popups/ring_alert_extra.h"
#include "screens/screen.h"
#include "screens/unopened/new_game_badge.h"
#include "screens/world_download.h"

namespace game {
namespace {

// The counter is stretched to the screen, the figures are not. They keep their distance from its rear edge.
Point atCounter(Point at) {
    constexpr float rearEdge = 210;
    // Only the rear edge goes through onScreen(); the distance from it is scaled like the figures.
    // For y = 27 and a minscale of 0.5 the point is (27 - 210) x 0.5 = -91.5 from the edge.
    return onScreen(at.x, rearEdge) + Point{0, (at.y - rearEdge) * state().minscale};
}

Skeleton* addFigure(Node* on, const std::string& file, Point at, const std::string& animation) {
    Skeleton* figure = on->addSkeleton(file, atCounter(at));
    figure->scale = state().minscale;
    figure->play(animation, true);
    return figure;
}

// A dish on the counter, with an animation that plays now and then.
void addDish(Node* on, const std::string& file, Point at, const std::string& animations, float rest, float trick) {
    // The "_s" animation loops during the rest, and "_a" plays once for the trick. With a rest of
    // 5 and a trick of 2 seconds the cycle lasts 7 seconds. `trick` must fit the length of "_a",
    // or the loop cuts it short or comes late.
    Skeleton* dish = addFigure(on, file, at, animations + "_s");
    dish->run(forever(sequence(wait(rest), call([=] { dish->play(animations + "_a", false); }), wait(trick),
                               call([=] { dish->play(animations + "_s", true); }))));
}

// Shows a message if the game can't be saved. The game waits until the player has closed it.
void tellWhenProgressIsLost() {
    // The flag in the game state outlives this screen, so a return to the title doesn't show the
    // message again.
    if (saved().canSave() || state().isToldNotSaved) return;
    state().isToldNotSaved = true;
    showMessage("Your progress can't be saved now", "The disk may be full. You can keep playing.");
}

}  // namespace

std::unique_ptr<Scene> MainScreen::createScene() { return Scene::with(std::make_unique<MainScreen>()); }

MainScreen::MainScreen() {
    GameState& s = state();
    s.indexScene = 0;
    s.LevelNumber = 0;
    s.isSubSelection = false;
    s.isKeyAnimation = false;
    if (s.isAdActive) AdmobHelper::hideAd();
    startMusic("splash_bgm.mp3");
    addSprites();
    addMenuItem();
    // The sprites and the menu must exist by now, because Generatebird() uses their pointers.
    run(sequence(wait(0.5f), call([this] { Generatebird(); })));
    run(sequence(wait(1), call(tellWhenProgressIsLost)));
    everyFrame("checkSchedule", [this] { followRingAlertExtra(this); });
}

void MainScreen::addSprites() {
    addBackground(this, "splash_bg.png");
    // The character comes in two parts, added before and after the table. Both need the same
    // position and animation to stay together.
    addFigure(this, "splash_character", {202, 27}, "animation_final");
    Sprite* table = addSprite("splash_table.png", onScreen(512, 105));
    table->scale = screenScale();
    table->addSprite("flame_1.png", {380, 37});
    addFigure(this, "splash_character_front", {202, 27}, "animation_final");
    addDish(this, "se_ready_ani", {623, -35}, "se_ready", 5, 2);
    addDish(this, "na_tap_food_ani", {828, 8}, "na_tap", 3, 1.5f);
    addDish(this, "sn_tap_food_ani", {762, 63}, "sn_tap", 6, 1.5f);

    title_ = addSkeleton("splash_title", onScreen(674, 423), 1);
    title_->scale = state().minscale;
    title_->play("animation_1", false);
    // A hidden copy plays the second animation from the start, so that its textures are in the cache when it is shown.
    Skeleton* next = title_->addSkeleton("splash_title", {});
    next->visible = false;
    next->play("animation_2", true);
    // Switches from the opening animation, which plays once, to the endless one after 2.2 seconds.
    title_->run(sequence(wait(2.2f), call([this] { title_->play("animation_2", true); })));

    playButton_ = addSprite("play_btn.png", onScreen(690, 296), 4);
    // Stays at zero size until Generatebird() lets it grow.
    playButton_->scale = 0;
}

void MainScreen::addMenuItem() {
    menu_ = add(std::make_unique<Menu>(), 10);
    auto addItem = [this](const std::string& file, float y, void (MainScreen::*tapped)()) {
        // The items start at x = 1200 and slide to x = 961 in Generatebird(). The y values there
        // must match the ones given here.
        Sprite* item = menu_->addButton(file, onScreen(1200, y), [this, tapped] { (this->*tapped)(); });
        item->scale = state().minscale;
        // With the anchor at the middle of the lower edge, the button swings around its foot. One
        // swing takes 4 x 0.5 = 2 seconds.
        item->anchor = {0.5f, 0};
        item->run(forever(sequence(rotateTo(0.5f, 4), rotateTo(0.5f, 0), rotateTo(0.5f, -4), rotateTo(0.5f, 0))));
        return item;
    };
    moreGames_ = addItem("BT_Level_MoreApps.png", 14, &MainScreen::onMoreGame);
    rateUs_ = addItem("BT_Splash_Rateus_1.png", 114, &MainScreen::onRateUs);
    info_ = addItem("BT_info.png", 214, &MainScreen::onSocial);
}

// Shows the buttons one after another and plays the welcome.
void MainScreen::Generatebird() {
    // The waits overlap the one-second moves, so the buttons arrive at 1.5, 2 and 2.5 seconds
    // after this call.
    moreGames_->run(sequence(wait(0.5f), moveTo(1, onScreen(961, 14))));
    rateUs_->run(sequence(wait(1), moveTo(1, onScreen(961, 114))));
    info_->run(sequence(wait(1.5f), moveTo(1, onScreen(961, 214))));
    playButton_->run(sequence(wait(1), scaleTo(1, state().minscale)));
    run(sequence(wait(1), call([this] { DelaySound("welcome_splash.mp3", 2.09f); })));
    // The pulse starts at 6 seconds, well after the play button has reached full size at 2, so the
    // two scalings don't compete. Touches are turned on at 7.
    run(sequence(wait(6), call([this] { startPulse(); }), wait(1), call([this] { TouchStatus(true); })));
}

void MainScreen::startPulse() {
    const float full = state().minscale;
    playButton_->z = 5;
    // Squeezes the button by 3 percent in height, then in width, then restores it: a cycle of 0.9
    // seconds.
    playButton_->run(
        forever(sequence(scaleTo(0.5f, full, 0.97f * full), scaleTo(0.2f, 0.97f * full, full), scaleTo(0.2f, full))));
}

void MainScreen::DelaySound(const std::string& clip, float seconds) {
    audio().play(clip);
    voiceBusy_ = true;
    // The flag follows this timer and not the audio, so `seconds` must be the length of the clip.
    run(sequence(wait(seconds), call([this] { voiceBusy_ = false; })));
}

void MainScreen::TouchStatus(bool on) {
    Layer::TouchStatus(on);
    // The side buttons sit in a menu of their own with its own switch, which has to follow the
    // layer's.
    menu_->enabled = on;
}

bool MainScreen::onTouchesBegan(Point at) {
    // The touch is taken but does nothing while a pop-up is open.
    if (child(TitleRingAlertExtraTag)) return true;
    if (!played_ && playButton_->hit(at)) {
        play();
    } else if (!voiceBusy_ && title_->hit(at)) {
        DelaySound("title.mp3", 1.57f);
    }
    return true;
}

void MainScreen::play() {
    const float full = state().minscale;
    // Set first, so that a second tap can't start the game again and the back key no longer offers
    // to leave.
    played_ = true;
    // Must come before the new sound, which it would otherwise silence.
    audio().stopAll();
    audio().play("particle.mp3");
    TouchStatus(false);
    state().indexScene = 1;
    state().isSplash = false;
    playButton_->addParticles("comp_star.plist", {88, 85});
    playButton_->run(sequence(scaleTo(0.2f, full, 0.95f * full), scaleTo(0.2f, full)));
    once("Next_Wait", 1, [this] { Next_Wait(); });
}

void MainScreen::Next_Wait() {
    // The saved value is held to 0..2, which gives worlds 1..3, the valid indexes of the map
    // table. A saved 1 leads to the map of world 2, or to the world choice if that world isn't on
    // the device.
    const int world = saved().getIntWithin("WorldDoneNo", 0, 2) + 1;
    state().WorldNo = world;
    openScreen(worldIsHere(world) ? screens().map.at(world) : screens().worldChoice, slowFade);
}

void MainScreen::requestNewGameIconWeb() { add(std::make_unique<NewGameBadge>(), 14); }

bool MainScreen::answers(Sprite* sideButton) {
    // The callers stop on false, so neither the bounce nor the action happens under a pop-up.
    if (child(TitleRingAlertExtraTag)) return false;
    const float full = state().minscale;
    sideButton->run(sequence(scaleTo(0.2f, 1.05f * full), scaleTo(0.2f, full)));
    return true;
}

void MainScreen::onMoreGame() {
    if (!answers(moreGames_)) return;
    audio().play("button.mp3");
    AdmobHelper::showMoreApps(publisher().developerPage);
}

void MainScreen::onRateUs() {
    if (!answers(rateUs_)) return;
    audio().play("button.mp3");
    AdmobHelper::showMoreApps(publisher().storePage);
}

void MainScreen::onSocial() {
    if (!answers(info_)) return;
    openRingAlertExtra(this, SocialAlert, TitleRingAlertExtraTag);
}

bool MainScreen::onKeyReleased() {
    if (child(TitleRingAlertExtraTag)) return true;
    AdmobHelper::isAvailAd();
    if (played_) return true;
    openRingAlertExtra(this, ExitAlert, TitleRingAlertExtraTag);
    return true;
}

}  // namespace game
