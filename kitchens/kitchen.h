// The screen on which a stage is played, shared by all restaurants. It is built from the restaurant's record and its
// upgrades, and passes each tap to the station that it hits.
#pragma once

#include <memory>

#include "core/game_state.h"
#include "core/stage_rules.h"
#include "engine/layer.h"
#include "kitchens/customers.h"
#include "kitchens/dish_line.h"
#include "kitchens/drinks.h"
#include "kitchens/equipment.h"
#include "kitchens/kitchen_header.h"
#include "kitchens/looks.h"
#include "kitchens/orders.h"
#include "kitchens/serving.h"
#include "kitchens/side_machine.h"
#include "kitchens/stage_end.h"
#include "kitchens/tutorial.h"

namespace game {

class Kitchen final : public Layer {
public:
    explicit Kitchen(const KitchenRecord& record);
    ~Kitchen() override;
    static std::unique_ptr<Scene> createScene(const KitchenRecord& record);

    const KitchenRecord& record;
    const StageRule& rule;
    const StageOrders orders;
    const Equipment equipment;
    const std::unique_ptr<Looks> looks;
    bool isUltraCooker = false;  // nothing burns
    bool isInstantCook = false;  // food and drinks are ready at once

    KitchenHeader header{*this};
    Customers customers{*this};
    Serving serving{*this};
    StageEnd stage{*this};
    Tutorial tutorial{*this};
    std::unique_ptr<DishLine> dishes;
    std::unique_ptr<Drinks> drinks;
    std::unique_ptr<SideMachine> sides;

    bool onTouchesBegan(Point at) override;
    bool onKeyReleased() override { return true; }  // the back key does nothing in a kitchen
    bool playing() const;                           // neither won nor lost

    void PauseAction();
    void ResumeAction();

    // Helpers for the stations.
    Sprite* addPicture(const std::string& file, const Place& at);
    static void place(Node* node, const Place& at);                 // sets position, scale and z-order of a child
    Skeleton* addFigure(const std::string& kind, const Place& at);  // in its idle animation
    Skeleton* addFigureOn(Node* board, const std::string& kind, const Place& at);
    void play(Skeleton* figure, const std::string& animation, bool loop);
    void answerTap(Skeleton* figure, const std::string& animation);  // plays it at most once a second
    std::string file(const std::string& picture) const;              // path of a picture of this restaurant
    std::string own(const std::string& picture) const;  // path of a picture; adds the restaurant's prefix to its name
    int makingTime(int seconds) const { return isInstantCook ? 0 : seconds; }

private:
    void takeBooster();
    void addSprites();
    void addCounters();
    void checkSchedule();
    void startStage();
    void pauseGame();
    void hold(bool held);
    std::vector<Station*> stations() const;
    std::vector<TapTarget> tapTargets();

    Sprite* PauseButton_ = nullptr;
};

}  // namespace game
