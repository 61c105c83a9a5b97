/*
 * Shows the bin and throws food into it: take makes a sprite for the food, lets it jump to the
 * bin, shrinks it to nothing and removes it.
 */
#include "kitchens/dustbin.h"

#include "kitchens/kitchen.h"

namespace game {

Dustbin::Dustbin(Kitchen& kitchen) : kitchen_(kitchen) {
    bin_ = kitchen.addPicture(kitchen.own("dustbin_1.png"), kitchen.record.dustbin);
}

void Dustbin::take(const std::string& picture, Point from) {
    // Without a DustbinSpot, food lands at the bin's own position.
    const Point spot = kitchen_.record.DustbinSpot.value_or(kitchen_.record.dustbin.at);
    const auto lid = [this](const char* shown) {
        return call([this, shown] { bin_->setPicture(kitchen_.own(shown)); });
    };
    Sprite* thrown = kitchen_.addSprite(kitchen_.file(picture), from);
    thrown->scale = state().minscale * kitchen_.record.thrownSize;
    thrown->globalZ = 2;
    thrown->run(sequence(jumpTo(0.3f, onScreen(spot), 200), lid("dustbin_2.png"), scaleTo(0.1f, 0),
                         lid("dustbin_1.png"), call([thrown] { thrown->remove(); })));
    // The condition breaks at once, before the food has landed.
    kitchen_.stage.breakCondition(LevelCondition::Dustbin);
}

}  // namespace game
