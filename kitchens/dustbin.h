// Where thrown away and burnt food goes: it flies there, the lid opens and closes, and a stage may forbid it.
#pragma once

#include "engine/pictures.h"

namespace game {

class Kitchen;

class Dustbin {
public:
    explicit Dustbin(Kitchen& kitchen);
    void take(const std::string& picture, engine::Point from);

private:
    Kitchen& kitchen_;
    engine::Sprite* bin_;
};

}  // namespace game
