// The lives in the header, or in their place the clock while infinite life runs. It gives back a life for every half
// hour and pays the life for which the player has watched a video.
#pragma once

#include "core/engine_names.h"
#include "engine/pictures.h"

namespace game {

class LifeSign final : public Node {
public:
    LifeSign();  // positions its parts in the pixels of the header's board

    void followLives();   // call it every frame
    void showNewLives();  // with a sparkle

private:
    void LifeAddAction();
    void show();

    Node* number_;
    Label* lives_;
    Node* infinite_;
    Label* clock_;
};

}  // namespace game
