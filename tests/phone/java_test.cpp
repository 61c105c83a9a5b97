// Tests the calls between the game's library and the activity in a real Java virtual machine.
#include <gtest/gtest.h>
#include <jni.h>

#include <array>

#include "core/admob_helper.h"
#include "core/game_state.h"
#include "core/publisher.h"
#include "core/reward_video.h"
#include "engine/application.h"
#include "engine/director.h"
#include "engine/files.h"
#include "engine/platform.h"
#include "engine/saved_values.h"

// The Java virtual machine handles segmentation faults itself and never frees all its memory.
extern "C" const char* __asan_default_options() { return "handle_segv=0:detect_leaks=0"; }

// Declared by hand, so that a test can run the whole game with a plain call.
extern "C" int SDL_main(int, char*[]);

namespace game {
namespace {

// Shares one virtual machine between the tests through static members, while each test begins with
// empty saved values in memory and an empty scene. The list of calls on the Java side is shared
// too: javaCalls hands it over and empties it, so a test that leaves calls behind spoils the next
// one that compares them.
class JavaMachine : public testing::Test {
protected:
    static void SetUpTestSuite() {
        if (env) return;  // a process can have only one virtual machine
        std::string classes = "-Djava.class.path=" JAVA_CLASSES;
        std::string checks = "-Xcheck:jni";  // prints a warning when native code keeps too many local references
        // The options only point to the two strings, which therefore have to live until the
        // machine has been created.
        std::array options{JavaVMOption{classes.data(), nullptr}, JavaVMOption{checks.data(), nullptr}};
        // JNI_FALSE makes the machine refuse to start with an option that it doesn't know, instead
        // of ignoring it.
        JavaVMInitArgs arguments{JNI_VERSION_1_6, options.size(), options.data(), JNI_FALSE};
        JavaVM* machine = nullptr;
        void* environment = nullptr;
        ASSERT_EQ(JNI_CreateJavaVM(&machine, &environment, &arguments), JNI_OK);
        env = static_cast<JNIEnv*>(environment);
        app = env->FindClass("org/example/restaurant/AppActivity");
        ASSERT_NE(app, nullptr);
        // Java loads the library itself, as on a phone. This has to come before the tests, and
        // must leave an application behind.
        env->CallStaticVoidMethod(app, env->GetStaticMethodID(app, "load", "(Ljava/lang/String;)V"),
                                  env->NewStringUTF(GAME_LIBRARY));
        ASSERT_FALSE(env->ExceptionCheck());
        ASSERT_NE(application(), nullptr);
    }

    void SetUp() override {
        saved().open(":memory:");
        director().begin();
        director().run(std::make_unique<Scene>());
    }
    void TearDown() override {
        // A Java exception that is still pending would break the next JNI call, so the game has to
        // clear those that its own calls cause.
        EXPECT_FALSE(env->ExceptionCheck());
        // Undoes what a test has set, such as another class name or a function that refers to the
        // test's local variables.
        publisher() = Publisher();
        platform() = Platform();
    }

    static void java(const char* method) { env->CallStaticVoidMethod(app, env->GetStaticMethodID(app, method, "()V")); }

    static std::string javaCalls() {
        const jmethodID take = env->GetStaticMethodID(app, "takeCalls", "()Ljava/lang/String;");
        const auto text = static_cast<jstring>(env->CallStaticObjectMethod(app, take));
        const char* letters = env->GetStringUTFChars(text, nullptr);
        // Copies the text, because the letters are gone once they are released.
        const std::string calls = letters;
        env->ReleaseStringUTFChars(text, letters);
        return calls;
    }

    static JNIEnv* env;
    static jclass app;
};

JNIEnv* JavaMachine::env = nullptr;
jclass JavaMachine::app = nullptr;

TEST_F(JavaMachine, TheGameCallsTheActivity) {
    AdmobHelper::hideAd();
    AdmobHelper::isAvailAd();
    AdmobHelper::loadAdmob();  // throws an exception
    AdmobHelper::setValueForCheckScreen("closeApp");
    AdmobHelper::showMoreApps("https://example.org/é");
    AdmobHelper::SharePoster();
    AdmobHelper::loadAdcolony_Reward();
    AdmobHelper::ShareMail();
    // loadAdmob is absent because it threw, and the calls after it still arrived, so one failure
    // doesn't stop the next call.
    EXPECT_EQ(javaCalls(),
              "hideAd\nisAvailAd\nsetValueForCheckScreen closeApp\nshowMoreApps https://example.org/é\nSharePoster\n"
              "loadAdcolony_Reward\nShareMail");
    EXPECT_TRUE(AdmobHelper::isInternetConnected());
}

TEST_F(JavaMachine, TheGameKeepsNoReferencesToJavaObjects) {
    // The warnings of -Xcheck:jni go to the standard output, so they can be read only by capturing
    // it. A reference kept in each of the 100 rounds would add up to more than the machine accepts
    // in silence.
    testing::internal::CaptureStdout();
    for (int call = 0; call < 100; ++call) {
        AdmobHelper::showMoreApps("");
        AdmobHelper::isInternetConnected();
    }
    const std::string warnings = testing::internal::GetCapturedStdout();
    EXPECT_EQ(warnings.find("local refs"), std::string::npos) << warnings;
    // Throws the recorded calls away, so that the next test doesn't find them.
    javaCalls();
}

TEST_F(JavaMachine, AMissingMethodOrClassIsNoHarm) {
    // The first path stands for a class without the methods, the second for no class at all.
    for (const char* classPath : {"org/example/restaurant/BareActivity", "org/example/Nobody"}) {
        publisher().AppActivityClassName = classPath;
        AdmobHelper::hideAd();
        AdmobHelper::showMoreApps("https://example.org");
        // A question that can't be put to Java is answered with no.
        EXPECT_FALSE(AdmobHelper::isInternetConnected());
    }
    EXPECT_EQ(javaCalls(), "");
}

TEST_F(JavaMachine, TheActivitysCallsWaitForTheNextFrame) {
    std::string message;
    platform().showMessage = [&](const std::string& title, const std::string& text) { message = title + "|" + text; };

    java("rewardAndAd");
    // The call from Java has only been queued: both values change when the director runs its next
    // frame, not in the middle of the current one.
    EXPECT_FALSE(videoRewardDue());
    EXPECT_FALSE(state().isAvail);
    director().frame();
    EXPECT_TRUE(videoRewardDue());
    EXPECT_TRUE(state().isAvail);

    java("noAd");
    director().frame();
    EXPECT_FALSE(state().isAvail);
    EXPECT_EQ(message, "No Ad to show|");
    EXPECT_EQ(javaCalls(), "loadApp ad-application ad-unit-1 ad-unit-2 ad-unit-3 <>");
}

TEST_F(JavaMachine, TheLibraryPlaysTheGameUntilTheActivityEndsIt) {
    // With SDL's dummy drivers the game runs without a screen or a sound card, and the data folder
    // leads to the tests' temporary one.
    setenv("SDL_VIDEODRIVER", "dummy", 1);
    setenv("SDL_AUDIODRIVER", "dummy", 1);
    setenv("XDG_DATA_HOME", testing::TempDir().c_str(), 1);
    for (int opened = 0; opened < 2; ++opened) {  // a phone may restart the game without reloading the library
        // Queued beforehand, because SDL_main returns only after the game has ended. The action
        // then runs inside the game's own loop and lets the activity end it.
        director().post([] { java("leave"); });
        EXPECT_EQ(SDL_main(0, nullptr), 0);
        EXPECT_TRUE(director().ended());
        EXPECT_EQ(javaCalls(), "hideAd");  // called by the loading screen
        // Shows that the game has written its file, and lets the second round begin without it.
        EXPECT_TRUE(removeFile(writablePath() + "saved_values.db"));
    }
}

}  // namespace
}  // namespace game
