/*
 * Calls static Java methods from native code, attaching the current thread to the Java machine if
 * needed. The constructor keeps the app's class loader; call() and ask() use it to look up the
 * class and method afresh each time, inside a LocalFrame that frees the references. Java
 * exceptions are cleared on the way, so a failed call() has no result to report but a log line at
 * most, and a failed ask() returns false.
 */
#include "phone/java_activity.h"

#include <algorithm>

#include "engine/director.h"
#include "engine/platform.h"

namespace game {
namespace {

constexpr jint localReferences = 16;

// Frees the local references that are created during its lifetime. Java itself frees them only when a native method
// returns, which the game's thread may never do.
class LocalFrame {
public:
    explicit LocalFrame(JNIEnv* env) : env_(env) { env_->PushLocalFrame(localReferences); }
    ~LocalFrame() { env_->PopLocalFrame(nullptr); }
    LocalFrame(const LocalFrame&) = delete;
    LocalFrame& operator=(const LocalFrame&) = delete;

private:
    JNIEnv* env_;
};

// A pending exception must be cleared before further JNI work, as most JNI functions must not be
// called while one is waiting.
bool failed(JNIEnv* env) {
    if (!env->ExceptionCheck()) return false;
    env->ExceptionClear();
    return true;
}

}  // namespace

// The owner is a local reference, so a Method is valid only inside the LocalFrame in which it was
// found. A null id means that the class or method wasn't found.
struct JavaActivity::Method {
    jclass owner = nullptr;
    jmethodID id = nullptr;
};

JavaActivity::JavaActivity(JavaVM* machine, const std::string& appClassPath) : machine_(machine) {
    JNIEnv* env = environment();
    const LocalFrame frame(env);
    const jclass appClass = env->FindClass(appClassPath.c_str());
    if (failed(env)) return;
    const jmethodID getLoader =
        env->GetMethodID(env->GetObjectClass(appClass), "getClassLoader", "()Ljava/lang/ClassLoader;");
    const jobject loader = env->CallObjectMethod(appClass, getLoader);
    // The loader outlives this frame, which a local reference would not.
    if (!failed(env)) loader_ = env->NewGlobalRef(loader);
}

JNIEnv* JavaActivity::environment() const {
    void* env = nullptr;
    if (machine_->GetEnv(&env, JNI_VERSION_1_6) != JNI_OK) {
#ifdef __ANDROID__
        // Android's JNI header declares this parameter as JNIEnv**, the desktop one as void**.
        machine_->AttachCurrentThread(reinterpret_cast<JNIEnv**>(&env), nullptr);
#else
        machine_->AttachCurrentThread(&env, nullptr);
#endif
    }
    return static_cast<JNIEnv*>(env);
}

// On a thread that Java did not start, env->FindClass finds only system classes, so this uses the app's class loader.
jclass JavaActivity::findClass(JNIEnv* env, const std::string& classPath) const {
    if (!loader_) return nullptr;
    std::string name = classPath;
    // loadClass expects dots where JNI paths have slashes: "java/lang/String" becomes
    // "java.lang.String".
    std::ranges::replace(name, '/', '.');
    const jmethodID load =
        env->GetMethodID(env->GetObjectClass(loader_), "loadClass", "(Ljava/lang/String;)Ljava/lang/Class;");
    const jobject found = env->CallObjectMethod(loader_, load, env->NewStringUTF(name.c_str()));
    return failed(env) ? nullptr : static_cast<jclass>(found);
}

JavaActivity::Method JavaActivity::find(JNIEnv* env, const std::string& classPath, const std::string& method,
                                        const std::string& signature) const {
    Method found;
    found.owner = findClass(env, classPath);
    if (found.owner) found.id = env->GetStaticMethodID(found.owner, method.c_str(), signature.c_str());
    // A failed method lookup leaves an exception behind; clearing it here leaves the null id as
    // the only sign.
    failed(env);
    return found;
}

void JavaActivity::call(const std::string& classPath, const std::string& method, const std::string& signature,
                        const std::vector<std::string>& texts) {
    JNIEnv* env = environment();
    const LocalFrame frame(env);
    const Method found = find(env, classPath, method, signature);
    if (!found.id) return;
    // JNI doesn't check the arguments against the signature, so it must name one String for each
    // text and return void.
    std::vector<jvalue> arguments(texts.size());
    for (std::size_t i = 0; i < texts.size(); ++i) arguments[i].l = env->NewStringUTF(texts[i].c_str());
    env->CallStaticVoidMethodA(found.owner, found.id, arguments.data());
    if (failed(env)) logLine("the activity's " + method + " failed");
}

bool JavaActivity::ask(const std::string& classPath, const std::string& method, const std::string& signature) {
    JNIEnv* env = environment();
    const LocalFrame frame(env);
    const Method found = find(env, classPath, method, signature);
    // After an exception the returned value means nothing, so the next line checks for one before
    // trusting it.
    const bool yes = found.id && env->CallStaticBooleanMethod(found.owner, found.id) == JNI_TRUE;
    return !failed(env) && yes;
}

}  // namespace game
