// The screen on which the player chooses a world. Worlds 2 and 3 are locked until the player has all 125 keys of the
// previous world. Their pictures are downloaded when they are opened for the first time.
#pragma once

#include <array>

#include "core/game_state.h"
#include "engine/layer.h"
#include "engine/menu.h"

namespace game {

class World_Selection final : public Layer {
public:
    static std::unique_ptr<Scene> createScene();
    World_Selection();
    bool onKeyReleased() override;

private:
    struct World {
        Sprite* button = nullptr;
        Sprite* lock = nullptr;  // visible while the world is locked; null for world 1
        Sprite* downloadBadge = nullptr;
    };

    void addSprites();
    void addWorld(int world);
    void addKeyBar(int world, Point at);
    void addPurse(int world, Point at);  // shows the coins of this world

    void checkSchedule();
    void touchbtn1(int world);
    void openWorld(int world);
    void celebrate(int world);  // scrolls to a world that has just been unlocked
    void takeTouches(bool on);

    void ShowDownloadScreen(int world);
    void followDownload();

    ScrollView* WorldScroll = nullptr;
    std::array<World, 4> worlds_;  // 1..3
    Node* downloadScreen_ = nullptr;
    ProgressBar* downloadBar_ = nullptr;
    int shownDownload_ = 0;  // the world whose download progress is shown, or 0
};

}  // namespace game
