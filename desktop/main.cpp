// The desktop program. It opens the game in a window, or plays it without one and saves a picture of the screen.
#include <cstdio>

#include "core/publisher.h"
#include "desktop/activity.h"
#include "desktop/folder_lock.h"
#include "desktop/options.h"
#include "desktop/scripted_player.h"
#include "engine/director.h"
#include "engine/files.h"
#include "engine/view.h"
#include "screens/start.h"

namespace {

using namespace engine;

// Game time advances by one frameTime per round, independent of the real clock. Events are played
// before the frame that shows their effect. With 0 seconds the loop is skipped and the picture is
// saved right after the start.
bool playIntoPicture(desktop::ScriptedPlayer& player, const desktop::Options& options) {
    for (Micros played = 0; played < micros(options.seconds) && !director().ended(); played += frameTime) {
        player.play(played);
        director().frame();
    }
    return savePhoto(options.picture);
}

int run(const desktop::Options& options) {
    const bool inWindow = options.picture.empty();
    desktop::useStandInActivity();
    // A host that is already set takes precedence.
    if (game::publisher().webHost.empty()) game::publisher().webHost = WORLD_ARCHIVES;
    game::createGame();
    if (!game::startGame({inWindow ? ViewPlan::Kind::window : ViewPlan::Kind::picture, options.size})) {
        std::fprintf(stderr, "There is no display to open a window on. The game can draw a picture instead:\n\n%s",
                     desktop::usage);
        return 1;
    }

    desktop::ScriptedPlayer player(options.events);
    if (inWindow) {
        playInView([&player](Micros played) { player.play(played); });
    } else if (!playIntoPicture(player, options)) {
        std::fprintf(stderr, "%s can't be written.\n", options.picture.c_str());
        return 1;
    }
    return 0;
}

}  // namespace

// Returns 0 on success or for help, 1 if the game can't run or save its picture, and 2 for wrong
// options.
int main(int count, char** arguments) {
    std::string error;
    const auto options = desktop::readOptions({arguments + 1, arguments + count}, error);
    if (!options) {
        std::fputs(error.c_str(), stderr);
        return 2;
    }
    if (options->help) {
        std::fputs(desktop::usage, stdout);
        return 0;
    }
    // The folder has to be set before it is locked, or the lock would protect the default one.
    if (!options->dataFolder.empty()) setWritablePath(options->dataFolder);
    if (!desktop::lockFolder(writablePath())) {
        std::fprintf(stderr, "The game is already open. A second one needs a data folder of its own: --data DIR\n");
        return 1;
    }
    // The result is kept so that the game is closed even if run() failed.
    const int result = run(*options);
    game::closeGame();
    return result;
}
