// The choice of the world. The first world always opens; the others open with the 125 keys of the world before, and
// their pictures are fetched when they are first entered.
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
        Sprite* lock = nullptr;  // visible while locked; world 1 has none
        Sprite* downloadBadge = nullptr;
    };

    void addSprites();
    void addWorld(int world);
    void addKeyBar(int world, Point at);
    void addPurse(int world, Point at);  // the coins that can be spent in this world alone

    void checkSchedule();
    void touchbtn1(int world);
    void openWorld(int world);
    void celebrate(int world);  // scrolls to the world that has just opened
    void takeTouches(bool on);

    void ShowDownloadScreen(int world);
    void followDownload();

    ScrollView* WorldScroll = nullptr;
    std::array<World, 4> worlds_;  // 1..3
    Node* downloadScreen_ = nullptr;
    ProgressBar* downloadBar_ = nullptr;
    int shownDownload_ = 0;  // the world whose download is on the screen, 0 for none
};

}  // namespace game
