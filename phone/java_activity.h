// Calls the static Java methods of the phone app's activity.
#pragma once

#include <jni.h>

#include "core/engine_names.h"
#include "engine/activity.h"

namespace game {

class JavaActivity : public Activity {
public:
    // Create it in JNI_OnLoad: only there does FindClass see the app's own classes.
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
    jobject loader_ = nullptr;  // the app's class loader; never released
};

}  // namespace game
