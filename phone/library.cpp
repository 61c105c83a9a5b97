// The entry points of the library that the phone app's activity loads. Java finds native methods by their names, which
// have to contain the class path from core/publisher.h.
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
NATIVE(AppActivity_ShowBannerAd) {}  // the game shows no banner ads
NATIVE(AppActivity_HideBannerAd) {}
NATIVE(Feedback_endGame) { game::natives::endGame(); }

extern "C" JNIEXPORT jint JNICALL JNI_OnLoad(JavaVM* machine, void*) {
    engine::setActivity(std::make_unique<game::JavaActivity>(machine, game::publisher().AppActivityClassName));
    game::createGame();
    return JNI_VERSION_1_6;
}

// SDL's activity calls this on the game's thread after its window has been created.
int SDL_main(int, char*[]) {
    if (!engine::application()) game::createGame();  // the activity was restarted in the same process
    const std::unique_ptr<char, decltype(&SDL_free)> ownFolder(SDL_GetPrefPath("", "restaurant"), SDL_free);
    if (ownFolder) engine::setWritablePath(ownFolder.get());
    SDL_SetHint(SDL_HINT_ANDROID_BLOCK_ON_PAUSE, "0");  // so that the game can also end while it is in the background
    if (game::startGame({.kind = engine::ViewPlan::Kind::window})) engine::playInView();
    game::closeGame();
    return 0;
}
