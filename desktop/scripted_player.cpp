#include "desktop/scripted_player.h"

#include "engine/director.h"

namespace desktop {
namespace {

constexpr engine::Micros dragTime = 1000000;

engine::Point onScreen(engine::Point written) {
    const engine::Size size = engine::director().visibleSize();
    return {written.x * size.width / 1024, size.height - written.y * size.height / 768};
}

}  // namespace

void ScriptedPlayer::play(engine::Micros now) {
    std::erase_if(drags_, [&](const Deed& drag) {
        const engine::Micros passed = now - drag.at;
        if (passed >= dragTime) {
            engine::director().touchMoved(onScreen(drag.to));
            engine::director().touchEnded(onScreen(drag.to));
            return true;
        }
        const float part = static_cast<float>(engine::seconds(passed));
        engine::director().touchMoved(onScreen(drag.from + (drag.to - drag.from) * part));
        return false;
    });
    for (; next_ < deeds_.size() && deeds_[next_].at <= now; ++next_) {
        const Deed& deed = deeds_[next_];
        if (deed.kind == Deed::Kind::back) {
            engine::director().backKey();
            continue;
        }
        engine::director().touchBegan(onScreen(deed.from));
        if (deed.kind == Deed::Kind::drag) {
            drags_.push_back(deed);
        } else {
            engine::director().touchEnded(onScreen(deed.from));
        }
    }
}

}  // namespace desktop
