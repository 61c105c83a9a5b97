// The 25 levels of a restaurant on a ring. The selected level is in front, its neighbours are beside it, and the others
// are hidden behind the house. The ring turns by one level at a time.
#pragma once

#include <array>

#include "core/engine_names.h"
#include "core/progress.h"
#include "engine/pictures.h"

namespace game {

class LevelRing final : public Sprite {
public:
    LevelRing();  // shows the current restaurant, with the highest open level in front

    void turnToNext() { turnTo(front_ + 1); }
    void turnToPrevious() { turnTo(front_ - 1); }
    int front() const { return front_; }

    int levelAt(Point world) const;  // the open level at this point of the screen, or 0
    Skeleton* level(int number) const { return levels_.at(number); }

    Rect box() const override;  // includes the front levels, which reach below the picture

private:
    void addLevel(int number);
    void turnTo(int level);
    bool turning() const;

    std::array<Skeleton*, lastLevel + 1> levels_{};
    int highestOpen_;
    int front_;
};

}  // namespace game
