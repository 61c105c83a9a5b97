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

}  // namespace

SettingPanel::SettingPanel()
    : menu_(add(std::make_unique<Menu>(), 12)),
      home_(addHidden("BT_Home.png", corner, &SettingPanel::onHome)),
      sound_(addHidden("BT_Sound.png", corner, &SettingPanel::onSound)),
      moreGames_(addHidden("BT_Level_MoreApps.png", corner, &SettingPanel::onMoreGames)),
      next_(addHidden("BT_Next.png", {920, 680}, &SettingPanel::onNext)),
      camera_(addHidden("BT_Home.png", {920, 700}, &SettingPanel::onCamera)),
      pause_(addHidden("BT_Home.png", {68, 600}, &SettingPanel::onPause)),
      toggle_(addHidden("BT_Menu.png", corner, &SettingPanel::onToggle)) {
    next_->scale = screenScale();
    toggle_->visible = true;
    followSound();
    everyFrame("checkSchedule", [this] { followRingAlertExtra(this); });
}

Sprite* SettingPanel::addHidden(const std::string& file, Point at, void (SettingPanel::*tapped)()) {
    Sprite* item = menu_->addButton(file, onScreen(at), [this, tapped] { (this->*tapped)(); });
    item->scale = state().minscale;
    item->visible = false;
    return item;
}

void SettingPanel::onToggle() {
    if (director().paused()) return;
    const float full = state().minscale;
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
            item->run(sequence(moveTo(0.2f, toggle_->position), hide()));
        }
    }
}

void SettingPanel::onSound() {
    giveWay(sound_, [this] {
        saved().setBool("isSound", !saved().getBool("isSound"));
        followSound();
    });
}

void SettingPanel::followSound() {
    const bool on = saved().getBool("isSound");
    audio().setMusicVolume(on ? 1 : 0);
    sound_->setPicture(on ? "BT_Sound.png" : "BT_Mute.png");
}

void SettingPanel::onHome() {
    audio().stopAll();
    audio().play("button.mp3");
    director().resume();
    openScreen(screens().title, slowFade);
}

void SettingPanel::onMoreGames() { giveWay(moreGames_, showDeveloperPage); }

void SettingPanel::onNext() {
    audio().stopAll();
    audio().play("button.mp3");
    if (state().isAdActive) AdmobHelper::loadAdmob();
}

void SettingPanel::onPause() {
    const bool pause = !director().paused();
    pause ? director().pause() : director().resume();
    pause_->setPicture(pause ? "BT_Play.png" : "BT_Pause.png");
}

void SettingPanel::onCamera() {
    audio().play("camera.mp3");
    once("openLastScreen", 0.5, [] { director().replace(0, LastScreen::createScene); });
}

bool SettingPanel::onKeyReleased() {
    if (menu_->enabled) openRingAlertExtra(this, ExitAlert, PanelRingAlertExtraTag);
    return true;
}

}  // namespace game
