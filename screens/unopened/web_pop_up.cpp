/*
 * Handles touches and closing for the web pop-ups. A tap on the close button runs leave and then
 * end, which resets the state and removes the pop-up; other taps go to the derived class.
 */
#include "screens/unopened/web_pop_up.h"

#include "engine/audio.h"
#include "engine/director.h"
#include "engine/pictures.h"

namespace game {

Sprite* WebPopUp::addBoard(const std::string& file, Point at, Point closeButton) {
    board_ = addSprite(file, at);
    closeButton_ = board_->addSprite("web_close.png", closeButton, 2);
    return board_;
}

bool WebPopUp::onTouchesBegan(Point at) {
    // Touches are swallowed until there is a board and while it moves, so a second tap can't start
    // the closing again.
    if (!board_ || board_->busy()) return true;
    if (closeButton_->hit(at)) {
        audio().play("button.mp3");
        board_->run(sequence(leave(), call([this] { end(); })));
    } else {
        tapped(at);
    }
    return true;
}

Action WebPopUp::leave() { return sequence(scaleTo(0.3f, state().minscale), scaleTo(0.3f, 0)); }

void WebPopUp::end() {
    state().RingIndex = RingAlertClosed;
    director().resume();
    remove();
}

void WebPopUp::endAtOnce() {
    director().resume();
    // In the constructor the pop-up isn't on a screen yet, so removing it is left to an action.
    run(call([this] { end(); }));
}

}  // namespace game
