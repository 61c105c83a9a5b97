// The library that the app's activity loads. The machine finds the natives by their names, which spell the class path
// of the settings.
#include <SDL.h>
#include <jni.h>

#include "core/natives.h"
#include "core/publisher.h"
#include "engine/application.h"
#include "engine/files.h"
#include "phone/java_activity.h"
#include "screens/start.h"

static_assert(game::activityClassPath == "org/example/restaurant/AppActivity");

#define NATIVE(class_method) \
    extern "C" JNIEXPORT void JNICALL Java_org_example_restaurant_##class_method(JNIEnv*, jclass)

NATIVE(AppActivity_myCppFunction) { game::natives::myCppFunction(); }
NATIVE(AppActivity_myInternetMessage) { game::natives::myInternetMessage(); }
NATIVE(AppActivity_AvailAd) { game::natives::AvailAd(); }
NATIVE(AppActivity_NotAvailAd) { game::natives::NotAvailAd(); }
NATIVE(AppActivity_initGameViaNative) { game::natives::initGameViaNative(); }
NATIVE(AppActivity_ShowBannerAd) {}  // no screen makes room for a banner
NATIVE(AppActivity_HideBannerAd) {}
NATIVE(Feedback_endGame) { game::natives::endGame(); }

extern "C" JNIEXPORT jint JNICALL JNI_OnLoad(JavaVM* machine, void*) {
    engine::setActivity(std::make_unique<game::JavaActivity>(machine, game::publisher().AppActivityClassName));
    game::createGame();
    return JNI_VERSION_1_6;
}

// The activity's window calls this on the game's own thread, once there is something to draw on.
int SDL_main(int, char*[]) {
    if (!engine::application()) game::createGame();  // opened again, with the library still loaded
    const std::unique_ptr<char, decltype(&SDL_free)> ownFolder(SDL_GetPrefPath("", "restaurant"), SDL_free);
    if (ownFolder) engine::setWritablePath(ownFolder.get());
    SDL_SetHint(SDL_HINT_ANDROID_BLOCK_ON_PAUSE, "0");  // the activity may end the game in the background, too
    if (game::startGame({.kind = engine::ViewPlan::Kind::window})) engine::playInView();
    game::closeGame();
    return 0;
}
