/*
 * Drives the shared director frame by frame and checks how it orders callbacks, removes nodes,
 * changes scenes and hands touches and keys to layers. Listening layers write their letter into
 * one common string, so an expected text such as "hhe" shows who was called and in which order.
 * Touches are queued and reach the layers in the next frame, which is why a tap here ends with a
 * frame. The fixture empties the string and sets a new scene before each test.
 */
#include "engine/director.h"

#include <gtest/gtest.h>

#include "engine/menu.h"

using namespace engine;

namespace {

std::string notes;  // what the layers received, in this order

// Writes its letter alone for the beginning of a touch, and with "m", "e" or "k" for a move, an
// end or a released key. The same flag answers touches and keys; false lets them go on to the
// layers below.
class Listener : public Layer {
public:
    Listener(std::string letter, bool takes, bool modalLayer = false)
        : Layer(modalLayer), letter_(std::move(letter)), takes_(takes) {}
    bool onTouchesBegan(Point at) override {
        notes += letter_;
        // Comes after the letter is written, so what the function does, even removing this layer,
        // follows the note.
        if (onTap) onTap(at);
        return takes_;
    }
    void onTouchesMoved(Point) override { notes += letter_ + "m"; }
    void onTouchesEnded(Point) override { notes += letter_ + "e"; }
    bool onKeyReleased() override {
        notes += letter_ + "k";
        return takes_;
    }
    std::function<void(Point)> onTap;

private:
    std::string letter_;
    bool takes_;
};

class Scenes : public testing::Test {
protected:
    Scenes() {
        notes.clear();
        auto scene = std::make_unique<Scene>();
        // The base layer takes nothing, so whatever passes the layers above it appears in the
        // notes as "s".
        screen = scene->add(std::make_unique<Listener>("s", false));
        director().run(std::move(scene));
    }
    ~Scenes() override {
        director().run(nullptr);
        // The pause belongs to the shared director and would otherwise last into the next test.
        director().resume();
    }
    static void frames(int count) {
        while (count-- > 0) director().frame();
    }
    static void tap(Point at = {10, 10}) {
        director().touchBegan(at);
        director().touchEnded(at);
        director().frame();
    }
    static std::function<void()> note(const std::string& text) {
        return [text] { notes += text; };
    }

    Listener* screen;
};

TEST_F(Scenes, CallbacksRunInTheOrderOfTheirFirstSchedulingOverTheWholeScene) {
    auto early = std::make_unique<Node>();  // its callback is scheduled before it is in a scene
    early->everyFrame("poll", note("1"));
    screen->everyFrame("poll", note("2"));
    Node* above = screen->add(std::move(early));
    above->run(call(note("a")));
    frames(1);
    // Actions run before scheduled functions. Of these, "1" was scheduled first, and that counts
    // more than its node having joined the scene later.
    EXPECT_EQ(notes, "a12");
}

TEST_F(Scenes, SchedulingARunningTimerKeepsItsPhase) {
    screen->every("clock", 1, note("t"));
    frames(30);
    // The name is already running, so neither the phase nor the function changes: "t" still comes
    // at frame 60 and "x" never does.
    screen->every("clock", 1, note("x"));
    frames(29);
    EXPECT_EQ(notes, "");
    frames(1);
    EXPECT_EQ(notes, "t");
    // Three more seconds give three more calls.
    frames(180);
    EXPECT_EQ(notes, "tttt");
    screen->unschedule("clock");
    frames(90);
    EXPECT_EQ(notes, "tttt");
}

TEST_F(Scenes, WhatIsRemovedGetsNoFurtherCallInThatFrameAndLivesUntilItEnds) {
    Node* self = screen->add(std::make_unique<Node>());
    Node* later = screen->add(std::make_unique<Node>());
    self->everyFrame("poll", [=, this] {
        notes += "p";
        later->remove();
        self->remove();
        self->position.x = 5;  // the removed node still exists during this frame
        EXPECT_EQ(screen->children().size(), 0u);
    });
    later->everyFrame("poll", note("never"));
    // The wait is shorter than a frame, so this action is done in the first frame, before the poll
    // removes its node. That makes the notes "ap", while the scheduled function of the same node
    // no longer runs.
    later->run(sequence(wait(0.01f), call([=] { notes += "a"; })));
    frames(5);
    EXPECT_EQ(notes, "ap");
    screen->removeChild(999);  // there is no such child
}

TEST_F(Scenes, APausedDirectorHoldsTimeButNotTouches) {
    screen->run(sequence(wait(0.1f), call(note("a"))));
    screen->everyFrame("poll", note("p"));
    director().pause();
    tap();
    screen->add(std::make_unique<Node>());
    frames(60);
    // A layer that does not take a touch is still told of its end: "s" at the beginning, "se" at
    // the end.
    EXPECT_EQ(notes, "sse");
    director().resume();
    director().frame(micros(60));  // after a pause of a minute, the game's clock advances by one long frame only
    // The poll runs once, and the wait of 0.1 s is still not over, though a minute has passed.
    EXPECT_EQ(notes, "ssep");
}

TEST_F(Scenes, ReplacingFadesOverAndDropsInputAndFurtherReplaces) {
    screen->everyFrame("poll", note("p"));
    // While the scenes change, the old one still moves to its target in 12 frames, but its
    // function calls and its poll no longer run.
    screen->run(sequence(moveTo(0.2f, {100, 0}), call(note("never"))));
    int made = 0;
    Listener* next = nullptr;
    const auto maker = [&] {
        ++made;
        auto layer = std::make_unique<Listener>("n", true);
        next = layer.get();
        next->everyFrame("poll", note("."));
        return Scene::with(std::move(layer));
    };
    screen->once("go", 0, [&] {
        director().replace(0.25f, maker);
        // The second call is ignored because a change is under way, so the maker runs once.
        director().replace(0.25f, maker);
        notes += "|";  // the function that called replace() still runs to its end
    });
    Listener* old = screen;
    frames(1);
    EXPECT_EQ(notes, "p|");
    EXPECT_EQ(made, 1);
    tap();
    frames(12);
    EXPECT_EQ(old->position, (Point{100, 0}));
    // The tap is dropped, but its frame counts: with the 12 that follow, the new scene has been
    // polled 13 times.
    EXPECT_EQ(notes, "p|" + std::string(13, '.'));
    // These two complete the 15 frames of the 0.25 s fade, after which touches are heard again.
    frames(2);
    tap();
    EXPECT_TRUE(notes.ends_with("nne.")) << notes;
    EXPECT_EQ(director().scene(), next->scene());
}

TEST_F(Scenes, TouchesGoDownUntilALayerTakesThem) {
    auto* header = screen->add(std::make_unique<Listener>("h", true), 5);
    auto* under = screen->add(std::make_unique<Listener>("u", true), 4);
    tap();
    EXPECT_EQ(notes, "hhe");
    header->TouchStatus(false);
    notes.clear();
    tap();
    EXPECT_EQ(notes, "uue");
    // The order of drawing decides and not the tree: the child now comes after its parent, which
    // passes the touch on.
    under->globalZ = -1;  // drawn below its parent now
    notes.clear();
    tap();
    EXPECT_EQ(notes, "suseue");
}

TEST_F(Scenes, AModalLayerSwallowsTouchesAndTheBackKeyEvenWhileItIsOff) {
    auto* popup = screen->add(std::make_unique<Listener>("p", false, true), 105);
    popup->add(std::make_unique<Listener>("m", false));
    tap();
    // Neither the popup nor its child takes the touch, yet "s" is missing: a modal layer ends the
    // way down by itself.
    EXPECT_EQ(notes, "mpmepe");
    popup->TouchStatus(false);
    notes.clear();
    tap();
    director().backKey();
    frames(1);
    // Switched off, the popup hears no touch but still the back key, and it still keeps both from
    // the screen below.
    EXPECT_EQ(notes, "mmemkpk");

    popup->TouchStatus(true);
    popup->onTap = [=](Point) { popup->remove(); };
    notes.clear();
    tap();
    // No end is reported either, since the popup and its child went away during the beginning.
    EXPECT_EQ(notes, "mp");  // the tap that closes a layer does not reach the layers below
    tap();
    EXPECT_EQ(notes, "mpsse");
}

TEST_F(Scenes, ALayerAddedDuringATouchDoesNotHearIt) {
    screen->onTap = [this](Point) {
        screen->onTap = nullptr;
        screen->add(std::make_unique<Listener>("x", true, true));
    };
    tap();
    EXPECT_EQ(notes, "sse");
    notes.clear();
    director().touchBegan({1, 1});
    for (float x = 2; x < 9; ++x) director().touchMoved({x, 1});  // only the last move of a frame is reported
    director().frame();
    // The seven moves become one "xm". The new layer takes this touch, so the screen hears nothing
    // of it.
    EXPECT_EQ(notes, "xxm");
}

TEST_F(Scenes, EachFingerIsATouchOfItsOwn) {
    auto* header = screen->add(std::make_unique<Listener>("h", true), 5);
    director().touchBegan({1, 1}, 1);
    frames(1);
    // Switching the header off affects only new touches. It keeps the first finger, while the
    // second goes to the kitchen layer and stays there even when the header is on again.
    header->TouchStatus(false);
    auto* kitchen = screen->add(std::make_unique<Listener>("k", true), 4);
    director().touchBegan({2, 2}, 2);
    frames(1);
    header->TouchStatus(true);
    for (const int finger : {1, 2, 1, 2}) director().touchMoved({3, 3}, finger);
    director().touchEnded({3, 3}, 1);
    frames(1);
    // Both fingers moved twice within one frame, and each gives a single note.
    EXPECT_EQ(notes, "hkhmkmhe");

    notes.clear();
    header->remove();
    director().touchBegan({4, 4}, 3);  // the second finger is still down
    director().touchMoved({5, 5}, 2);
    director().touchMoved({5, 5}, 3);
    frames(1);
    // The header is gone at once, so the third finger goes to the kitchen layer. The moves of two
    // fingers in this frame give that layer only one "km".
    EXPECT_EQ(notes, "kkm");
    kitchen->remove();
    frames(1);
    director().touchEnded({5, 5}, 3);  // the layer that followed this finger has gone
    frames(1);
    EXPECT_EQ(notes, "kkm");
}

TEST_F(Scenes, HitsAreMeasuredInTheParentsSpaceAndNotThroughNothing) {
    screen->scale = 2;
    auto* view =
        screen->add(std::make_unique<ScrollView>(Size{100, 50}, Size{300, 50}, ScrollView::Direction::horizontal));
    view->position = {10, 10};
    // The view's corner is at (10, 10) in the screen's space, which doubles to (20, 20); 21 is
    // inside and 19 is not.
    EXPECT_TRUE(view->hit({21, 21}));
    EXPECT_FALSE(view->hit({19, 21}));
    EXPECT_EQ(view->toLocal({40, 60}), (Point{10, 20}));
    view->rotation = 90;  // clockwise: its right side is at the bottom now
    // The view turns about its lower left corner and now covers y from 20 down to -180.
    EXPECT_TRUE(view->hit({60, -100}));
    // A scale of zero can't be reversed. toLocal() then gives (0, 0), which would lie inside the
    // view, so hit() has to refuse separately.
    screen->scale = 0;
    EXPECT_FALSE(view->hit({0, 0}));
    EXPECT_EQ(view->toLocal({7, 7}), (Point{0, 0}));
}

TEST_F(Scenes, ADragScrollsAndIsNoTap) {
    auto* view =
        screen->add(std::make_unique<ScrollView>(Size{100, 50}, Size{300, 50}, ScrollView::Direction::horizontal));
    view->addButton("black_screen.png", {50, 25}, note("B"));
    director().touchBegan({90, 20});
    director().touchMoved({40, 20});
    director().frame();
    director().touchEnded({40, 20});
    director().frame();
    // The content is 200 wider than the view, and a drag of 50 is a quarter of that. The finger is
    // lifted over the button, which must not count as a tap.
    EXPECT_EQ(view->percent(), 25);
    EXPECT_EQ(notes, "");
    tap({40, 20});
    EXPECT_EQ(notes, "B");
    view->scrollToPercent(100, 1);
    frames(30);
    // Even speed would give only 62.5 halfway from 25 to 100.
    EXPECT_GT(view->percent(), 80);  // it starts fast and slows down
    tap({40, 20});                   // a tap does not stop it
    frames(30);
    EXPECT_EQ(view->percent(), 100);
}

}  // namespace
