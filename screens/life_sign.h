// The lives in the header, or the clock in their place while infinite life runs. It gives back a life for every half
// hour, and books the lives that videos and pop-ups hand over.
#pragma once

#include "core/engine_names.h"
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

    void CalculateInfiniteLifeTime();  // shows how much of it is left, and ends it

    Node* number_;
    Label* lives_;
    Node* clock_;
    Label* minutes_;
    Label* seconds_;
};

}  // namespace game
