/*
 * Small helpers that the screens share for flags, backgrounds, replaced pictures and header
 * effects.
 */
#include "screens/screen.h"

#include "engine/pictures.h"

namespace game {

void clearScreenFlags() {
    GameState& s = state();
    s.isLevelFail = false;
    s.isOneTime = false;
    s.isFindNewJob = false;
    s.isSubSelection = false;
}

Sprite* addBackground(Node* on, const std::string& file, int zOrder) {
    Sprite* background = on->addSprite(file, onScreen(512, 384), zOrder);
    background->scale = screenScale();
    return background;
}

void showInstead(Sprite* standing, const std::string& file) {
    Sprite* picture = standing->addSprite(file, standing->centre());
    // Stretches the new picture to the size of the old one: 100 x 100 over 200 x 100 gets the
    // scale {2, 1}. The old sprite stays as its parent and only turns transparent, so its position
    // and actions remain in use.
    picture->scale = {standing->size().width / picture->size().width, standing->size().height / picture->size().height};
    standing->opacity = 0;
}

TextStyle headerText(float size) { return {.size = size, .colour = {155, 82, 47}}; }

void sparkle(Node* on, Point at) { on->addParticles("finish1.plist", at); }

}  // namespace game
