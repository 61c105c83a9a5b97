// The level screen of a restaurant, with its levels, its keys and a button to its shop. After a won stage, the coins,
// diamonds and the key fly to their counters here, and the next pop-up opens by itself.
#pragma once

#include "core/game_state.h"
#include "engine/layer.h"

namespace game {

class LevelRing;
class Selection_Header_Btn;

class World_SubSelection final : public Layer {
public:
    static std::unique_ptr<Scene> createScene() { return Scene::with(std::make_unique<World_SubSelection>()); }
    World_SubSelection();

    bool onTouchesBegan(Point at) override;
    void onTouchesMoved(Point at) override;
    void onTouchesEnded(Point at) override;
    bool onKeyReleased() override;

private:
    void addHouse();
    void addKeys();
    void addUpgradeButton();

    void openLevel(int level);
    void open(AlertKind kind);

    void checkSchedule();
    bool openTaskHint();
    void flyRewards();
    void addFlight(const std::string& picture, Point to);
    void flyKey();
    void rewardsHaveLanded();
    bool restaurantDone() const;  // all keys are won, but the player has not been told yet
    void announceNext();
    void openNextJob();

    Selection_Header_Btn* header_ = nullptr;
    LevelRing* ring_ = nullptr;
    Sprite* upgradeButton_ = nullptr;
    Label* keys_ = nullptr;
    Point touchStart_;
    bool swiping_ = false;
    bool swipedLeft_ = false;
    bool nextLevelDue_ = false;  // opens the next start board after the rewards have arrived
};

}  // namespace game
