// The first screen: an animation of dishes, followed by the title screen. It loads nothing, and the player can't skip
// it.
#pragma once

#include "core/engine_names.h"
#include "engine/layer.h"

namespace game {

class LoadingScreen final : public Layer {
public:
    static std::unique_ptr<Scene> createScene();
    LoadingScreen();

private:
    void addSprites();
};

}  // namespace game
