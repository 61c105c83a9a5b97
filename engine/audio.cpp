/*
 * Keeps the state of the music and a log of the sound effects, and passes requests on to the
 * speaker once openDevice has been called. The state changes either way, so it can be read without
 * a device. Ids rise by one with each effect, which keeps the log sorted for find.
 */
#include "engine/audio.h"

#include <algorithm>

#include "engine/sdl/speaker.h"

namespace engine {
namespace {
constexpr std::size_t keptEffects = 1000;
}

void Audio::openDevice() { heard_ = true; }

void Audio::playMusic(const std::string& file, bool loop) {
    music_ = file;
    musicPaused_ = false;
    if (!heard_) return;
    speaker().playMusic(file, loop);
    // A volume set before openDevice has reached only musicVolume_, so it is passed on with the
    // music.
    speaker().setMusicVolume(musicVolume_);
}

void Audio::stopMusic() {
    music_.clear();
    musicPaused_ = false;
    if (heard_) speaker().stopMusic();
}

void Audio::pauseMusic() {
    // Without music there is nothing to pause, and the flag stays false.
    musicPaused_ = !music_.empty();
    if (heard_) speaker().pauseMusic(true);
}

void Audio::resumeMusic() {
    musicPaused_ = false;
    if (heard_) speaker().pauseMusic(false);
}

void Audio::setMusicVolume(float volume) {
    musicVolume_ = std::clamp(volume, 0.0f, 1.0f);
    if (heard_) speaker().setMusicVolume(musicVolume_);
}

int Audio::play(const std::string& file, bool loop) {
    // Shifts the whole log, so a pointer from effect() must not be used after the next play. An
    // effect dropped here can still be stopped, since stop passes the id on without a log entry.
    if (effects_.size() == keptEffects) effects_.erase(effects_.begin());
    effects_.push_back({++lastId_, file, loop, Effect::State::playing});
    if (heard_) speaker().play(lastId_, file, loop);
    return lastId_;
}

void Audio::pause(int id) {
    Effect* effect = find(id);
    // Only a playing effect can become paused; a stopped one stays stopped.
    if (effect && effect->state == Effect::State::playing) effect->state = Effect::State::paused;
    if (heard_) speaker().pause(id);
}

void Audio::resume(int id) {
    Effect* effect = find(id);
    if (effect && effect->state == Effect::State::paused) effect->state = Effect::State::playing;
    if (heard_) speaker().resume(id);
}

void Audio::stop(int id) {
    if (Effect* effect = find(id)) effect->state = Effect::State::stopped;
    if (heard_) speaker().stop(id);
}

void Audio::stopAll() {
    for (Effect& effect : effects_) effect.state = Effect::State::stopped;
    if (heard_) speaker().stopAll();
}

void Audio::end() {
    stopAll();
    stopMusic();
    // Leaves heard_ set, so the next sound goes to the speaker again.
    if (heard_) speaker().close();
}

const Audio::Effect* Audio::effect(int id) const { return const_cast<Audio*>(this)->find(id); }

Audio::Effect* Audio::find(int id) {
    const auto found = std::ranges::lower_bound(effects_, id, {}, &Effect::id);
    return found != effects_.end() && found->id == id ? &*found : nullptr;
}

Audio& audio() {
    static Audio ours;
    return ours;
}

}  // namespace engine
