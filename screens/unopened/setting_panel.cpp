/*
 * Runs a corner menu whose items lie hidden under its toggle and slide out when it is tapped. The
 * constructor makes all the items through addHidden and then shows just the toggle. toggle moves
 * three of them; next, camera and pause stay hidden here and are handed out by the getters. The
 * sound setting lives in the saved values, from which followSound sets both volume and picture.
 */
#include "screens/unopened/setting_panel.h"

#include "core/admob_helper.h"
#include "core/screens.h"
#include "engine/audio.h"
#include "engine/director.h"
#include "engine/saved_values.h"
#include "popups/ring_alert_extra.h"
#include "screens/unopened/last_screen.h"
#include "screens/unopened/menu_items.h"

namespace game {
namespace {

constexpr Point corner{68, 700};

void goHome() {
    audio().stopAll();
    audio().play("button.mp3");
    // switchPause may have left the director paused, so it resumes before the title opens.
    director().resume();
    openScreen(screens().title, slowFade);
}

void showAd() {
    audio().stopAll();
    audio().play("button.mp3");
    if (state().isAdActive) AdmobHelper::loadAdmob();
}

}  // namespace

// Members are initialised in the order of their declaration, and menu_ must be the first because
// addHidden adds to it. The actions read sound_ and moreGames_ through `this` at the time of a
// tap, when both are set.
SettingPanel::SettingPanel()
    : menu_(add(std::make_unique<Menu>(), 12)),
      home_(addHidden("BT_Home.png", corner, goHome)),
      sound_(addHidden("BT_Sound.png", corner, [this] { animateTap(sound_, [this] { switchSound(); }); })),
      moreGames_(addHidden("BT_Level_MoreApps.png", corner, [this] { animateTap(moreGames_, showDeveloperPage); })),
      next_(addHidden("BT_Next.png", {920, 680}, showAd)),
      camera_(addHidden("BT_Home.png", {920, 700}, [this] { takePhoto(); })),
      pause_(addHidden("BT_Home.png", {68, 600}, [this] { switchPause(); })),
      toggle_(addHidden("BT_Menu.png", corner, [this] { toggle(); })) {
    next_->scale = screenScale();
    toggle_->visible = true;
    followSound();
    everyFrame("checkSchedule", [this] { followRingAlertExtra(this); });
}

Sprite* SettingPanel::addHidden(const std::string& file, Point at, std::function<void()> tapped) {
    Sprite* item = menu_->addButton(file, onScreen(at), std::move(tapped));
    item->scale = state().minscale;
    item->visible = false;
    return item;
}

void SettingPanel::toggle() {
    // The menu is disabled below and enabled again only by the last step of an animation, so
    // nothing is toggled while the director is paused.
    if (director().paused()) return;
    const float full = state().minscale;
    // Makes up for a screen whose horizontal scale differs from the common one. With scaleX 1.2
    // and full 1, left is 0.2 * 68 = 13.6 and the home item goes to 191.6. That equals 68 * scaleX
    // + 110 * full, so the gaps between items keep to the common scale.
    const float left = (state().scaleX - full) * corner.x;
    open_ = !open_;
    audio().play("button.mp3");
    menu_->enabled = false;
    toggle_->run(sequence(scaleTo(0.1f, 1.05f * full), scaleTo(0.1f, full), call([this] { menu_->enabled = true; })));
    for (const auto& [item, place] : {std::pair{home_, Point{178 * full + left, toggle_->position.y}},
                                      {sound_, Point{288 * full + left, toggle_->position.y}},
                                      {moreGames_, onScreen(68, 600)}}) {
        if (open_) {
            item->visible = true;
            item->run(moveTo(0.2f, place));
        } else {
            // The item is hidden after its way back, or the movement wouldn't be seen.
            item->run(sequence(moveTo(0.2f, toggle_->position), hide()));
        }
    }
}

void SettingPanel::switchSound() {
    // The saved value changes first, because followSound reads it back.
    saved().setBool("isSound", !saved().getBool("isSound"));
    followSound();
}

void SettingPanel::followSound() {
    const bool on = saved().getBool("isSound");
    audio().setMusicVolume(on ? 1 : 0);
    sound_->setPicture(on ? "BT_Sound.png" : "BT_Mute.png");
}

void SettingPanel::switchPause() {
    const bool pause = !director().paused();
    pause ? director().pause() : director().resume();
    // The picture tells what the next tap will do: "play" while the game is paused.
    pause_->setPicture(pause ? "BT_Play.png" : "BT_Pause.png");
}

void SettingPanel::takePhoto() {
    audio().play("camera.mp3");
    // The scene is created half a second after the tap, as replace is given the function and not a
    // finished scene.
    once("openLastScreen", 0.5, [] { director().replace(0, LastScreen::createScene); });
}

bool SettingPanel::onKeyReleased() {
    // While toggle's animation has the menu disabled, the key does nothing but still counts as
    // handled.
    if (menu_->enabled) openRingAlertExtra(this, ExitAlert, PanelRingAlertExtraTag);
    return true;
}

}  // namespace game
