/*
 * Notes in the state which offer a requested video is for, and keeps the reward flag in the saved
 * values, where it outlasts the running game.
 */
#include "core/reward_video.h"

#include "core/admob_helper.h"
#include "core/game_state.h"
#include "engine/saved_values.h"

namespace game {
namespace {

constexpr char dueKey[] = "V4VC_VideoAdd";

}  // namespace

void askForVideo(VideoPays reward) {
    // All three flags are set anew, so a new request replaces the earlier one and at most one is
    // true. NextOfSeries leaves all of them false.
    state().isVideoForOffer = reward == VideoPays::Offer;
    state().isVideoForLife = reward == VideoPays::Life;
    state().isCoinDoubleAd = reward == VideoPays::DoubleCoins;
    if (!videoRewardDue()) AdmobHelper::loadAdcolony_Reward();
}

void forgetVideoRequest() { state().isVideoForOffer = state().isVideoForLife = state().isCoinDoubleAd = false; }

bool videoRewardDue() { return saved().getBool(dueKey); }
void setVideoRewardDue(bool due) { saved().setBool(dueKey, due); }

}  // namespace game
