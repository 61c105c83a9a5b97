// The real activity, in the Java virtual machine that has loaded the game.
#pragma once

#include <jni.h>

#include "core/engine_names.h"
#include "engine/activity.h"

namespace game {

class JavaActivity : public Activity {
public:
    // To be made while the machine loads the library: only then is the app's own class loader at hand.
    JavaActivity(JavaVM* machine, const std::string& appClassPath);

    void call(const std::string& classPath, const std::string& method, const std::string& signature,
              const std::vector<std::string>& texts) override;
    bool ask(const std::string& classPath, const std::string& method, const std::string& signature) override;

private:
    struct Method;

    JNIEnv* environment() const;
    jclass findClass(JNIEnv* env, const std::string& classPath) const;
    Method find(JNIEnv* env, const std::string& classPath, const std::string& method,
                const std::string& signature) const;

    JavaVM* machine_;
    jobject loader_ = nullptr;  // kept as long as the process lives
};

}  // namespace game
