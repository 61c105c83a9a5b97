// The program: opens the game in a window, or plays it as the command line says and draws a picture of the screen.
#include <chrono>
#include <cstdio>
#include <thread>

#include "core/launch.h"
#include "core/settings.h"
#include "desktop/activity.h"
#include "desktop/options.h"
#include "desktop/scripted_player.h"
#include "engine/audio.h"
#include "engine/director.h"
#include "engine/files.h"
#include "engine/saved_values.h"
#include "engine/view.h"
#include "screens/register_screens.h"

namespace {

using namespace engine;

void playInWindow(desktop::ScriptedPlayer& player) {
    using Clock = std::chrono::steady_clock;
    Micros played = 0;
    auto last = Clock::now();
    while (!view()->closed() && !director().ended()) {
        view()->readInput();
        player.play(played);
        const auto now = Clock::now();
        const Micros step = std::chrono::duration_cast<std::chrono::microseconds>(now - last).count();
        last = now;
        played += step;
        director().frame(step);
        if (director().loopRuns()) {
            director().draw(view()->canvas());
            view()->present();
        }
        std::this_thread::sleep_until(now + std::chrono::duration<double>(director().frameInterval()));
    }
}

bool playIntoPicture(desktop::ScriptedPlayer& player, const desktop::Options& options) {
    for (Micros played = 0; played < micros(options.seconds) && !director().ended(); played += frameTime) {
        player.play(played);
        director().frame();
    }
    director().draw(view()->canvas());
    view()->present();
    return view()->savePicture(options.picture);
}

int run(const desktop::Options& options) {
    const bool inWindow = options.picture.empty();
    if (!options.dataFolder.empty()) setWritablePath(options.dataFolder);
    saved().open(writablePath() + "saved_values.db");
    planView({inWindow ? ViewPlan::Kind::window : ViewPlan::Kind::picture, options.size, inWindow ? 1 : 2});

    if (inWindow) audio().openDevice();
    desktop::useStandInActivity();
    if (game::settings().webHost.empty()) game::settings().webHost = WORLD_ARCHIVES;
    game::registerScreens();
    holdApplication(std::make_unique<game::GameApp>());
    application()->initGLContextAttrs();
    if (!application()->applicationDidFinishLaunching()) return 1;
    if (!view()) {
        std::fprintf(stderr, "There is no display to open a window on. The game can draw a picture instead:\n\n%s",
                     desktop::usage);
        return 1;
    }

    desktop::ScriptedPlayer player(options.deeds);
    if (inWindow) {
        playInWindow(player);
    } else if (!playIntoPicture(player, options)) {
        std::fprintf(stderr, "%s can't be written.\n", options.picture.c_str());
        return 1;
    }
    return 0;
}

}  // namespace

int main(int count, char** arguments) {
    std::string wrong;
    const auto options = desktop::readOptions({arguments + 1, arguments + count}, wrong);
    if (!options) {
        std::fputs(wrong.c_str(), stderr);
        return 2;
    }
    const int result = run(*options);
    director().run(nullptr);
    director().frame();
    holdApplication(nullptr);
    saved().close();
    closeView();
    return result;
}
