/*
 * Builds the badge hidden and shows it once its icon file is on the device. The constructor either
 * uses the icon fetched earlier, as state() remembers, or requests the list and then the picture.
 * Without a connection the badge stays hidden.
 */
#include "screens/unopened/new_game_badge.h"

#include "engine/files.h"
#include "screens/screen.h"

namespace game {
namespace {

std::string iconFile() { return writablePath() + "singlegame.png"; }

}  // namespace

NewGameBadge::NewGameBadge() : Sprite("web_New_Game_Frame.png") {
    const float full = state().minscale;
    position = onScreen(100, 115);
    scale = full;
    visible = false;
    run(forever(sequence(scaleTo(0.25f, 0.95f * full), scaleTo(0.25f, full))));
    icon_ = addSprite("web_new_game_icon.png", centre() + Point{0, 13}, -1);
    icon_->scale = 1.0784314f;
    addSprite("web_rays.png", centre(), -2)->run(forever(rotateBy(4, 360)));

    if (state().isNewGameTextureLoaded) {
        show();
    } else if (WebService::reachable()) {
        request();
    }
}

void NewGameBadge::request() {
    web_.fetchEntries({"singlegame", "singlegame.json", "singlegame", "icon"}, [this](const auto& entries) {
        if (entries.empty()) return;
        // The last entry of the list is the one shown.
        web_.fetchPicture(entries.back().picture, iconFile(), [this](bool arrived) {
            // The answer can come late, when isSplash is no longer set. The flag in state() then
            // stays unset, and the next badge asks again.
            if (arrived && state().isSplash) show();
        });
    });
}

void NewGameBadge::show() {
    state().isNewGameTextureLoaded = true;
    showInstead(icon_, iconFile());
    visible = true;
}

}  // namespace game
