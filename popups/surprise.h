// A present on top of the won board. It comes up, opens, and until it is accepted its button alone answers.
#pragma once

#include <functional>
#include <string>

#include "popups/all_alert.h"

namespace game {

struct Surprise {
    std::string picture;
    std::string button;
    float buttonHeight;  // on the picture
    float delay;         // before it comes up

    std::function<void(Sprite*)> build = [](Sprite*) {};   // more on the picture
    std::function<void(Sprite*)> reveal = [](Sprite*) {};  // when it opens, a second after it came up
    std::function<void()> accepted = [] {};                // when it was tapped and has gone
};

void addSurprise(AllAlert& alert, const Surprise& surprise);

}  // namespace game
