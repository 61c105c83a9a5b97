#include "engine/activity.h"

namespace engine {
namespace {

class NoActivity : public Activity {
public:
    void call(const std::string&, const std::string&, const std::string&, const std::vector<std::string>&) override {}
    bool ask(const std::string&, const std::string&, const std::string&) override { return false; }
};

std::unique_ptr<Activity>& holder() {
    static std::unique_ptr<Activity> held = std::make_unique<NoActivity>();
    return held;
}

}  // namespace

Activity& activity() { return *holder(); }

// Destroys the activity held before, so a reference obtained from activity() must not be kept
// across this call.
void setActivity(std::unique_ptr<Activity> activity) {
    if (!activity) activity = std::make_unique<NoActivity>();
    holder() = std::move(activity);
}

}  // namespace engine
