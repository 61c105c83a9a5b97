// The strip of controls over the maps and the level screen: lives with their clock, coins, diamonds, a menu, and the
// buttons of tasks, videos, invitation and gift box. It opens its pop-ups on itself, books what pop-ups hand over
// through the shared state, and gives back a life for every half hour.
#pragma once

#include <functional>
#include <vector>

#include "core/countdown.h"
#include "core/game_state.h"
#include "engine/layer.h"

namespace game {

class Selection_Header_Btn final : public Layer {
public:
    static constexpr int zOrder = 99;  // on its screen

    Selection_Header_Btn();

    bool alertUp() const;  // a pop-up is open here or on the screen that this lies on
    void LifeAddAction();  // a watched video gives a life

    bool onTouchesBegan(Point at) override;

private:
    struct Button {
        Node* node;
        std::function<void()> tapped;
    };

    void addBoard();
    void addRewardButton(const std::string& figure, Point at, AlertKind opens);
    void addMenu();
    void addMenuItem(const std::string& file, float y, std::function<void()> act);
    void press(Node* button, std::function<void()> then);
    void open(AlertKind kind);

    void checkSchedule();
    bool openDailyBonus();
    void bookRewards();

    // Lives
    void CalculateTime();  // gives back what is owed since the last time
    void AddLife();        // shows the saved number
    void startInfiniteLife();
    void CalculateInfiniteLifeTime();  // how much of a running period is left
    void StartTimer();                 // a second of it passes
    void showInfiniteLife(bool running);
    void showTimeLeft(const TimeLeft& left);

    std::vector<Button> buttons_;  // the first one that is hit answers
    Sprite* board_ = nullptr;
    Node* livesSign_ = nullptr;
    Label* lives_ = nullptr;
    Node* clockSign_ = nullptr;  // in its place while infinite life runs
    Label* minutes_ = nullptr;
    Label* seconds_ = nullptr;
    Label* coins_ = nullptr;
    Label* diamonds_ = nullptr;
    Sprite* menu_ = nullptr;
    std::vector<Sprite*> menuItems_;
    const Node* pressed_ = nullptr;  // the button that is answering a tap
};

}  // namespace game
