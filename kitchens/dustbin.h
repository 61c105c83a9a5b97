// The bin. Burnt and unwanted food flies into it, which some stages forbid.
#pragma once

#include "core/engine_names.h"
#include "engine/pictures.h"

namespace game {

class Kitchen;

class Dustbin {
public:
    explicit Dustbin(Kitchen& kitchen);
    void take(const std::string& picture, Point from);
    const Node* figure() const { return bin_; }

private:
    Kitchen& kitchen_;
    Sprite* bin_;
};

}  // namespace game
