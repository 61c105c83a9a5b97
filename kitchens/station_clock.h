// The small round clock on a cooker or a machine. It fills while food or a drink is being made, and fills in red while
// food is about to burn.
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
    void show(Look look);  // at 0 %, stopped
    void hide();           // also cancels a running countdown
    bool busy() const { return bar_->busy(); }
    void hold(bool held) { held ? bar_->pause() : bar_->resume(); }

private:
    void reset(Look look);

    Sprite* back_;
    ProgressBar* bar_;
    Sprite* frame_;
};

}  // namespace game
