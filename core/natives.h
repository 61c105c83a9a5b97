// Calls from the phone app's activity. They may come from another thread, so all except endGame take effect in the next
// frame.
#pragma once

namespace game::natives {

void myCppFunction();      // a rewarded video was watched to its end
void myInternetMessage();  // no video could be shown
void AvailAd();            // an interstitial is ready
void NotAvailAd();
void initGameViaNative();  // the activity asks for the ad identifiers
void endGame();            // takes effect at once; does nothing if no game is running

}  // namespace game::natives
