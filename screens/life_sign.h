// The lives in the header, or the clock in their place while infinite life runs. It gives back a life for every half
// hour, and books the lives that videos and pop-ups hand over.
#pragma once

#include "core/countdown.h"
#include "engine/node.h"

namespace game {

class LifeSign final : public Node {
public:
    LifeSign();  // in the pixels of the header's board

    void bookRewards();
    void showNewLives();

private:
    void LifeAddAction();  // a watched video gives a life
    void CalculateTime();  // gives back what is owed since the last time
    void AddLife();        // shows the saved number

    void startInfiniteLife();
    void CalculateInfiniteLifeTime();  // how much of a running period is left
    void StartTimer();                 // a second of it passes
    void showInfiniteLife(bool running);
    void showTimeLeft(const TimeLeft& left);

    Node* number_;
    Label* lives_;
    Node* clock_;
    Label* minutes_;
    Label* seconds_;
};

}  // namespace game
