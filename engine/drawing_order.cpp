/*
 * Flattens the tree of a scene into a list, passing transform, globalZ and clip down from parent
 * to child, and then sorts it by globalZ. The list holds plain pointers, so it is valid only while
 * its nodes exist.
 */
#include "engine/drawing_order.h"

#include <algorithm>
#include <utility>

namespace engine {

DrawingOrder::DrawingOrder(Scene& scene) {
    add(scene, Transform{}, 0, std::nullopt);
    // Must be stable: nodes with the same globalZ keep their order from the tree.
    std::ranges::stable_sort(shown_, {}, &Shown::globalZ);
}

void DrawingOrder::sortChildren(Node& node) {
    const auto place = [](const std::unique_ptr<Node>& child) { return std::pair(child->z, child->added_); };
    if (!std::ranges::is_sorted(node.children_, {}, place)) std::ranges::sort(node.children_, {}, place);
}

void DrawingOrder::add(Node& node, const Transform& parentToScreen, int parentGlobalZ, std::optional<Rect> clip) {
    if (!node.visible) return;
    sortChildren(node);
    const Transform toScreen = parentToScreen.after(node.toParent());
    const int globalZ = node.globalZ.value_or(parentGlobalZ);
    // The new clip applies to the children; the node itself keeps the one it inherited.
    const auto childClip =
        node.clipsChildren() ? toScreen.boundingBox({0, 0, node.size().width, node.size().height}) : clip;
    auto child = node.children_.begin();
    // Children with a negative z lie below their parent, so they come before it in the list.
    for (; child != node.children_.end() && (*child)->z < 0; ++child) add(**child, toScreen, globalZ, childClip);
    shown_.push_back({&node, toScreen, globalZ, clip});
    for (; child != node.children_.end(); ++child) add(**child, toScreen, globalZ, childClip);
}

}  // namespace engine
