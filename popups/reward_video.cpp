/*
 * Records who is to pay for the video, where Offer leaves both flags false, and then requests one.
 */
#include "popups/reward_video.h"

#include "core/admob_helper.h"
#include "core/game_state.h"
#include "engine/saved_values.h"

namespace game {

void askForVideo(VideoPays reward) {
    state().isVideoForLife = reward == VideoPays::Life;
    state().isCoinDoubleAd = reward == VideoPays::DoubleCoins;
    if (!saved().getBool("V4VC_VideoAdd")) AdmobHelper::loadAdcolony_Reward();
}

}  // namespace game
