// Plays the game in a test: without a window, with its own saved values, by taps, and as fast as the machine can.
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

// Stands in for the phone app's activity and records the calls to it.
class RecordedActivity : public Activity {
public:
    std::vector<std::string> calls;  // each with the method's name and its arguments, separated by spaces
    bool connected = true;           // the answer to every question, such as isInternetConnected
    void call(const std::string&, const std::string& method, const std::string&,
              const std::vector<std::string>& texts) override;
    bool ask(const std::string&, const std::string& method, const std::string&) override;
    int count(const std::string& method) const;  // number of calls that start with this text
};

class Play {
public:
    Play();  // resets all global state: first-run values, no registered screens, no open scene
    ~Play();

    LocalTime clock{.hour = 12};  // the local time that the game sees; only the test changes it
    int chance = 0;               // the game's random numbers are this value modulo their range
    Micros step = frameTime;      // game time per frame; long tests use longer frames to run faster
    RecordedActivity* activity;

    // Shows a layer in a new scene and runs one frame.
    template <std::derived_from<Node> T>
    T* open(std::unique_ptr<T> layer) {
        T* opened = layer.get();
        show(Scene::with(std::move(layer)));
        return opened;
    }
    void show(std::unique_ptr<Scene> scene);

    void pass(double seconds);  // lets game time pass
    void frame();
    void tap(Point at);               // in screen pixels
    void tap(const Node* node);       // on the centre of its hit box
    void drag(Point from, Point to);  // takes one second
    void back();
    void watchVideo();  // as if the player had watched a rewarded video to its end

    // The first visible node that shows this picture or text, or null.
    Node* find(const std::string& pictureOrText) const;
    bool heard(const std::string& sound) const;  // whether this sound file was played during the test
    std::set<std::string> files() const;         // files of all pictures, skeletons and particles in the current scene
    std::set<std::string> notDrawn() const;  // those files, and attachments, that have no entry in resources/stand-ins
};

}  // namespace game
