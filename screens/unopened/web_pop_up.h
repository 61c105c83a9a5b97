// The base class of the pop-ups that show data from the web service. It adds the board with its close button, and
// enables the touches of the screen below when it closes.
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
    virtual Action leave();  // the closing animation
    void end();
    void endAtOnce();  // for the constructor, if there is nothing to show

    bool portrait() const { return size().height >= size().width; }

    WebService web_;

private:
    Sprite* board_ = nullptr;
    Sprite* closeButton_ = nullptr;
};

}  // namespace game
