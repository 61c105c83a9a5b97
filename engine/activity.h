// Calls static methods of the phone app's Java activity by name and JNI signature. On the desktop and in tests other
// implementations take its place.
#pragma once

#include <memory>
#include <string>
#include <vector>

namespace engine {

class Activity {
public:
    virtual ~Activity() = default;
    // If the activity has no such method, call() does nothing and ask() returns false.
    virtual void call(const std::string& classPath, const std::string& method, const std::string& signature,
                      const std::vector<std::string>& texts) = 0;
    virtual bool ask(const std::string& classPath, const std::string& method, const std::string& signature) = 0;
};

Activity& activity();
void setActivity(std::unique_ptr<Activity> activity);  // null: an activity without methods

}  // namespace engine
