// The heart of the engine, which knows nothing of this game: what moves, shows and is tapped is a node in a scene. The
// director runs the scenes: it steps time frame by frame, hands out touches and the back key, and fades from scene to
// scene.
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

    void run(std::unique_ptr<Scene> first);  // a new game begins
    // Calls the maker at once and fades through black. Until the fade ends nobody gets input, and another replace is
    // ignored without calling its maker.
    void replace(float fadeSeconds, const SceneMaker& maker);
    Scene* scene() const { return scene_.get(); }  // the newest: during a fade the one that fades in
    bool fading() const { return leaving_ != nullptr; }

    // While paused no action, callback, skeleton or particle moves; drawing and touches go on.
    void pause() { paused_ = true; }
    void resume() { paused_ = false; }
    bool paused() const { return paused_; }

    // The frame loop stands still while the app is in the background.
    void stopLoop() { loopRuns_ = false; }
    void restartLoop() { loopRuns_ = true; }
    bool loopRuns() const { return loopRuns_; }
    void end() { ended_ = true; }  // from any thread; in the background, too
    bool ended() const { return ended_; }

    void setFrameInterval(double seconds) { frameInterval_ = seconds; }
    double frameInterval() const { return frameInterval_; }
    void setVisibleSize(Size size) { visibleSize_ = size; }
    Size visibleSize() const { return visibleSize_; }

    // One frame: messages, touches and the back key, then actions, then callbacks. Drawing is apart.
    void frame(Micros step = frameTime);
    void draw(Canvas& canvas);

    // Input from the view, in screen pixels from the lower left corner; delivered at the start of the next frame. Each
    // finger is a touch of its own, with a number that it keeps until it is lifted; the mouse is one more.
    using Finger = std::int64_t;
    static constexpr Finger mouse = -1;
    void touchBegan(Point at, Finger finger = mouse);
    void touchMoved(Point at, Finger finger = mouse);
    void touchEnded(Point at, Finger finger = mouse);
    void backKey();
    void ignoreInput(bool ignored) { inputIgnored_ = ignored; }  // while the activity covers the game

    // Runs a function at the start of the next frame; may be called from any thread.
    void post(std::function<void()> message);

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

    void deliverMessages();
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
    std::vector<Touched> touched_;  // who heard a touch begin and hears its moves and its end
    std::vector<std::function<void()>> messages_;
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
    std::uint64_t fadeFrom_ = 0;  // the frame of the replace; the fade begins in the next
    bool making_ = false;         // a scene is being made
};

Director& director();

}  // namespace engine
