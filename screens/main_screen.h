// The title screen: the hub to which every back key leads. Play opens the map of the furthest world; the side buttons
// lead to the store and to the maker's pages.
#pragma once

#include "core/engine_names.h"
#include "engine/layer.h"
#include "engine/menu.h"

namespace game {

class MainScreen final : public Layer {
public:
    static std::unique_ptr<Scene> createScene();
    MainScreen();

    void TouchStatus(bool on) override;  // also of the side buttons
    bool onTouchesBegan(Point at) override;
    bool onKeyReleased() override;

    void requestNewGameIconWeb();  // nobody asks for it yet

private:
    void addSprites();
    void addMenuItem();
    void Generatebird();
    void startPulse();
    void DelaySound(const std::string& clip, float seconds);  // a voice clip; no other starts before it ends

    bool answers(Sprite* sideButton);  // squashes it, unless a pop-up is open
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
    bool voiceBusy_ = true;  // the title says nothing before the word of welcome
    bool played_ = false;
};

}  // namespace game
