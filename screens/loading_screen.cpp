/*
 * Runs three independent timelines on one layer: the animation, the sounds and the change to the
 * title screen. They all start in the constructor and don't wait for each other, so a change to
 * the length of one must be matched by hand in the others.
 */
#include "screens/loading_screen.h"

#include "core/admob_helper.h"
#include "core/screens.h"
#include "engine/pictures.h"
#include "screens/screen.h"

namespace game {
namespace {

constexpr float showSeconds = 8;

Action soundCues() {
    struct Cue {
        const char* sound;
        float wait;
        int times;
        float gap;
    };
    // `wait` is the pause before the first playback, counted from the previous cue, and `gap` the
    // pause before each repeat. The first sound plays 9 times, the last at 8 x 0.41 = 3.28
    // seconds; "cake_tap.mp3" follows 0.4 seconds later, at 3.68.
    constexpr Cue cues[] = {{"main panel tap.mp3", 0, 9, 0.41f},
                            {"cake_tap.mp3", 0.4f, 1, 0},
                            {"item go woosh.mp3", 1.42f, 6, 0.5f},
                            {"Char_jump.mp3", 0.5f, 1, 0}};
    std::vector<Action> steps;
    for (const Cue& cue : cues) {
        for (int i = 0; i < cue.times; ++i) {
            steps.push_back(wait(i == 0 ? cue.wait : cue.gap));
            steps.push_back(playSound(cue.sound));
        }
    }
    return sequenceOf(std::move(steps));
}

}  // namespace

std::unique_ptr<Scene> LoadingScreen::createScene() { return Scene::with(std::make_unique<LoadingScreen>()); }

LoadingScreen::LoadingScreen() {
    AdmobHelper::hideAd();
    addBackground(this, "loading_bg.png");
    addSprites();
}

void LoadingScreen::addSprites() {
    run(sequence(wait(0.3f), call([this] {
                     Skeleton* show = addSkeleton("food_loading_screen", onScreen(500, -20));
                     show->scale = state().minscale;
                     show->play("loading_ani", false);
                 })));
    run(sequence(wait(showSeconds), call([] { openScreen(screens().title, slowFade); })));
    run(soundCues());
}

}  // namespace game
