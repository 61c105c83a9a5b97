// The base of the game's one application object: the engine's entry code holds it and tells it of launch and pauses.
#pragma once

#include <memory>

namespace engine {

struct GlAttributes {
    int redBits = 8;
    int greenBits = 8;
    int blueBits = 8;
    int alphaBits = 8;
    int depthBits = 24;
    int stencilBits = 8;
    int multisamplingCount = 0;
};

class Application {
public:
    virtual ~Application() = default;
    virtual void initGLContextAttrs() {}
    virtual bool applicationDidFinishLaunching() = 0;
    virtual void applicationDidEnterBackground() {}
    virtual void applicationWillEnterForeground() {}
};

// The holder of the one application; a new one takes the place of the old, which is destroyed.
void holdApplication(std::unique_ptr<Application> application);
Application* application();

}  // namespace engine
