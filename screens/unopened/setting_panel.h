// A menu in the corner of a running game: sound, the way home, the maker's other games. Nothing in the game opens it.
#pragma once

#include "core/engine_names.h"
#include "engine/layer.h"
#include "engine/menu.h"

namespace game {

class SettingPanel final : public Layer {
public:
    SettingPanel();
    bool onKeyReleased() override;

    // Hidden, and so without effect, until somebody shows them.
    Sprite* nextItem() const { return next_; }      // to an ad between two games
    Sprite* cameraItem() const { return camera_; }  // to the end screen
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
    Sprite* toggle_;  // above the first three, which come out from under it
    bool open_ = false;
};

}  // namespace game
