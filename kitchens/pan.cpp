/*
 * Shows a cooker as a skeleton with steam, smoke and fire hung on it from the start, which shows()
 * then switches with the cooking state. The attachments come from the kitchen's looks, which must
 * exist before a pan is built.
 */
#include "kitchens/pan.h"

#include "engine/text_format.h"
#include "kitchens/kitchen.h"

namespace game {

// figure_ must be initialised before the fumes, because addFumes() adds them to it.
Pan::Pan(Kitchen& kitchen, Node* board, int number)
    : kitchen_(kitchen),
      number_(number),
      figure_(kitchen.addFigureOn(board, "cook", kitchen.record.cookers[number - 1])),
      CookSteam_(addFumes("Cook_Smoke.plist", kitchen.record.steam)),
      BurnSmoke_(addFumes("AUT1MSteamBlack.plist", kitchen.record.smoke)),
      BurnFire_(addFumes("BRT1TGrillFire.plist", kitchen.record.fire)) {
    figure_->wear(kitchen.looks->cooker(Cooking::Free, number));
}

Particles* Pan::addFumes(const char* file, const Fumes& fumes) {
    Particles* rising = figure_->addParticles(file, {2, fumes.height}, 1);
    rising->scale = fumes.size;
    rising->visible = false;
    return rising;
}

// The clock hangs low, so that it can't be mistaken for that of a pan in the row behind.
Point Pan::clockPlace() const { return {number_ % 2 == 1 ? -35.0f : 35.0f, 58}; }

void Pan::shows(Cooking state, Food, int seconds) {
    figure_->wear(kitchen_.looks->cooker(state, number_));
    // Called even with an empty list, which ends the loop of the state before.
    wearInTurn(figure_, kitchen_.looks->inTurn(state));
    CookSteam_->visible = state != Cooking::Free;
    BurnSmoke_->visible = BurnFire_->visible = state == Cooking::Burnt;
    // Raw food plays its animation once, such as cook_a_5 for 5 seconds; with 0 seconds the
    // current animation is left alone. The other states loop.
    if (state != Cooking::Raw) {
        kitchen_.play(figure_, state == Cooking::Burnt ? "cook_s_2" : "cook_s_1", true);
    } else if (seconds > 0) {
        kitchen_.play(figure_, format("cook_a_%d", seconds), false);
    }
}

}  // namespace game
