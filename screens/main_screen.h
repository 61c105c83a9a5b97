// The title screen, to which the back key leads. "Play" opens the map of the last world that the player has reached;
// the side buttons open the store and the publisher's pages.
#pragma once

#include "core/engine_names.h"
#include "engine/layer.h"
#include "engine/menu.h"

namespace game {

class MainScreen final : public Layer {
public:
    static std::unique_ptr<Scene> createScene();
    MainScreen();

    void TouchStatus(bool on) override;  // also enables or disables the side buttons
    bool onTouchesBegan(Point at) override;
    bool onKeyReleased() override;

    void requestNewGameIconWeb();  // not called yet

private:
    void addSprites();
    void addMenuItem();
    void Generatebird();
    void startPulse();
    // Plays a spoken clip. Until it ends, a tap on the title doesn't play another one.
    void DelaySound(const std::string& clip, float seconds);

    bool answers(Sprite* sideButton);  // animates the button; false if a pop-up is open
    void onMoreGame();
    void onRateUs();
    void onSocial();
    void play();
    void Next_Wait();

    Skeleton* title_ = nullptr;
    Sprite* playButton_ = nullptr;
    Menu* menu_ = nullptr;
    Sprite* moreGames_ = nullptr;
    Sprite* rateUs_ = nullptr;
    Sprite* info_ = nullptr;
    bool voiceBusy_ = true;  // true at first, so that nothing is spoken before the welcome
    bool played_ = false;
};

}  // namespace game
