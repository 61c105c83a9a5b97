// The first thing the player sees: a short show of dishes coming together, which ends on the title screen. It loads
// nothing, and neither touches nor the back key shorten it.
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
