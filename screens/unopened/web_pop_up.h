// The frame of the pop-ups that show what the web service has brought: a board with a close button, and an end that
// lets the screen below take touches again.
#pragma once

#include "core/engine_names.h"
#include "engine/layer.h"
#include "screens/unopened/web_service.h"

namespace game {

class WebPopUp : public Layer {
public:
    bool onTouchesBegan(Point at) final;

protected:
    WebPopUp() : Layer(true) {}
    Sprite* addBoard(const std::string& file, Point at, Point closeButton);
    virtual void tapped(Point) {}
    virtual Action leave();  // the board's move when it is closed
    void end();
    void endAtOnce();  // for a pop-up that is being made and has nothing to show

    bool upright() const { return size().height >= size().width; }

    WebService web_;

private:
    Sprite* board_ = nullptr;
    Sprite* closeButton_ = nullptr;
};

}  // namespace game
