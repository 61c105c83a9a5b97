/*
 * Owns the current scene, and during a fade also the one that is leaving, and drives both frame by
 * frame. A frame delivers posted messages and input first, then advances actions, scheduled calls
 * and nodes, and then the fade. Callbacks may start or stop things and change scenes at nearly any
 * point, so stopped entries and old scenes are only marked or set aside, and cleared at the end of
 * the frame. Touches are queued as they arrive and go to the layers from the top down.
 */
#include "engine/director.h"

#include <algorithm>

#include "engine/canvas.h"
#include "engine/download.h"
#include "engine/drawing_order.h"
#include "engine/running.h"

namespace engine {
namespace {

// Reverses the drawing order, because what is drawn last lies on top and should get the input
// first.
std::vector<Layer*> layersFromTheTop(Scene& scene) {
    std::vector<Layer*> layers;
    const DrawingOrder order(scene);
    for (const Shown& shown : order.shown())
        if (auto* layer = dynamic_cast<Layer*>(shown.node)) layers.push_back(layer);
    std::ranges::reverse(layers);
    return layers;
}

void advanceAll(Node& node, Micros step) {
    // The pause of a node holds for that node alone: its children are still visited and go by
    // their own flag.
    if (!node.paused()) node.advance(step);
    for (const auto& child : node.children()) advanceAll(*child, step);
}

// Draws every node at size 0, hidden ones included. Nothing appears, but the canvas starts to load their pictures in
// the background, so that they are ready when they are first shown.
void makeReady(Node& node, Canvas& canvas) {
    node.draw(canvas, {0, 0, 0, 0, 0, 0});
    for (const auto& child : node.children()) makeReady(*child, canvas);
}

void drawAll(Scene& scene, Canvas& canvas) {
    std::optional<Rect> clip;
    const DrawingOrder order(scene);
    for (const Shown& shown : order.shown()) {
        if (shown.node->opacity <= 0) continue;
        // Tells the canvas only when the rectangle differs from that of the node before.
        if (shown.clip != clip) canvas.clip(clip = shown.clip);
        shown.node->draw(canvas, shown.toScreen);
    }
    // Otherwise the last rectangle would also limit the fade's fill and whatever is drawn next.
    if (clip) canvas.clip(std::nullopt);
}

}  // namespace

Director& director() {
    static Director theDirector;
    return theDirector;
}

Director::~Director() {  // destroys the scenes first, because the destructor of a layer uses touched_
    leaving_.reset();
    scene_.reset();
    removed_.clear();
}

void Director::begin() {
    paused_ = false;
    ended_ = false;
    loopRuns_ = true;
}

// Switches at once, without a fade. The old scenes stay alive in removed_ until the end of a
// frame, so code inside them can call this. The touched layers belong to them and are forgotten.
void Director::run(std::unique_ptr<Scene> first) {
    if (scene_) removed_.push_back(std::move(scene_));
    if (leaving_) removed_.push_back(std::move(leaving_));
    touched_.clear();
    scene_ = std::move(first);
}

void Director::replace(float fadeSeconds, const SceneMaker& maker) {
    // making_ also turns away a replace that the maker itself calls.
    if (fading() || making_) return;
    making_ = true;
    auto next = maker();
    making_ = false;
    // A maker that returns null leaves the current scene in place.
    if (!next) return;
    leaving_ = std::move(scene_);
    scene_ = std::move(next);
    touched_.clear();
    // At least 1, because draw divides by the length.
    fadeLength_ = fadeLeft_ = std::max<Micros>(1, micros(fadeSeconds));
    fadeFrom_ = frame_;
}

void Director::start(std::shared_ptr<RunningAction> action) {
    // Remembers the frame so that the action gets its first time step in the next one, and isn't
    // charged for time before its start.
    action->startedIn = frame_;
    actions_.push_back(std::move(action));
}

void Director::start(std::shared_ptr<ScheduledCall> call) {
    call->startedIn = frame_;
    calls_.push_back(std::move(call));
}

void Director::frame(Micros step) {
    // Comes before the check, so that saves are still delivered when the loop is stopped or ended;
    // other messages wait.
    deliver(saves_);
    if (!loopRuns_ || ended_) return;
    ++frame_;
    // After a long gap the game goes on by longestFrameStep at most instead of jumping ahead.
    step = std::clamp<Micros>(step, 0, longestFrameStep);
    deliver(messages_);
    deliverInput();
    advanceDownloads();
    if (!paused_) {
        advanceActions(step);
        callScheduled(step);
        if (leaving_) advanceAll(*leaving_, step);
        if (scene_) advanceAll(*scene_, step);
    }
    advanceFade(step);
    // Erased only now, because the loops above go by index and an earlier erasure would make them
    // skip entries.
    std::erase_if(actions_, [](const auto& action) { return action->stopped; });
    std::erase_if(calls_, [](const auto& call) { return call->stopped; });
    // Empties the member before the old scenes are destroyed at the closing brace, so a destructor
    // that adds to removed_ doesn't disturb the list being cleared.
    const auto removed = std::exchange(removed_, {});
}

void Director::advanceActions(Micros step) {
    for (std::size_t i = 0; i < actions_.size(); ++i) {
        // A copy of the shared pointer, because a callback may start an action, which can
        // reallocate the list, or drop the other owners of this one.
        const auto action = actions_[i];
        if (action->stopped || action->startedIn == frame_) continue;
        Node& node = *action->node;
        // The action of a node that is paused or in no scene stands still and keeps its progress.
        if (!node.scene_ || node.paused_) continue;
        const bool live = node.scene_ == scene_.get();
        if (!live && node.scene_ != leaving_.get()) continue;
        // Holds a reference to the flag, so the steps notice when one of their own callbacks stops
        // the action.
        StepTime time{step, live, action->stopped};
        if (!action->step->advance(node, time) || action->stopped) continue;
        action->stopped = true;
        std::erase(node.actions_, action);
    }
}

void Director::callScheduled(Micros step) {
    for (std::size_t i = 0; i < calls_.size(); ++i) {
        const auto scheduled = calls_[i];
        if (scheduled->stopped || scheduled->startedIn == frame_) continue;
        Node& node = *scheduled->node;
        // Unlike actions, scheduled calls don't run in a scene that is fading out.
        if (!node.scene_ || node.scene_ != scene_.get() || node.paused_) continue;
        scheduled->elapsed += step;
        if (scheduled->elapsed < scheduled->interval) continue;
        // Keeps the excess so that the rhythm holds on average: 116000 elapsed of an interval of
        // 100000 leaves 16000 for the next call. An interval of 0 starts from 0 again and calls
        // once per frame.
        scheduled->elapsed -= scheduled->interval > 0 ? scheduled->interval : scheduled->elapsed;
        if (scheduled->onlyOnce) {
            scheduled->stopped = true;
            std::erase(node.calls_, scheduled);
        }
        // Comes last, because the callback may remove the node; the bookkeeping on it is done by
        // then.
        scheduled->call();
    }
}

void Director::advanceFade(Micros step) {
    // The frame in which the fade began doesn't count, so the time spent on making the new scene
    // doesn't shorten it.
    if (!leaving_ || fadeFrom_ == frame_) return;
    fadeLeft_ -= step;
    if (fadeLeft_ <= 0) removed_.push_back(std::move(leaving_));
}

void Director::draw(Canvas& canvas) {
    canvas.clear();
    if (!scene_) return;
    makeReady(*scene_, canvas);
    // The old scene darkens in the first half and the new one brightens in the second. With a
    // length of 1000000, 750000 left gives part 0.75 and black 0.5; at 500000 the new scene takes
    // over under full black.
    const bool showsOld = leaving_ && fadeLeft_ * 2 > fadeLength_;
    if (showsOld) {
        canvas.lookAhead(true);
        drawAll(*scene_, canvas);
        canvas.lookAhead(false);
    }
    drawAll(showsOld ? *leaving_ : *scene_, canvas);
    if (!leaving_) return;
    const float part = static_cast<float>(fadeLeft_) / static_cast<float>(fadeLength_);  // from 1 to 0
    const float black = showsOld ? 2 - 2 * part : 2 * part;
    canvas.fill({0, 0, 0, static_cast<std::uint8_t>(std::clamp(black, 0.0f, 1.0f) * 255)});
}

void Director::post(std::function<void()> message) { post(messages_, std::move(message)); }
void Director::postSave(std::function<void()> message) { post(saves_, std::move(message)); }

void Director::post(Messages& queue, std::function<void()> message) {
    // The lock lets other threads post while a frame takes the queue.
    const std::lock_guard lock(messagesLock_);
    queue.push_back(std::move(message));
}

void Director::deliver(Messages& queue) {
    Messages messages;
    {
        const std::lock_guard lock(messagesLock_);
        // Takes the messages out under the lock but runs them without it, so that a message can
        // post another without a deadlock. The new one waits for the next delivery.
        messages.swap(queue);
    }
    for (const auto& message : messages) message();
}

void Director::touchBegan(Point at, Finger finger) { touches_.push_back({Touch::Phase::began, at, finger}); }

void Director::touchMoved(Point at, Finger finger) {
    // Looks at the latest event of this finger only. If that is a begin or an end, the move is
    // queued as a new event, so the order of the phases stays intact.
    const auto last = std::find_if(touches_.rbegin(), touches_.rend(),
                                   [finger](const Touch& touch) { return touch.finger == finger; });
    if (last != touches_.rend() && last->phase == Touch::Phase::moved) {
        last->at = at;  // a frame delivers only the last move of a finger
    } else {
        touches_.push_back({Touch::Phase::moved, at, finger});
    }
}

void Director::touchEnded(Point at, Finger finger) { touches_.push_back({Touch::Phase::ended, at, finger}); }

void Director::backKey() { backKey_ = true; }

void Director::deliverInput() {
    // Touches that a handler queues here go into the emptied list and wait for the next frame.
    for (const Touch& touch : std::exchange(touches_, {})) deliver(touch);
    if (std::exchange(backKey_, false)) deliverBackKey();
}

void Director::deliver(const Touch& touch) {
    if (!scene_ || fading() || inputIgnored_) return;
    if (touch.phase == Touch::Phase::began) return deliverBegan(touch);
    const auto isOurs = [&](const Touched& each) { return each.finger == touch.finger; };
    // Goes through a copy, because the handlers may change touched_, for example by replacing the
    // scene.
    const auto before = touched_;
    for (const Touched& each : before) {
        if (!isOurs(each)) continue;
        Layer* layer = each.layer;
        // The search must come before layer->scene(): an earlier handler may have destroyed the
        // layer, and its pointer must not be followed then.
        const bool there =
            std::ranges::find(touched_, layer, &Touched::layer) != touched_.end() && layer->scene() == scene_.get();
        if (!there || fading() || !layer->touchOn()) continue;
        if (touch.phase == Touch::Phase::moved) layer->onTouchesMoved(touch.at);
        if (touch.phase == Touch::Phase::ended) layer->onTouchesEnded(touch.at);
    }
    if (touch.phase == Touch::Phase::ended) std::erase_if(touched_, isOurs);
}

void Director::deliverBegan(const Touch& touch) {
    // Clears what is left of an earlier touch whose end was not delivered, for example because it
    // came during a fade.
    std::erase_if(touched_, [&](const Touched& each) { return each.finger == touch.finger; });
    for (Layer* layer : layersFromTheTop(*scene_)) {
        if (layer->scene() != scene_.get()) continue;  // a layer above has removed it
        if (layer->touchOn()) {
            const bool taken = layer->onTouchesBegan(touch.at);
            // Also follows a layer that didn't take the touch, so it gets the moves and the end as
            // well. Taking it only keeps the touch from the layers below.
            follow({layer, touch.finger, taken});
            if (taken) break;
        }
        // A modal layer shields those below it even if it has touch off or didn't take the touch.
        if (layer->modal() || fading()) break;
    }
}

// A layer follows one finger at a time: the last one whose touch it accepted.
void Director::follow(const Touched& touched) {
    // A touch that was not taken never displaces one that was: a layer that took finger 1 stays
    // with it when finger 2 touches down without being taken.
    const auto known = std::ranges::find(touched_, touched.layer, &Touched::layer);
    if (known == touched_.end()) {
        touched_.push_back(touched);
    } else if (touched.taken || !known->taken) {
        *known = touched;
    }
}

void Director::deliverBackKey() {
    if (!scene_ || fading() || inputIgnored_) return;
    for (Layer* layer : layersFromTheTop(*scene_)) {
        if (layer->scene() != scene_.get()) continue;
        // The first layer that handles the key ends the search, as does a modal one that doesn't,
        // or the start of a fade.
        if (layer->onKeyReleased() || layer->modal() || fading()) break;
    }
}

}  // namespace engine
