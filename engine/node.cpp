/*
 * Keeps the tree of nodes consistent as children come and go, and converts positions between a
 * node, its parent and the screen. adopt() and remove() carry a change of scene down through the
 * whole subtree. Actions and scheduled calls are shared objects that the node lists and also hands
 * to the director, so their `stopped` flag is how a node ends them from its side. worldTransform()
 * chains toParent() up to the root, and toLocal() and hit() work backwards through its inverse.
 */
#include "engine/node.h"

#include <algorithm>
#include <cmath>
#include <numbers>

#include "engine/director.h"
#include "engine/running.h"

namespace engine {

// The shared actions and calls hold a pointer to this node and may outlive it, so they are marked
// as stopped before it goes.
Node::~Node() {
    stopActions();
    unscheduleAll();
}

void Node::adopt(std::unique_ptr<Node> child, int zOrder, int childTag) {
    static std::uint64_t added = 0;
    child->z = zOrder;
    if (childTag != noTag) child->tag = childTag;
    child->parent_ = this;
    child->added_ = ++added;
    // scene_ is null while this node is itself outside a scene; the child then gets its scene
    // later, when enter() comes down from an ancestor.
    child->enter(scene_);
    children_.push_back(std::move(child));
}

void Node::enter(Scene* scene) {
    scene_ = scene;
    for (auto& child : children_) child->enter(scene);
}

void Node::leave() {
    scene_ = nullptr;
    stopActions();
    unscheduleAll();
    for (auto& child : children_) child->leave();
}

void Node::remove() {
    if (!parent_) return;
    auto& siblings = parent_->children_;
    const auto self = std::ranges::find(siblings, this, &std::unique_ptr<Node>::get);
    // Ownership is taken out of the vector first: erasing the owning pointer would destroy this
    // node in the middle of its own method.
    std::unique_ptr<Node> removed = std::move(*self);
    siblings.erase(self);
    parent_ = nullptr;
    leave();
    director().keepUntilFrameEnds(std::move(removed));
}

void Node::removeChild(int childTag) {
    if (Node* found = child(childTag)) found->remove();
}

Node* Node::child(int childTag) const {
    const auto found = std::ranges::find(children_, childTag, [](const auto& child) { return child->tag; });
    return found == children_.end() ? nullptr : found->get();
}

Transform Node::toParent() const {
    const float turn = -rotation * std::numbers::pi_v<float> / 180;  // rotation is clockwise, angles are not
    const float cosine = rotation == 0 ? 1 : std::cos(turn);
    const float sine = rotation == 0 ? 0 : std::sin(turn);
    Transform own{cosine * scale.x, sine * scale.x, -sine * scale.y, cosine * scale.y, position.x, position.y};
    // `stand` is where the anchor lands if the origin is put at `position`; the shift then brings
    // the anchor there instead. A 100 by 50 node at (200, 100) with anchor (0.5, 0.5) has its
    // anchor at (250, 125) at first, so its origin moves to (150, 75).
    const Point stand = own.apply({anchor.x * size().width, anchor.y * size().height});
    own.tx += position.x - stand.x;
    own.ty += position.y - stand.y;
    return own;
}

Transform Node::worldTransform() const { return parent_ ? parent_->worldTransform().after(toParent()) : toParent(); }

Rect Node::inParent(Rect own) const { return toParent().boundingBox(own); }

Point Node::toWorld(Point local) const { return worldTransform().apply(local); }

Point Node::toLocal(Point world) const {
    const auto back = worldTransform().inverse();
    return back ? back->apply(world) : Point{};
}

bool Node::hit(Point world) const {
    const auto toParentSpace = parent_ ? parent_->worldTransform().inverse() : Transform{};
    if (!toParentSpace) return false;
    // box() is in the parent's space, so the point goes through the parent's inverse and not
    // through this node's own.
    const Rect area = box();
    return area.width > 0 && area.height > 0 && area.contains(toParentSpace->apply(world));
}

void Node::run(Action action) {
    auto running = std::make_shared<RunningAction>(RunningAction{this, std::move(action).release()});
    actions_.push_back(running);
    director().start(std::move(running));
}

void Node::stopActions() {
    for (auto& action : actions_) action->stopped = true;
    actions_.clear();
}

void Node::schedule(const std::string& callback, double seconds, bool onlyOnce, std::function<void()> call) {
    if (scheduled(callback)) return;
    auto scheduled =
        std::make_shared<ScheduledCall>(ScheduledCall{this, callback, micros(seconds), onlyOnce, std::move(call)});
    calls_.push_back(scheduled);
    director().start(std::move(scheduled));
}

void Node::every(const std::string& callback, double seconds, std::function<void()> call) {
    schedule(callback, seconds, false, std::move(call));
}

void Node::once(const std::string& callback, double seconds, std::function<void()> call) {
    schedule(callback, seconds, true, std::move(call));
}

void Node::unschedule(const std::string& callback) {
    // One match is enough, because schedule() refuses a name that is already in the list.
    const auto found = std::ranges::find(calls_, callback, [](const auto& call) { return call->name; });
    if (found == calls_.end()) return;
    (*found)->stopped = true;
    calls_.erase(found);
}

void Node::unscheduleAll() {
    for (auto& call : calls_) call->stopped = true;
    calls_.clear();
}

bool Node::scheduled(const std::string& callback) const {
    return std::ranges::any_of(calls_, [&](const auto& call) { return call->name == callback; });
}

}  // namespace engine
