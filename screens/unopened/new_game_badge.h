// A badge on the title screen for a game that is new. It shows once its icon has come from the web.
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
