#include "engine/audio.h"

#include <algorithm>

namespace engine {

namespace {
constexpr std::size_t keptEffects = 1000;
}

void Audio::playMusic(const std::string& file, bool) {
    music_ = file;
    musicPaused_ = false;
}

void Audio::stopMusic() {
    music_.clear();
    musicPaused_ = false;
}

void Audio::pauseMusic() { musicPaused_ = !music_.empty(); }

void Audio::resumeMusic() { musicPaused_ = false; }

void Audio::setMusicVolume(float volume) { musicVolume_ = std::clamp(volume, 0.0f, 1.0f); }

int Audio::play(const std::string& file, bool loop) {
    if (effects_.size() == keptEffects) effects_.erase(effects_.begin());
    effects_.push_back({++lastId_, file, loop, Effect::State::playing});
    return lastId_;
}

void Audio::pause(int id) {
    Effect* effect = find(id);
    if (effect && effect->state == Effect::State::playing) effect->state = Effect::State::paused;
}

void Audio::resume(int id) {
    Effect* effect = find(id);
    if (effect && effect->state == Effect::State::paused) effect->state = Effect::State::playing;
}

void Audio::stop(int id) {
    if (Effect* effect = find(id)) effect->state = Effect::State::stopped;
}

void Audio::stopAll() {
    for (Effect& effect : effects_) effect.state = Effect::State::stopped;
}

void Audio::end() {
    stopAll();
    stopMusic();
    deviceOpen_ = false;
}

void Audio::openDevice() {}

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
