// The game's one application object, and the parts of its launch.
#pragma once

#include "core/fresh_start.h"
#include "engine/application.h"

namespace game {

class GameApp : public engine::Application {
public:
    ~GameApp() override;  // ends the sound
    void initGLContextAttrs() override;
    bool applicationDidFinishLaunching() override;
    void applicationDidEnterBackground() override;
    void applicationWillEnterForeground() override;
};

void fillSharedTables();  // mood names, task stages, cook times
void setLayoutScales(engine::Size visible);

}  // namespace game
