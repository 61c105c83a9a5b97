// Stands in for the app's activity on the desktop: always connected, a rewarded video is a picture that stays for a
// moment, and the wish to close the app ends the program. The log tells what else the game asked for.
#pragma once

namespace desktop {

void useStandInActivity();

}  // namespace desktop
