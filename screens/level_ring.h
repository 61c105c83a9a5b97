// The ring of a restaurant's 25 levels: one stands in front, its neighbours to both sides, the others wait at the back.
// It turns by one level at a time. The level screen builds it with the level in play in front.
#pragma once

#include <array>

#include "core/engine_names.h"
#include "core/progress.h"
#include "engine/pictures.h"

namespace game {

class LevelRing final : public Sprite {
public:
    LevelRing();  // of the current restaurant

    void turnToNext() { turnTo(front_ + 1); }
    void turnToPrevious() { turnTo(front_ - 1); }
    int front() const { return front_; }

    int levelAt(Point world) const;  // an open level under the finger, or 0
    Skeleton* level(int number) const { return levels_.at(number); }

    Rect box() const override;  // with the levels in front, which stand below the picture

private:
    void addLevel(int number);
    void turnTo(int level);
    bool turning() const;

    std::array<Skeleton*, lastLevel + 1> levels_{};
    int highestOpen_;
    int front_;
};

}  // namespace game
