/*
 * Holds the tap animation and the link to the developer's page that both menus use.
 */
#include "screens/unopened/menu_items.h"

#include "core/admob_helper.h"
#include "core/game_state.h"
#include "core/publisher.h"
#include "engine/audio.h"

namespace game {

void animateTap(Node* item, std::function<void()> then) {
    // A second tap during the 0.4 seconds of the animation is dropped, so `then` isn't called
    // twice.
    if (item->busy()) return;
    const float full = state().minscale;
    audio().play("button.mp3");
    item->run(sequence(scaleTo(0.2f, 0.9f * full), scaleTo(0.2f, full), call(std::move(then))));
}

void showDeveloperPage() {
    if (AdmobHelper::isInternetConnected()) AdmobHelper::showMoreApps(publisher().developerPage);
}

}  // namespace game
