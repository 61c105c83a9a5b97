// What the app's activity tells the game. It may call on a thread of its own: each call but the last leaves a message
// that the next frame takes up.
#pragma once

namespace game::natives {

void myCppFunction();      // a rewarded video was watched to its end
void myInternetMessage();  // no video could be shown
void AvailAd();            // an interstitial is ready
void NotAvailAd();
void initGameViaNative();  // the activity asks for the ad identifiers
void endGame();            // at once; when no game runs, nothing happens

}  // namespace game::natives
