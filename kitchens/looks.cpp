#include "kitchens/looks.h"


namespace game {

Looks::Attachments Looks::glass(Filling) const { return {format("%s_drink_%d", prefix_, equipment_.level(Drink))}; }

Looks::Attachments Looks::sideSlot(bool full) const {
    if (!full) return {};
    return {format("%s_tap_food_%d", prefix_, equipment_.level(Side))};
}

void PictureMachine::starts(float) { machine_->run(framesForever(running_, 0.2f)); }

void PictureMachine::rests() {
    machine_->stopActions();
    machine_->setPicture(atRest_);
}

}  // namespace game
