/*
 * Brings the parts of the game up and down in a fixed order. createGame comes first, because
 * startGame uses the application that it holds.
 */
#include "screens/start.h"

#include "core/game_state.h"
#include "core/launch.h"
#include "engine/audio.h"
#include "engine/director.h"
#include "engine/download.h"
#include "engine/files.h"
#include "engine/saved_values.h"
#include "screens/register_screens.h"
#include "screens/world_download.h"

namespace game {

void createGame() {
    state() = GameState();
    registerScreens();
    holdApplication(std::make_unique<GameApp>());
}

bool startGame(const ViewPlan& plan) {
    director().begin();
    createDirectory(writablePath());
    const bool fetches = downloading() || worldBeingFetched() != 0;  // the phone restarted the game during a download
    // Unfinished files stay while a download is running, as it may still need them.
    if (!fetches) removeUnfinished();
    saved().open(writablePath() + "saved_values.db");
    planView(plan);
    if (plan.kind == ViewPlan::Kind::window) audio().openDevice();
    application()->initGLContextAttrs();
    return application()->applicationDidFinishLaunching() && view();
}

void closeGame() {
    // The director lets go of its scene and runs one more frame while the application, the saved
    // values and the view still exist.
    director().run(nullptr);
    director().frame();
    holdApplication(nullptr);
    saved().close();
    closeView();
}

}  // namespace game
