#include "kitchens/looks.h"

#include "engine/pictures.h"
#include "engine/text_format.h"

namespace game {

Looks::Attachments Looks::numbered(const std::string& name, int count) {
    Attachments all;
    for (int number = 1; number <= count; ++number) all.push_back(name + std::to_string(number));
    return all;
}

Looks::Attachments Looks::cooker(Cooking state) const {
    if (state == Cooking::Free) return {};
    return {format("%s_cook_%d_%d", prefix_, equipment_.level(Main), static_cast<int>(state))};
}

Looks::Attachments Looks::glass(Filling) const { return {format("%s_drink_%d", prefix_, equipment_.level(Drink))}; }

Looks::Attachments Looks::sideSlot(bool full) const {
    if (!full) return {};
    return {format("%s_tap_food_%d", prefix_, equipment_.level(Side))};
}

PictureMachine::PictureMachine(Sprite* machine, Point clock, std::vector<std::string> running)
    : machine_(machine),
      scale_(machine->scale),
      clock_(clock),
      atRest_(machine->picture()),
      running_(std::move(running)) {}

Node* PictureMachine::node() const { return machine_; }

void PictureMachine::starts(float) {
    machine_->run(sequence(scaleTo(0.1f, scale_.x - 0.1f, scale_.y - 0.1f), scaleTo(0.1f, scale_)));
    machine_->run(framesForever(running_, 0.2f));
}

void PictureMachine::rests() {
    machine_->stopActions();
    machine_->scale = scale_;
    machine_->setPicture(atRest_);
}

}  // namespace game
