// A poster for another game, fetched from the web. There are five, which take turns; each picture is kept and fetched
// anew only when its link has changed. Nothing in the game opens it.
#pragma once

#include "screens/unopened/web_pop_up.h"

namespace game {

enum PosterKind { NextPoster = 201, LastPoster = 202 };  // from the web, or the one shown last, from the device

class RingAlert final : public WebPopUp {
public:
    explicit RingAlert(PosterKind kind);

private:
    void request();
    void show();
    void tapped(Point at) override;
    Action leave() override;

    bool kept() const;
    std::string keptKey() const;
    std::string linkKey() const;
    std::string file() const;

    const PosterKind kind_;
    const int number_;
    Sprite* poster_ = nullptr;
};

}  // namespace game
