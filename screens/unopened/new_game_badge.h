// A badge on the title screen for the publisher's newest game. It appears after its icon has been downloaded.
#pragma once

#include "engine/pictures.h"
#include "screens/unopened/web_service.h"

namespace game {

class NewGameBadge final : public Sprite {
public:
    NewGameBadge();

private:
    void request();
    void show();

    Sprite* icon_;
    WebService web_;
};

}  // namespace game
