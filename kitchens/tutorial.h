// Leads a new player by the hand, once for each thing there is to learn: the dish and the drink on level 1, the first
// topping, the side item. One guest comes, one tap after another is let through; then the others may come.
#pragma once

#include "kitchens/kitchen_record.h"
#include "popups/cook_note.h"

namespace game {

class Kitchen;

class Tutorial {
public:
    explicit Tutorial(Kitchen& kitchen) : kitchen_(kitchen) {}
    void build();
    void start();  // of the stage; without a lesson everything may be tapped

    bool running() const { return lesson_ != Lesson::None; }
    bool teaches(Lesson lesson) const { return lesson_ == lesson; }
    bool open(Gates gate) const { return (open_ & gate) != 0; }
    bool showing() const { return HintPicture_->visible; }

    void firstCustomerSits();
    void happened(Moment moment);
    void learned(Lesson lesson);  // the player has done the last step of it

private:
    Lesson due() const;  // what this stage has to teach
    void makeReady(Lesson lesson);
    void show(HintShows shows);
    Point firstGlassMoved() const;
    void end();

    Kitchen& kitchen_;
    Lesson lesson_ = Lesson::None;
    Gates open_ = NoGate;
    Sprite* HintPicture_ = nullptr;
    CookNote HintNote_;
};

}  // namespace game
