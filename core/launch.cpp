/*
 * Connects the application's life cycle to the director, the audio and the saved values. Launch
 * creates a view if there is none, fills the saved values, tables and state, and only then runs
 * the loading screen, so that screen can rely on them.
 */
#include "core/launch.h"

#include "core/economy.h"
#include "core/fresh_start.h"
#include "core/game_state.h"
#include "core/publisher.h"
#include "core/screens.h"
#include "engine/audio.h"
#include "engine/director.h"
#include "engine/platform.h"
#include "engine/saved_values.h"
#include "engine/view.h"

namespace game {

GameApp::~GameApp() { audio().end(); }

void GameApp::initGLContextAttrs() { setGlAttributes(GlAttributes{}); }

bool GameApp::applicationDidFinishLaunching() {
    if (!view()) makeView(publisher().title);
    director().setFrameInterval(1.0 / 60);
    const Size visible = director().visibleSize();
    logLine(visible.width > visible.height ? "Landscape" : "Portrait");

    writeFirstRunValues();
    fillSharedTables();
    setLayoutScales(visible);
    state().isAdActive = true;
    state().WorldNo = saved().getIntWithin("WorldNo", 1, 3);
    loadEconomy();

    director().run(screens().loading());
    return true;
}

void GameApp::applicationDidEnterBackground() {
    director().stopLoop();
    audio().pauseMusic();
    // The system may end an app in the background without another callback, so the saved values
    // are backed up here.
    saved().backUp();
}

void GameApp::applicationWillEnterForeground() {
    director().restartLoop();
    audio().resumeMusic();
}

}  // namespace game
