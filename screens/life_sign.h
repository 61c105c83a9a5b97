// The lives in the header, or the clock in their place while infinite life runs. It gives back a life for every half
// hour, and books the lives that videos and pop-ups hand over.
#pragma once

#include "popups/board_clock.h"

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

    void CalculateInfiniteLifeTime();  // shows how much of it is left, and ends it

    Node* number_;
    Label* lives_;
    BoardClock* clock_;
};

}  // namespace game
