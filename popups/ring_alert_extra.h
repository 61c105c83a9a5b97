// Two small boards of their own kind: the question before leaving (title screen and shops) and the links to the maker's
// pages (title screen). When one has closed, RingIndex tells the screen under it to take touches again.
#pragma once

#include <functional>
#include <vector>

#include "core/game_state.h"
#include "engine/layer.h"

namespace game {

class RingAlertExtra final : public Layer {
public:
    RingAlertExtra();  // of the kind in AlertIndexEx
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

    const bool asksToLeave_;
    Sprite* board_ = nullptr;
    std::vector<Button> buttons_;  // the first one that is hit answers
};

// Switches the opener's touches off until the board has closed.
void openRingAlertExtra(Layer* opener, RingAlertExtraKind kind, int tag);
void followRingAlertExtra(Layer* opener);  // in the opener's check of every frame: switches them on again

}  // namespace game
