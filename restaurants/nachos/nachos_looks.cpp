/*
 * Chooses the pictures for the nachos kitchen and builds its drink dispenser and corn griller.
 * Nachos::looks() creates a NachosLooks, which names the layers of trays and fryers and picks
 * machine pictures by equipment level. Both machines switch between starts() and rests(); the
 * griller passes these calls on to PictureMachine and adds the corn on top.
 */
#include "engine/text_format.h"
#include "kitchens/kitchen.h"
#include "kitchens/machine_looks.h"
#include "restaurants/nachos/nachos.h"

namespace game {
namespace {

// The drink dispenser. Juice swirls between its back and its front while it runs.
class Dispenser final : public MachineLook {
public:
    // juice(1) needs kitchen_, which is why that member is declared first. The juice is added
    // before the front, so the front covers it.
    Dispenser(Kitchen& kitchen, int level)
        : kitchen_(kitchen),
          back_(kitchen.addPicture(kitchen.own(format("drink_machine_%d_back.png", level)), {{68, 94}, 54})),
          juice_(back_->addSprite(juice(1), back_->centre())),
          front_(back_->addSprite(kitchen.own(format("drink_machine_%d_front.png", level)), back_->centre())) {}

    Node* node() const override { return back_; }
    Node* clockHolder() const override { return front_; }
    Point clockPlace() const override { return {46, 97}; }
    // The length of the run is not needed: the two pictures alternate until rests() stops them.
    void starts(float) override { juice_->run(framesForever({juice(1), juice(2)}, 0.2f)); }

    void rests() override {
        // Without this the loop would soon replace the resting picture set next.
        juice_->stopActions();
        juice_->setPicture(juice(3));
    }

private:
    std::string juice(int picture) const { return kitchen_.own(format("drink_machine_juice_%d.png", picture)); }

    Kitchen& kitchen_;
    Sprite* back_;
    Sprite* juice_;
    Sprite* front_;
};

// The side machine: an ear of corn rolls on the griller and turns brown.
class Griller final : public PictureMachine {
public:
    Griller(Kitchen& kitchen, Sprite* griller)
        : PictureMachine(griller, {60, 50}, {griller->picture()}),
          corn_(griller->addSprite(kitchen.own("tap_food_ani_1.png"), {79, 143})),
          browned_(corn_->addSprite(kitchen.own("tap_food_ani_2.png"), corn_->centre())) {
        // Rolls 10 to either side of x 79, one second per round trip. It is started once, here,
        // and goes on while the corn is hidden, so starts() just has to show the corn.
        corn_->run(forever(sequence(moveTo(0.5f, {69, 143}), moveTo(0.5f, {89, 143}))));
        takeOff();
    }

    void starts(float seconds) override {
        PictureMachine::starts(seconds);
        corn_->visible = true;
        browned_->run(fadeTo(seconds, 255));
    }

    void rests() override {
        PictureMachine::rests();
        takeOff();
    }

private:
    // Shared by the constructor and rests(). It stops the browning before clearing it, so that the
    // next ear begins raw, but leaves the rolling of corn_ alone, since nothing would start that
    // again.
    void takeOff() {
        corn_->visible = false;
        browned_->stopActions();
        browned_->opacity = 0;
    }

    Sprite* corn_;
    Sprite* browned_;
};

class NachosLooks final : public Looks {
public:
    explicit NachosLooks(const Equipment& equipment) : Looks(equipment, "na") {}

    Attachments rawTray() const override { return rawPieces({4, 6, 5}); }

    // The oil shows in an empty fryer too. While cooking, five chips are added, numbered by piece
    // and then state: na_cook_1_2 to na_cook_5_2 for the state with value 2.
    Attachments cooker(Cooking state, int) const override {
        Attachments layers{"na_cook_oil"};
        if (state == Cooking::Free) return layers;
        for (int piece = 1; piece <= 5; ++piece) {
            layers.push_back(format("na_cook_%d_%d", piece, static_cast<int>(state)));
        }
        return layers;
    }

    Attachments inTurn(Cooking state) const override {
        return state == Cooking::Free ? Attachments{} : numbered("na_cook_oil_", 2);
    }

    std::unique_ptr<MachineLook> drinkMachine(Kitchen& kitchen) const override {
        return std::make_unique<Dispenser>(kitchen, equipment_.GlassMachineValue);
    }

    std::unique_ptr<MachineLook> sideMachine(Kitchen& kitchen) const override {
        const std::string griller = kitchen.own(format("food_machine_%d.png", equipment_.level(Side)));
        // The picture has to be in the kitchen first, because Griller hangs the corn on it and
        // reads its picture name.
        return std::make_unique<Griller>(kitchen, kitchen.addPicture(griller, {{210, 66}, 52, Fit::even}));
    }
};

}  // namespace

std::unique_ptr<Looks> Nachos::looks(const Equipment& equipment) { return std::make_unique<NachosLooks>(equipment); }

}  // namespace game
