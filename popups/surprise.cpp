/*
 * Lays a gift over the won board, opens it after a delay and calls the caller's functions on the
 * way: build at once, reveal at the opening, accepted after the box has shrunk away.
 */
#include "popups/surprise.h"

#include "popups/board_parts.h"

namespace game {

void addSurprise(AllAlert& alert, const Surprise& surprise) {
    Sprite* dimmer = addDimmer(&alert, 150, 10);
    Sprite* box = alert.addSprite(surprise.picture, onScreen(512, 384), 10);
    box->scale = 0;
    surprise.build(box);

    // Copies accepted, because the Surprise may be gone when the button is tapped.
    const auto accept = [&alert, dimmer, box, accepted = surprise.accepted] {
        dimmer->visible = false;
        alert.answerOnly(dimmer);  // disables all buttons, so that a second tap does nothing
        box->run(sequence(scaleTo(0.3f, 0), call([&alert, accepted] {
                              alert.answerOnly(nullptr);
                              accepted();
                          })));
    };
    Sprite* button = alert.addButton(box, surprise.button, {box->centre().x, surprise.buttonHeight}, accept);
    button->visible = false;
    // Set before the box appears, so the won board is locked during the delay too.
    alert.answerOnly(button);

    dimmer->visible = false;
    dimmer->run(sequence(wait(surprise.delay), show()));
    box->run(
        sequence(wait(surprise.delay), scaleTo(0.3f, state().minscale), wait(0.7f), call([=, reveal = surprise.reveal] {
                     button->visible = true;
                     reveal(box);
                     celebrate(box, {308, 310});
                 })));
}

}  // namespace game
