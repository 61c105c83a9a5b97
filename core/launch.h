// The game's one application object.
#pragma once

#include "core/engine_names.h"
#include "engine/application.h"

namespace game {

class GameApp : public Application {
public:
    ~GameApp() override;  // releases the audio device
    void initGLContextAttrs() override;
    bool applicationDidFinishLaunching() override;
    void applicationDidEnterBackground() override;
    void applicationWillEnterForeground() override;
};

}  // namespace game
