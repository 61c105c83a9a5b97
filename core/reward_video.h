// Rewarded videos. A button asks the activity for a video. When the player has watched it, the activity sets a saved
// flag, "reward due". The pop-up, kitchen or header that offered the reward polls the flag, pays the reward and clears
// the flag. If the game ends before that, the flag remains: the next such button then pays without a video, and the
// board of the video series pays as soon as it opens.
#pragma once

namespace game {

enum class VideoPays {
    NextOfSeries,  // paid by the board of the video series
    Offer,         // to save a stage, paid by the kitchen
    Life,          // paid by the header
    DoubleCoins,   // of the stage just won, paid by its board
};

void askForVideo(VideoPays reward);
void forgetVideoRequest();  // no reward is requested any more; a reward that is due stays due

bool videoRewardDue();  // a video was watched to its end, but its reward has not been paid
void setVideoRewardDue(bool due);

}  // namespace game
