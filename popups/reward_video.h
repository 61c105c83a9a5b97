// Asks the activity for a rewarded video. Whoever is to pay for it polls the saved "V4VC_VideoAdd" and these flags.
#pragma once

namespace game {

enum class VideoPays {
    Offer,        // what the open pop-up offers: a continuation, the next reward of a series
    Life,         // paid by the header
    DoubleCoins,  // of the stage just won, paid by its board
};

void askForVideo(VideoPays reward);  // not while a finished one still waits to be paid

}  // namespace game
