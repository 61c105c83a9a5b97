// Runs the game's scenes. Everything that is shown, moves or can be tapped is a node (node.h) in a scene. In each frame
// the director delivers touches and the back key, advances actions and callbacks, and draws the scene. It also fades
// from one scene to the next.
#pragma once

#include <atomic>
#include <cstdint>
#include <functional>
#include <memory>
#include <mutex>
#include <vector>

#include "engine/layer.h"

namespace engine {

class Canvas;

class Director {
public:
    Director() = default;
    ~Director();

    void begin();                            // call this before a new game: clears paused() and ended()
    void run(std::unique_ptr<Scene> first);  // without a fade
    // Calls the maker at once and fades through black to the new scene. Until the fade ends there is no input, and
    // further calls are ignored without calling their maker.
    void replace(float fadeSeconds, const SceneMaker& maker);
    Scene* scene() const { return scene_.get(); }  // during a fade: the new scene
    bool fading() const { return leaving_ != nullptr; }

    // A pause stops actions, callbacks, skeletons and particles. Drawing and touches go on.
    void pause() { paused_ = true; }
    void resume() { paused_ = false; }
    bool paused() const { return paused_; }

    // The app stops the frame loop while it is in the background.
    void stopLoop() { loopRuns_ = false; }
    void restartLoop() { loopRuns_ = true; }
    bool loopRuns() const { return loopRuns_; }
    void end() { ended_ = true; }  // ends the game; may be called from any thread
    bool ended() const { return ended_; }

    void setFrameInterval(double seconds) { frameInterval_ = seconds; }
    double frameInterval() const { return frameInterval_; }
    void setVisibleSize(Size size) { visibleSize_ = size; }
    Size visibleSize() const { return visibleSize_; }

    // Advances the game by one frame: posted functions, touches and the back key, actions, callbacks. Does not draw.
    void frame(Micros step = frameTime);
    void draw(Canvas& canvas);

    // The view reports input here, in screen pixels; the next frame delivers it. Each finger has a number that it keeps
    // until it is lifted. The mouse counts as one more finger.
    using Finger = std::int64_t;
    static constexpr Finger mouse = -1;
    void touchBegan(Point at, Finger finger = mouse);
    void touchMoved(Point at, Finger finger = mouse);
    void touchEnded(Point at, Finger finger = mouse);
    void backKey();
    void ignoreInput(bool ignored) { inputIgnored_ = ignored; }  // used while a video covers the game

    // Run a function at the start of the next frame; may be called from any thread. postSave is for writing saved
    // values: its function also runs in the background, while the frame loop stands still.
    void post(std::function<void()> message);
    void postSave(std::function<void()> message);

private:
    friend class Node;
    friend class Layer;
    struct Touch {
        enum class Phase { began, moved, ended } phase;
        Point at;
        Finger finger;
    };
    struct Touched {
        Layer* layer;
        Finger finger;
        bool taken;
    };

    void start(std::shared_ptr<RunningAction> action);
    void start(std::shared_ptr<ScheduledCall> call);
    void keepUntilFrameEnds(std::unique_ptr<Node> removed) { removed_.push_back(std::move(removed)); }
    void forget(Layer* layer) {
        std::erase_if(touched_, [layer](const Touched& each) { return each.layer == layer; });
    }

    using Messages = std::vector<std::function<void()>>;
    void post(Messages& queue, std::function<void()> message);
    void deliver(Messages& queue);
    void deliverInput();
    void deliver(const Touch& touch);
    void deliverBegan(const Touch& touch);
    void follow(const Touched& touched);
    void deliverBackKey();
    void advanceActions(Micros step);
    void callScheduled(Micros step);
    void advanceFade(Micros step);

    std::unique_ptr<Scene> scene_;
    std::unique_ptr<Scene> leaving_;
    std::vector<std::unique_ptr<Node>> removed_;
    std::vector<std::shared_ptr<RunningAction>> actions_;
    std::vector<std::shared_ptr<ScheduledCall>> calls_;
    std::vector<Touch> touches_;
    std::vector<Touched> touched_;  // the layers that receive the moves and the end of each current touch
    Messages messages_;
    Messages saves_;
    std::mutex messagesLock_;
    std::uint64_t frame_ = 0;
    bool backKey_ = false;
    bool paused_ = false;
    bool loopRuns_ = true;
    std::atomic<bool> ended_ = false;
    bool inputIgnored_ = false;
    double frameInterval_ = 1.0 / 60;
    Size visibleSize_{1024, 768};
    Micros fadeLength_ = 0;
    Micros fadeLeft_ = 0;
    std::uint64_t fadeFrom_ = 0;  // the frame in which replace() was called; the fade starts one frame later
    bool making_ = false;         // replace() is calling a scene maker
};

Director& director();

}  // namespace engine
