/*
 * Builds the two buttons of the settings; the music button flips the saved isBgSound, and
 * followSetting() applies it.
 */
#include "popups/settings_board.h"

#include "core/admob_helper.h"
#include "core/music.h"
#include "engine/saved_values.h"

namespace game {

void SettingsBoard::build() {
    const float middle = board_.centre().x;
    alert_.addButton("alert_settings_button1.png", {middle, 128}, [] { AdmobHelper::ShareMail(); });
    musicButton_ = alert_.addButton("BT_sound1_on.png", {middle, 328}, [this] {
        saved().setBool("isBgSound", !saved().getBool("isBgSound"));
        followSetting();
    });
    // The button starts with its "on" picture, so a saved "off" has to be shown here.
    followSetting();
}

void SettingsBoard::followSetting() {
    applyMusicSetting();
    musicButton_->setPicture(saved().getBool("isBgSound") ? "BT_sound1_on.png" : "BT_sound1_off.png");
}

}  // namespace game
