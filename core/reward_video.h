// Rewarded videos: a button asks the activity for one, the activity reports when it was watched to its end, and whoever
// the player asked pays the reward. Until then the saved values keep the claim, also when the game ends in between: the
// next button for a video is then paid without another one, and the board of the video series pays it as soon as it
// opens.
#pragma once

namespace game {

enum class VideoPays {
    NextOfSeries,  // paid by the board of the video series
    Offer,         // to save a stage, paid by the kitchen
    Life,          // paid by the header
    DoubleCoins,   // of the stage just won, paid by its board
};

void askForVideo(VideoPays reward);
void forgetVideoRequest();  // whoever asked is gone; a reward that is due stays due

bool videoRewardDue();  // a video was watched to its end and has not been paid for
void setVideoRewardDue(bool due);

}  // namespace game
