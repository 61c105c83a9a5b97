#include "engine/view.h"

#include <SDL.h>
#include <gtest/gtest.h>

#include <cstdlib>

#include "engine/director.h"

namespace engine {
namespace {

struct Listener : Layer {
    std::vector<std::string> heard;
    bool onTouchesBegan(Point at) override {
        heard.push_back("down " + std::to_string(std::lround(at.x)) + "," + std::to_string(std::lround(at.y)));
        return true;
    }
    void onTouchesEnded(Point) override { heard.push_back("up"); }
    bool onKeyReleased() override {
        heard.push_back("back");
        return true;
    }
};

struct Pauses : Application {
    std::vector<std::string>& heard;
    explicit Pauses(std::vector<std::string>& to) : heard(to) {}
    bool applicationDidFinishLaunching() override { return true; }
    void applicationDidEnterBackground() override { heard.push_back("background"); }
    void applicationWillEnterForeground() override { heard.push_back("foreground"); }
};

TEST(WindowView, HandsInputAndPausesToTheGame) {
    SDL_setenv("SDL_VIDEODRIVER", "dummy", 1);
    planView({ViewPlan::Kind::window, {640, 480}, 1});
    ASSERT_TRUE(makeView("test"));
    auto layer = std::make_unique<Listener>();
    std::vector<std::string>& heard = layer->heard;
    director().run(Scene::with(std::move(layer)));
    director().frame();
    holdApplication(std::make_unique<Pauses>(heard));

    const auto send = [](Uint32 type, auto fill) {
        SDL_Event event{};
        event.type = type;
        fill(event);
        SDL_PushEvent(&event);
    };
    const auto click = [](SDL_Event& event) {
        event.button.button = SDL_BUTTON_LEFT;
        event.button.x = 100;
        event.button.y = 80;  // from above
    };
    send(SDL_MOUSEBUTTONDOWN, click);
    send(SDL_MOUSEBUTTONUP, click);
    send(SDL_KEYUP, [](SDL_Event& event) { event.key.keysym.sym = SDLK_ESCAPE; });
    view()->readInput();
    director().frame();
    for (const Uint8 change : {SDL_WINDOWEVENT_MINIMIZED, SDL_WINDOWEVENT_RESTORED}) {
        send(SDL_WINDOWEVENT, [&](SDL_Event& event) { event.window.event = change; });
    }
    view()->readInput();
    EXPECT_EQ(heard, (std::vector<std::string>{"down 100,400", "up", "back", "background", "foreground"}));
    EXPECT_FALSE(view()->closed());
    send(SDL_QUIT, [](SDL_Event&) {});
    view()->readInput();
    EXPECT_TRUE(view()->closed());

    holdApplication(nullptr);
    director().run(nullptr);
    director().frame();
    closeView();
    planView({});
    director().setVisibleSize({1024, 768});
    unsetenv("SDL_VIDEODRIVER");
}

}  // namespace
}  // namespace engine
