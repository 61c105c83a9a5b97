#include "desktop/activity.h"

#include <functional>

#include "core/natives.h"
#include "engine/activity.h"
#include "engine/director.h"
#include "engine/pictures.h"
#include "engine/platform.h"

namespace desktop {
namespace {

using namespace engine;

constexpr int videoTag = 7001;
constexpr int videoFrames = 120;

void afterFrames(int count, const std::function<void()>& act) {  // also counts frames while the game is paused
    director().post([count, act] { count > 1 ? afterFrames(count - 1, act) : act(); });
}

// Covers the game with a picture. Until it disappears, the game is paused and ignores input.
void playVideo() {
    Scene* scene = director().scene();
    if (!scene || scene->child(videoTag)) return;
    const Size screen = director().visibleSize();
    Sprite* picture = scene->addSprite("video_stand_in.png", {screen.width / 2, screen.height / 2});
    picture->scale = {screen.width / picture->size().width, screen.height / picture->size().height};
    picture->globalZ = 1000;
    picture->tag = videoTag;

    const bool gameWasPaused = director().paused();
    director().pause();
    director().ignoreInput(true);
    afterFrames(videoFrames, [gameWasPaused] {
        if (Scene* covered = director().scene()) covered->removeChild(videoTag);
        if (!gameWasPaused) director().resume();
        director().ignoreInput(false);
        game::natives::myCppFunction();
    });
}

class StandInActivity : public Activity {
public:
    void call(const std::string&, const std::string& method, const std::string&,
              const std::vector<std::string>& texts) override {
        std::string line = "activity: " + method;
        for (const std::string& text : texts) line += " " + text;
        logLine(line);
        // Starts in the next frame, when the caller has paused or resumed the game.
        if (method == "loadAdcolony_Reward") director().post(playVideo);
        if (method == "setValueForCheckScreen") director().end();  // "closeApp" or "closeApp1"
    }

    bool ask(const std::string&, const std::string& method, const std::string&) override {
        return method == "isConnected";
    }
};

}  // namespace

void useStandInActivity() { setActivity(std::make_unique<StandInActivity>()); }

}  // namespace desktop
