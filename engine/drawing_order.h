// The visible nodes of a scene in drawing order. The last one is on top and is the first to be asked about a touch.
#pragma once

#include <optional>
#include <vector>

#include "engine/layer.h"

namespace engine {

struct Shown {
    Node* node;
    Transform toScreen;
    int globalZ;
    std::optional<Rect> clip;  // in screen pixels
};

class DrawingOrder {
public:
    explicit DrawingOrder(Scene& scene);
    const std::vector<Shown>& shown() const { return shown_; }

private:
    static void sortChildren(Node& node);
    void add(Node& node, const Transform& parentToScreen, int parentGlobalZ, std::optional<Rect> clip);

    std::vector<Shown> shown_;
};

}  // namespace engine
