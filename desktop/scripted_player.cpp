/*
 * Turns timed input events into touches and back keys of the director. Each call of play first
 * moves or ends the drags under way, then starts the events that have come due, so a new drag gets
 * its first move in the next call.
 */
#include "desktop/scripted_player.h"

#include "engine/director.h"

namespace desktop {
namespace {

constexpr engine::Micros dragTime = 1000000;

engine::Point onScreen(engine::Point written) {
    const engine::Size size = engine::director().visibleSize();
    // The engine counts y upwards: on a 1024 x 768 screen, a written (100, 68) becomes (100, 700).
    return {written.x * size.width / 1024, size.height - written.y * size.height / 768};
}

}  // namespace

void ScriptedPlayer::play(engine::Micros now) {
    std::erase_if(drags_, [&](const InputEvent& drag) {
        const engine::Micros passed = now - drag.at;
        if (passed >= dragTime) {
            engine::director().touchMoved(onScreen(drag.to));
            engine::director().touchEnded(onScreen(drag.to));
            return true;
        }
        // A drag lasts one second, so the seconds passed are also the part of the way.
        const float part = static_cast<float>(engine::seconds(passed));
        engine::director().touchMoved(onScreen(drag.from + (drag.to - drag.from) * part));
        return false;
    });
    for (; next_ < events_.size() && events_[next_].at <= now; ++next_) {
        const InputEvent& event = events_[next_];
        if (event.kind == InputEvent::Kind::back) {
            engine::director().backKey();
            continue;
        }
        engine::director().touchBegan(onScreen(event.from));
        if (event.kind == InputEvent::Kind::drag) {
            drags_.push_back(event);
        } else {
            engine::director().touchEnded(onScreen(event.from));
        }
    }
}

}  // namespace desktop
