// The tutorials of a restaurant: the dish and the drink on level 1, later the first topping and the side item. Each is
// shown once. Until it is over, only one customer comes and only the next stations can be tapped.
#pragma once

#include "kitchens/kitchen_record.h"
#include "popups/cook_note.h"

namespace game {

class Kitchen;

class Tutorial {
public:
    explicit Tutorial(Kitchen& kitchen) : kitchen_(kitchen) {}
    void build();
    void start();  // if there is nothing to teach, all stations can be tapped

    bool running() const { return lesson_ != Lesson::None; }
    bool teaches(Lesson lesson) const { return lesson_ == lesson; }
    bool open(Gates gate) const { return (open_ & gate) != 0; }
    bool showing() const { return HintPicture_->visible; }

    void firstCustomerSits();
    void happened(Moment moment);
    void learned(Lesson lesson);  // call this after the lesson's last step

private:
    Lesson due() const;  // the lesson of this stage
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
