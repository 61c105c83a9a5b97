/*
 * Closes a pop-up with isFindNewJob set for the level screen, and builds the button for it.
 */
#include "popups/next_job.h"

#include "core/progress.h"
#include "engine/pictures.h"

namespace game {

void findNextJob(AllAlert& alert) {
    state().isFindNewJob = true;
    alert.remove();
}

void addNextJobButton(AllAlert& alert, const std::string& name, Point at) {
    const bool off = restaurantFinished();
    // Holds the pop-up by reference, so it must outlive the button.
    Sprite* button = alert.addButton(name + (off ? "_1.png" : ".png"), at, [&alert] { findNextJob(alert); });
    if (off) button->tag = AllAlert::disabledTag;
}

}  // namespace game
