// The end of a game: a photo in a frame, to be shared. Only the settings panel's camera leads here, which nobody sees.
#pragma once

#include "core/engine_names.h"
#include "engine/layer.h"
#include "engine/menu.h"

namespace game {

class LastScreen final : public Layer {
public:
    static std::unique_ptr<Scene> createScene();
    LastScreen();

    void TouchStatus(bool on) override;  // also of the menu
    bool onKeyReleased() override;

private:
    void addPhoto();
    void addTitle();
    void addItem(const std::string& file, Point at, std::function<void()> act);
    void share();

    Menu* menu_;
};

}  // namespace game
