/*
 * Turns calls from the activity into lambdas queued on the director, which later change the state,
 * set the reward flag, show a message or pass on the ad identifiers.
 */
#include "core/natives.h"

#include "core/admob_helper.h"
#include "core/game_state.h"
#include "core/publisher.h"
#include "core/reward_video.h"
#include "engine/director.h"
#include "engine/platform.h"

namespace game::natives {

void myCppFunction() {
    director().postSave([] { setVideoRewardDue(true); });
}

void myInternetMessage() {
    director().post([] { showMessage("No Ad to show", ""); });
}

void AvailAd() {
    director().post([] { state().isAvail = true; });
}

void NotAvailAd() {
    director().post([] { state().isAvail = false; });
}

void initGameViaNative() {
    director().post([] {
        // The publisher is read when the lambda runs, not when the activity calls, so values set
        // in between still count.
        const Publisher& ads = publisher();
        AdmobHelper::loadApp(ads.adApplicationId, ads.adUnitIds[0], ads.adUnitIds[1], ads.adUnitIds[2], "", "");
    });
}

void endGame() { director().end(); }

}  // namespace game::natives
