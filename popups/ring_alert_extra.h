// Two small boards that don't use AllAlert. ExitAlert asks for a rating in a shop, and on the title screen whether to
// close the game. SocialAlert shows links to the publisher's web pages.
#pragma once

#include <functional>
#include <vector>

#include "core/game_state.h"
#include "engine/layer.h"

namespace game {

class RingAlertExtra final : public Layer {
public:
    RingAlertExtra();  // state().AlertIndexEx decides which of the two
    bool onTouchesBegan(Point at) override;

private:
    struct Button {
        Sprite* sprite;
        std::function<void()> tapped;
    };

    void buildExit();
    void closeSoon();
    void closeApp();

    void buildSocial();
    void closeSocial();

    Sprite* addButton(const std::string& file, Point at, std::function<void()> tapped);
    Sprite* addLink(const std::string& file, Point at, const std::string& address);
    void closed();

    const bool isExitAlert_;
    Sprite* board_ = nullptr;
    std::vector<Button> buttons_;
};

// Opens a board and disables the touches of the layer below it.
void openRingAlertExtra(Layer* opener, RingAlertExtraKind kind, int tag);
void followRingAlertExtra(Layer* opener);  // call it every frame; enables the touches again after the board has closed

}  // namespace game
