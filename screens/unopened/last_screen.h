// Shows a photo in a frame, which the player can share. Only the hidden camera button of SettingPanel opens it.
#pragma once

#include "core/engine_names.h"
#include "engine/layer.h"
#include "engine/menu.h"

namespace game {

class LastScreen final : public Layer {
public:
    static std::unique_ptr<Scene> createScene();
    LastScreen();

    void TouchStatus(bool on) override;  // also enables or disables the menu
    bool onKeyReleased() override;

private:
    void addPhoto();
    void addTitle();
    void addItem(const std::string& file, Point at, std::function<void()> act);
    void share();

    Menu* menu_;
};

}  // namespace game
