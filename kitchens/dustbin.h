// Where thrown away and burnt food goes: it flies there, the lid opens and closes, and a stage may forbid it.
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
