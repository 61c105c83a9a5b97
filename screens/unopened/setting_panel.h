// A menu in the corner of the screen: home, sound, and the publisher's other games. Nothing in the game opens it.
#pragma once

#include "core/engine_names.h"
#include "engine/layer.h"
#include "engine/menu.h"

namespace game {

class SettingPanel final : public Layer {
public:
    SettingPanel();
    bool onKeyReleased() override;

    // These items are hidden, and a hidden item ignores taps.
    Sprite* nextItem() const { return next_; }      // shows an ad
    Sprite* cameraItem() const { return camera_; }  // opens LastScreen
    Sprite* pauseItem() const { return pause_; }

private:
    Sprite* addHidden(const std::string& file, Point at, std::function<void()> tapped);
    void toggle();
    void switchSound();
    void followSound();
    void switchPause();
    void takePhoto();

    Menu* menu_;
    Sprite* home_;
    Sprite* sound_;
    Sprite* moreGames_;
    Sprite* next_;
    Sprite* camera_;
    Sprite* pause_;
    Sprite* toggle_;  // opens and closes the menu; covers the other items while it is closed
    bool open_ = false;
};

}  // namespace game
