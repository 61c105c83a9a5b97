// Replaces the phone app's activity on the desktop. It is always online, shows a picture for two seconds in place of a
// rewarded video, and ends the program when the game asks to close the app. It only logs all other calls.
#pragma once

namespace desktop {

void useStandInActivity();

}  // namespace desktop
