#include "core/natives.h"

#include "core/admob_helper.h"
#include "core/game_state.h"
#include "core/publisher.h"
#include "engine/director.h"
#include "engine/platform.h"
#include "engine/saved_values.h"

namespace game::natives {

void myCppFunction() {
    director().post([] { saved().setBool("V4VC_VideoAdd", true); });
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
        const Publisher& ads = publisher();
        AdmobHelper::loadApp(ads.adApplicationId, ads.adUnitIds[0], ads.adUnitIds[1], ads.adUnitIds[2], "", "");
    });
}

void endGame() { director().end(); }

}  // namespace game::natives
