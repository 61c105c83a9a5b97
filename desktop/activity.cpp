#include "desktop/activity.h"

#include "core/natives.h"
#include "engine/activity.h"
#include "engine/director.h"
#include "engine/pictures.h"
#include "engine/platform.h"

namespace desktop {

namespace {

using namespace engine;

// Covers the game, which stands still and hears nothing until the picture is gone again.
class Video {
public:
    void play() {
        if (framesLeft_ > 0) return;
        framesLeft_ = 120;
        gameWasPaused_ = director().paused();
        director().pause();
        director().ignoreInput(true);
        cover();
        next();
    }

private:
    static constexpr int pictureTag = 7001;

    void cover() {
        Scene* scene = director().scene();
        if (!scene) return;
        const Size screen = director().visibleSize();
        Sprite* picture = scene->addSprite("video_stand_in.png", {screen.width / 2, screen.height / 2});
        picture->scale = {screen.width / picture->size().width, screen.height / picture->size().height};
        picture->globalZ = 1000;
        picture->tag = pictureTag;
    }

    void next() {
        if (--framesLeft_ > 0) {
            director().post([this] { next(); });
            return;
        }
        if (Scene* scene = director().scene()) scene->removeChild(pictureTag);
        if (!gameWasPaused_) director().resume();
        director().ignoreInput(false);
        game::natives::myCppFunction();
    }

    int framesLeft_ = 0;
    bool gameWasPaused_ = false;
};

class StandInActivity : public Activity {
public:
    void call(const std::string&, const std::string& method, const std::string&,
              const std::vector<std::string>& texts) override {
        std::string line = "activity: " + method;
        for (const std::string& text : texts) line += " " + text;
        logLine(line);
        // The game first ends what it is doing; only then is it known whether it was paused.
        if (method == "loadAdcolony_Reward") director().post([this] { video_.play(); });
        if (method == "setValueForCheckScreen") director().end();  // "closeApp" or "closeApp1"
    }

    bool ask(const std::string&, const std::string& method, const std::string&) override {
        return method == "isConnected";
    }

private:
    Video video_;
};

}  // namespace

void useStandInActivity() { setActivity(std::make_unique<StandInActivity>()); }

}  // namespace desktop
