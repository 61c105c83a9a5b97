#include "kitchens/machine.h"

#include "engine/audio.h"

namespace game {

Machine::Machine(std::unique_ptr<MachineLook> look, MachineSound sound)
    : look_(std::move(look)), sound_(std::move(sound)), clock_(look_->clockHolder(), look_->clockPlace()) {}

void Machine::run(float seconds, std::function<void()> done, float pause) {
    sound_.playing = audio().play(sound_.file, sound_.loops);
    look_->starts(seconds);
    clock_.show(StationClock::Look::Making);
    clock_.run(seconds + pause, [this, done = std::move(done)] {
        stop();
        done();
    });
}

void Machine::stop() {
    look_->rests();
    clock_.hide();
    audio().stop(sound_.playing);
}

}  // namespace game
