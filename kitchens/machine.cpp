/*
 * Keeps the look, the particle streams, the sound and the clock of one machine in step. The clock
 * drives a run: when it ends, all of them stop and the caller's function is called.
 */
#include "kitchens/machine.h"

#include "engine/audio.h"

namespace game {
namespace {

void holdAll(Node& node, bool held) {
    held ? node.pause() : node.resume();
    for (const auto& child : node.children()) holdAll(*child, held);
}

}  // namespace

Machine::Machine(std::unique_ptr<MachineLook> look, MachineSound sound)
    : look_(std::move(look)), sound_(std::move(sound)), clock_(look_->clockHolder(), look_->clockPlace()) {
    for (Particles* stream : look_->streams) stream->stop();
}

void Machine::run(float seconds, std::function<void()> done, float pause, Voice voice) {
    if (voice == Voice::Heard) sound_.playing = audio().play(sound_.file, sound_.loops);
    look_->starts(seconds);
    for (Particles* stream : look_->streams) stream->restart();
    clock_.show(StationClock::Look::Making);
    // With 3 seconds and a pause of 1, the look is told 3 but the clock runs for 4.
    clock_.run(seconds + pause, [this, done = std::move(done)] {
        // Comes first because `done` may start the next run, which a later stop() would end.
        stop();
        done();
    });
}

void Machine::hold(bool held) {
    holdAll(*look_->node(), held);
    // Streams needn't hang below the look's node, so they are held separately.
    for (Particles* stream : look_->streams) holdAll(*stream, held);
    clock_.hold(held);
}

void Machine::stop() {
    look_->rests();
    for (Particles* stream : look_->streams) stream->stop();
    clock_.hide();
    audio().stop(sound_.playing);
}

}  // namespace game
