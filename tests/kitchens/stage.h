// A stage of the Burger restaurant for the tests of the kitchen that all restaurants share.
#pragma once

#include <gtest/gtest.h>

#include "core/boosters.h"
#include "popups/all_alert.h"
#include "restaurants/burger/burger.h"
#include "tests/harness/cook.h"

namespace game {

class Stage : public testing::Test {
protected:
    Play play;
    Kitchen* kitchen = nullptr;

    void start(int level, int stage, bool beginner = false) {
        kitchen = Cook::startStage(play, Burger::record(), level, stage, beginner);
    }

    Cook cook() { return {play, *kitchen}; }

    AlertKind board() const { return openAlertKind(kitchen); }

    void tap(const std::string& picture) {
        const Node* found = play.find(picture);
        ASSERT_TRUE(found) << picture;
        play.tap(found);
    }

    // Waits until the condition is true. Returns false if that takes longer than `seconds`.
    template <class Condition>
    bool waitFor(Condition condition, double seconds = 60) {
        for (double passed = 0; passed < seconds && !condition(); passed += 1.0 / 60) play.frame();
        return condition();
    }

    bool waitForBoard(AlertKind kind, double seconds = 60) {
        return waitFor([&] { return board() == kind; }, seconds);
    }

    void watchVideoOnOffer() {
        play.pass(0.7);
        tap("alert_customer_add_button2.png");
        play.pass(0.3);
        play.watchVideo();
        play.pass(0.1);
        EXPECT_EQ(board(), NoAlert);
    }

    void buyOffer() {
        play.pass(0.7);
        tap("alert_customer_add_button1.png");
        play.pass(0.4);
        EXPECT_EQ(board(), NoAlert);
    }

    void cookPatty() {  // waits until it is cooked
        play.tap(kitchen->dishes->RawTray());
        EXPECT_TRUE(waitFor([&] { return kitchen->dishes->cookers()[0].state == Cooking::Cooked; }));
    }

    void makeBurger() {  // puts it on the first plate
        play.tap(kitchen->dishes->BaseTray());
        cookPatty();
        play.tap(kitchen->dishes->cookers()[0].figure);
    }
};

}  // namespace game
