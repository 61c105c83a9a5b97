// A screen to open pop-ups on, and a note of every screen that a pop-up leads to.
#pragma once

#include <gtest/gtest.h>

#include "core/screens.h"
#include "popups/all_alert.h"
#include "tests/harness/play.h"

namespace game {

class ScreenBelow : public Layer {
public:
    int taps = 0;
    int backs = 0;
    bool onTouchesBegan(Point) override { return ++taps > 0; }
    bool onKeyReleased() override { return ++backs > 0; }
};

class Boards : public testing::Test {
protected:
    Boards() {
        screens().levels = leadsTo("levels");
        screens().worldChoice = leadsTo("worlds");
        screens().map[1] = leadsTo("map");
        screens().kitchen[1] = leadsTo("kitchen");
        screens().shop[1] = leadsTo("shop");
        screen = play.open(std::make_unique<ScreenBelow>());
    }

    AllAlert* open(AlertKind kind) {  // and wait until it takes taps
        AllAlert* alert = openAlert(screen, kind);
        play.pass(0.7);
        return alert;
    }
    void tap(const std::string& picture) {
        const Node* node = play.find(picture);
        ASSERT_TRUE(node) << picture;
        play.tap(node);
    }
    bool isOpen() const { return alertOpen(screen); }

    Play play;
    ScreenBelow* screen;
    std::vector<std::string> opened;  // the screens that were opened, by name

private:
    Screens::Maker leadsTo(const std::string& name) {
        return [this, name] {
            opened.push_back(name);
            return std::make_unique<Scene>();
        };
    }
};

using Names = std::vector<std::string>;

}  // namespace game
