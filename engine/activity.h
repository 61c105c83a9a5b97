// The app's activity, reached by the name and signature of its static methods. In a Java virtual machine the calls are
// real; on the desktop a stand-in answers.
#pragma once

#include <memory>
#include <string>
#include <vector>

namespace engine {

class Activity {
public:
    virtual ~Activity() = default;
    // Without such a method the call is skipped, and a question is answered with false.
    virtual void call(const std::string& classPath, const std::string& method, const std::string& signature,
                      const std::vector<std::string>& texts) = 0;
    virtual bool ask(const std::string& classPath, const std::string& method, const std::string& signature) = 0;
};

Activity& activity();
void setActivity(std::unique_ptr<Activity> activity);  // null: one that has no methods

}  // namespace engine
