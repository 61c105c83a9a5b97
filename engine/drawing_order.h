// The visible nodes of a scene from the lowest to the topmost: what is drawn later lies above, and hears touches first.
#pragma once

#include <optional>
#include <vector>

#include "engine/layer.h"

namespace engine {

struct Shown {
    Node* node;
    Transform place;
    int globalZ;
    std::optional<Rect> clip;  // on the screen
};

class DrawingOrder {
public:
    explicit DrawingOrder(Scene& scene);
    const std::vector<Shown>& shown() const { return shown_; }

private:
    static void sortChildren(Node& node);
    void add(Node& node, const Transform& parentPlace, int parentGlobalZ, std::optional<Rect> clip);

    std::vector<Shown> shown_;
};

}  // namespace engine
