// Shows a poster for another game of the publisher. Five posters take turns. Each picture is kept on the device and
// downloaded again only if its link has changed. Nothing in the game opens this pop-up.
#pragma once

#include "screens/unopened/web_pop_up.h"

namespace game {

enum PosterKind { NextPoster = 201, LastPoster = 202 };  // LastPoster is the one shown before, without a download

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
