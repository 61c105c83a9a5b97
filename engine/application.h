// Base class of the game's application object. The engine calls it at launch and when the app goes to the background
// or comes back.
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

// Stores the application object and destroys the one stored before.
void holdApplication(std::unique_ptr<Application> application);
Application* application();

}  // namespace engine
