// The small round clock on a pan or a machine: it fills while something is being made, and in red while food is about
// to burn. Whatever it runs is held while the stage is held.
#pragma once

#include <functional>

#include "core/engine_names.h"
#include "engine/pictures.h"

namespace game {

class StationClock {
public:
    enum class Look { Making, Burning };

    StationClock(Node* on, Point at);

    void run(float seconds, std::function<void()> then = {});
    void show(Look look);  // at 0 %, standing still
    void hide();           // whatever it ran is dropped
    bool busy() const { return bar_->busy(); }
    void hold(bool held) { held ? bar_->pause() : bar_->resume(); }

private:
    void reset(Look look);

    Sprite* back_;
    ProgressBar* bar_;
    Sprite* frame_;
};

}  // namespace game
