// Everything on the screen is a node in a tree. A node has a position in its parent, children, actions that animate it,
// and scheduled callbacks. The parent owns its children; a removed node is destroyed at the end of the frame.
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
    Point anchor;        // the point of the node that lies at `position`: (0, 0) is lower left, (1, 1) upper right
    bool flippedX = false;
    bool visible = true;         // if false, the children are hidden too
    int opacity = 255;           // of the node's own picture; children have their own
    int z = 0;                   // drawing order among siblings; below 0 is behind the parent's own picture
    std::optional<int> globalZ;  // drawing order in the whole scene, before `z`; inherited by children without one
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
    void remove();                   // from its parent; its actions and callbacks stop at once
    void removeChild(int childTag);  // does nothing if there is no such child
    Node* child(int childTag) const;
    Node* parent() const { return parent_; }
    Scene* scene() const { return scene_; }
    const std::vector<std::unique_ptr<Node>>& children() const { return children_; }

    // Coordinates. "World" means screen pixels.
    virtual Size size() const { return {}; }
    virtual Rect box() const { return inParent({0, 0, size().width, size().height}); }  // hit box in the parent's space
    Point centre() const { return {size().width / 2, size().height / 2}; }
    Point toWorld(Point local) const;
    Point toLocal(Point world) const;  // (0, 0) if a parent is scaled to 0
    bool hit(Point world) const;       // whether the point is in the hit box; never if a parent is scaled to 0

    // Actions
    void run(Action action);
    void stopActions();                              // without running their remaining callbacks
    bool busy() const { return !actions_.empty(); }  // an action of this node is still running

    // Scheduled callbacks, identified by name and called in the order in which they were scheduled. Scheduling a name
    // that is already scheduled changes nothing.
    void everyFrame(const std::string& callback, std::function<void()> call) { every(callback, 0, std::move(call)); }
    void every(const std::string& callback, double seconds, std::function<void()> call);
    void once(const std::string& callback, double seconds, std::function<void()> call);
    void unschedule(const std::string& callback);
    void unscheduleAll();
    bool scheduled(const std::string& callback) const;

    // Pauses the node's actions, callbacks and skeleton animation, including those started during the pause. Children
    // are not paused.
    void pause() { paused_ = true; }
    void resume() { paused_ = false; }
    bool paused() const { return paused_; }

    // Used by the engine
    virtual void draw(Canvas&, const Transform&) {}       // draws the node itself, not its children
    virtual void advance(Micros) {}                       // moves skeletons, particles and scrolling views on
    virtual bool clipsChildren() const { return false; }  // children are drawn only inside the node's box
    Transform toParent() const;
    Transform worldTransform() const;
    Rect inParent(Rect own) const;  // the bounding box, in the parent's space, of a rectangle in this node's space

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
    std::uint64_t added_ = 0;  // decides the drawing order of siblings with equal z
    bool paused_ = false;
};

}  // namespace engine
