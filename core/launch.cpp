#include "core/launch.h"

#include <algorithm>

#include "core/economy.h"
#include "core/game_state.h"
#include "core/restaurant.h"
#include "core/screens.h"
#include "core/settings.h"
#include "core/tasks.h"
#include "engine/audio.h"
#include "engine/platform.h"
#include "engine/view.h"

namespace game {

namespace {

std::unique_ptr<Scene> plainLoadingScreen() {
    auto layer = std::make_unique<Layer>();
    layer->addSprite("loading_bg.png", onScreen(512, 384))->scale = screenScale();
    return Scene::with(std::move(layer));
}

}  // namespace

GameApp::~GameApp() { audio().end(); }

void GameApp::initGLContextAttrs() { setGlAttributes(GlAttributes{}); }

bool GameApp::applicationDidFinishLaunching() {
    if (!view()) makeView(settings().title);
    director().setFrameInterval(1.0 / 60);
    const Size visible = director().visibleSize();
    logLine(visible.width > visible.height ? "Landscape" : "Portrait");

    writeFirstRunValues();
    fillSharedTables();
    setLayoutScales(visible);
    state().isAdActive = true;
    state().WorldNo = savedWithin("WorldNo", 1, 3);
    loadEconomy();

    director().run(screens().loading ? screens().loading() : plainLoadingScreen());
    return true;
}

void GameApp::applicationDidEnterBackground() {
    director().stopLoop();
    audio().pauseMusic();
}

void GameApp::applicationWillEnterForeground() {
    director().restartLoop();
    audio().resumeMusic();
}

void fillSharedTables() {
    GameState& shared = state();
    shared.AnimationList = {"_animation_smile", "_animation_happy", "_animation_sad", "_animation_angry",
                            "_animation_done"};
    std::fill_n(shared.ClaimCount.begin() + 1, TaskCount, 3);
    shared.FoodCookTime = shared.JuiceMakeTime = shared.OneTapMakeTime = {0, 5, 4, 3, 0};
}

void setLayoutScales(Size visible) {
    state().scaleX = visible.width / 1024;
    state().scaleY = visible.height / 768;
    state().minscale = std::min(state().scaleX, state().scaleY);
}

}  // namespace game
