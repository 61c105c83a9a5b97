/*
 * Sends made-up SDL events through a window view and compares what the game hears with what it
 * should hear. Events wait in SDL's queue until readInput takes them, and a frame of the director
 * follows before touches and keys are checked. Listener and Pauses write into the same list, so
 * the order of the calls is tested as well. View, director and application are global, so the test
 * puts them back at the end.
 */
#include "engine/view.h"

#include <SDL.h>
#include <gtest/gtest.h>

#include <cstdlib>
#include <utility>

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
    // Must come before the view is made, so that SDL picks its driver without a real display.
    SDL_setenv("SDL_VIDEODRIVER", "dummy", 1);
    planView({ViewPlan::Kind::window, {640, 480}});
    ASSERT_TRUE(makeView("test"));
    auto layer = std::make_unique<Listener>();
    // The reference stays valid although the pointer is moved away, because the layer itself stays
    // where it is.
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
        // The game counts from below, so 480 - 80 = 400 is expected.
        event.button.y = 80;  // from above
    };
    send(SDL_MOUSEBUTTONDOWN, click);
    send(SDL_MOUSEBUTTONUP, click);
    send(SDL_KEYUP, [](SDL_Event& event) { event.key.keysym.sym = SDLK_ESCAPE; });
    view()->readInput();
    director().frame();
    EXPECT_EQ(std::exchange(heard, {}), (std::vector<std::string>{"down 100,400", "up", "back"}));

    // SDL gives finger positions as parts of the window: 0.5 * 640 = 320 across, and (1 - 0.25) *
    // 480 = 360 from below.
    const auto finger = [](SDL_TouchID device, SDL_FingerID number, float x) {
        return [=](SDL_Event& event) {
            event.tfinger.touchId = device;
            event.tfinger.fingerId = number;
            event.tfinger.x = x;
            event.tfinger.y = 0.25f;  // from above
        };
    };
    send(SDL_FINGERDOWN, finger(1, 0, 0.5f));
    send(SDL_MOUSEBUTTONDOWN, [&](SDL_Event& event) {  // SDL reports the same touch as a mouse event, too
        click(event);
        // This mark tells the copy from a real click. If it were ignored, "down 100,400" would be
        // heard as well.
        event.button.which = SDL_TOUCH_MOUSEID;
    });
    send(SDL_FINGERDOWN, finger(1, 1, 0.75f));  // the first finger is still down
    // The opposite case, a touch that SDL derives from the mouse, must not be heard either.
    send(SDL_FINGERDOWN, finger(SDL_MOUSE_TOUCHID, 0, 0.1f));
    send(SDL_FINGERUP, finger(1, 1, 0.75f));
    send(SDL_KEYUP, [](SDL_Event& event) { event.key.keysym.sym = SDLK_AC_BACK; });
    view()->readInput();
    director().frame();
    EXPECT_EQ(std::exchange(heard, {}), (std::vector<std::string>{"down 320,360", "down 480,360", "up", "back"}));

    for (const Uint8 change : {SDL_WINDOWEVENT_MINIMIZED, SDL_WINDOWEVENT_RESTORED}) {
        send(SDL_WINDOWEVENT, [&](SDL_Event& event) { event.window.event = change; });
    }
    view()->readInput();
    // No frame is needed here: pauses reach the application during readInput.
    EXPECT_EQ(heard, (std::vector<std::string>{"background", "foreground"}));
    EXPECT_FALSE(view()->closed());
    send(SDL_QUIT, [](SDL_Event&) {});
    view()->readInput();
    EXPECT_TRUE(view()->closed());
    // Runs in a child process. The expected code is 1 although 0 is passed, so an ordinary exit
    // must be cut short while the view exists, and without any output on stderr.
    EXPECT_EXIT(std::exit(0), testing::ExitedWithCode(1), "^$") << "closing the window could wait for a lost display";

    // The application refers to the list inside the layer, so it goes before the scene that owns
    // the layer.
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
