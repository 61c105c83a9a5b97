// Everything on the screen is a node: it has a place in its parent, children of its own, actions that move it and
// callbacks that the clock calls. A parent owns its children; a removed node lives until the frame ends.
#pragma once

#include <concepts>
#include <cstdint>
#include <functional>
#include <memory>
#include <optional>
#include <string>
#include <vector>

#include "engine/actions.h"
#include "engine/geometry.h"

namespace engine {

class Canvas;
class Label;
class Particles;
class ProgressBar;
class Scene;
class Skeleton;
class Sprite;
enum class Fill;
struct RunningAction;
struct ScheduledCall;
struct TextStyle;

class Node {
public:
    static constexpr int noTag = -1;

    Node() = default;
    Node(const Node&) = delete;
    Node& operator=(const Node&) = delete;
    virtual ~Node();

    Point position;
    Scale scale;
    float rotation = 0;  // degrees, clockwise
    Point anchor;        // the spot of its own box that stands on `position`: (0, 0) lower left, (1, 1) upper right
    bool flippedX = false;
    bool visible = true;         // hides the children too
    int opacity = 255;           // does not pass to the children
    int z = 0;                   // among the parent's children; below 0 lies under the parent's own picture
    std::optional<int> globalZ;  // above everything with a lower one; children follow unless they have their own
    int tag = noTag;
    std::string name;

    // Children
    template <std::derived_from<Node> T>
    T* add(std::unique_ptr<T> child, int zOrder = 0, int childTag = noTag) {
        T* added = child.get();
        adopt(std::move(child), zOrder, childTag);
        return added;
    }
    Sprite* addSprite(const std::string& file, Point at, int zOrder = 0);
    Label* addLabel(const std::string& text, const TextStyle& style, Point at, int zOrder = 0);
    Skeleton* addSkeleton(const std::string& file, Point at, int zOrder = 0);
    Particles* addParticles(const std::string& file, Point at, int zOrder = 0);
    ProgressBar* addProgressBar(const std::string& file, Fill fill, Point at, int zOrder = 0);
    void remove();                   // from its parent; its actions, callbacks and touches end at once
    void removeChild(int childTag);  // no such child: nothing happens
    Node* child(int childTag) const;
    Node* parent() const { return parent_; }
    Scene* scene() const { return scene_; }
    const std::vector<std::unique_ptr<Node>>& children() const { return children_; }

    // Space. "World" is the screen in pixels.
    virtual Size size() const { return {}; }
    virtual Rect box() const { return inParent({0, 0, size().width, size().height}); }  // in the parent's space
    Point centre() const { return {size().width / 2, size().height / 2}; }
    Point toWorld(Point local) const;
    Point toLocal(Point world) const;  // (0, 0) through a node that is scaled to nothing
    bool hit(Point world) const;       // nothing is hit through a node that is scaled to nothing

    // Actions. A node is busy while one of its own is unfinished.
    void run(Action action);
    void stopActions();  // drops them, their callbacks uncalled
    bool busy() const { return !actions_.empty(); }

    // Callbacks by name, called in the order in which they were first scheduled. Scheduling a name again keeps the one
    // that runs, with its phase.
    void everyFrame(const std::string& callback, std::function<void()> call) { every(callback, 0, std::move(call)); }
    void every(const std::string& callback, double seconds, std::function<void()> call);
    void once(const std::string& callback, double seconds, std::function<void()> call);
    void unschedule(const std::string& callback);
    void unscheduleAll();
    bool scheduled(const std::string& callback) const;

    // Holds this node's actions, callbacks and skeleton, also those started later; the children go on.
    void pause() { paused_ = true; }
    void resume() { paused_ = false; }
    bool paused() const { return paused_; }

    // For the engine's own parts.
    virtual void draw(Canvas&, const Transform&) {}       // its own picture, in its own space
    virtual void advance(Micros) {}                       // what moves by itself: skeletons, particles
    virtual bool clipsChildren() const { return false; }  // to its own box
    Transform toParent() const;
    Transform worldTransform() const;
    Rect inParent(Rect own) const;  // the upright box around a piece of its own space

private:
    friend class Director;
    friend class DrawingOrder;
    friend class Scene;

    void adopt(std::unique_ptr<Node> child, int zOrder, int childTag);
    void enter(Scene* scene);
    void leave();
    void schedule(const std::string& callback, double seconds, bool onlyOnce, std::function<void()> call);

    Node* parent_ = nullptr;
    Scene* scene_ = nullptr;
    std::vector<std::unique_ptr<Node>> children_;
    std::vector<std::shared_ptr<RunningAction>> actions_;
    std::vector<std::shared_ptr<ScheduledCall>> calls_;
    std::uint64_t added_ = 0;  // its place in the order of adding
    bool paused_ = false;
};

}  // namespace engine
