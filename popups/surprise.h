// A gift on top of the won board; the player already owns it. Until it is accepted, only its button is enabled.
#pragma once

#include <functional>
#include <string>

#include "popups/all_alert.h"

namespace game {

struct Surprise {
    std::string picture;
    std::string button;
    float buttonHeight;  // distance of the button from the picture's lower edge
    float delay;         // seconds until it appears

    std::function<void(Sprite*)> build = [](Sprite*) {};   // adds sprites to the picture
    std::function<void(Sprite*)> reveal = [](Sprite*) {};  // called when it opens, one second after it appeared
    std::function<void()> accepted = [] {};                // called after its button was tapped and it has disappeared
};

void addSurprise(AllAlert& alert, const Surprise& surprise);

}  // namespace game
