// Plays the game as a player does, without a window: an empty store, taps on what is on the screen, and time that
// passes as fast as the machine can.
#pragma once

#include <memory>
#include <set>
#include <string>
#include <vector>

#include "core/game_state.h"
#include "engine/activity.h"
#include "engine/audio.h"
#include "engine/director.h"
#include "engine/platform.h"
#include "engine/saved_values.h"

namespace game {

// Notes every call to the activity and answers questions as the test sets it.
class RecordedActivity : public Activity {
public:
    std::vector<std::string> calls;  // the method, then its texts, separated by blanks
    bool connected = true;
    void call(const std::string&, const std::string& method, const std::string&,
              const std::vector<std::string>& texts) override;
    bool ask(const std::string&, const std::string& method, const std::string&) override;
    int count(const std::string& method) const;  // calls that begin with it
};

class Play {
public:
    Play();  // nothing of another test is left: first-run values in a store of its own, no screens known, none open
    ~Play();

    LocalTime clock{.hour = 12};  // what the game sees; it stands still unless the test moves it
    int chance = 0;               // every random draw gives this, modulo its range
    Micros step = frameTime;      // of each frame; a test that plays for hours takes longer ones, as on a slow machine
    RecordedActivity* activity;

    // Runs a scene around a layer and passes one frame, so that it is live.
    template <std::derived_from<Node> T>
    T* open(std::unique_ptr<T> layer) {
        T* opened = layer.get();
        show(Scene::with(std::move(layer)));
        return opened;
    }
    void show(std::unique_ptr<Scene> scene);

    void pass(double seconds);  // in whole frames
    void frame();
    void tap(Point at);               // down and up within one frame
    void tap(const Node* node);       // on the middle of its box
    void drag(Point from, Point to);  // takes a second
    void back();
    void watchVideo();  // the activity reports a rewarded video watched to its end

    // The first node of the running scene that shows this picture or text, or null.
    Node* find(const std::string& pictureOrText) const;
    bool heard(const std::string& sound) const;  // since the start of the test
    std::set<std::string> files() const;         // of all pictures, figures and particles in the running scene
    std::set<std::string> notDrawn() const;      // those that nobody drew, and attachments

    // Draws the running scene into a PNG, to look at what a test sees; false where that fails.
    static bool savePicture(const std::string& file);
};

}  // namespace game
