/*
 * Plays effects and one piece of music through SDL_mixer. The device is opened by the first call
 * that needs it, and play, playMusic and setMusicVolume give up quietly if that fails. A file that
 * can't be found or loaded is replaced by a tone. Effects stay loaded in sounds_ until close, and
 * ids_ links the caller's ids to channels.
 */
#include "engine/sdl/speaker.h"

#include <SDL.h>

#include <algorithm>

#include "engine/files.h"
#include "engine/platform.h"
#include "engine/stand_ins/tones.h"

namespace engine {

bool Speaker::open() {
    // A failed try is remembered and not repeated, so it is logged once. After close, missing_ is
    // still false and the device can be opened again.
    if (open_ || missing_) return open_;
    constexpr int allowedChanges = 0;  // SDL converts the sound for the device, since tones have a fixed format
    const bool started = SDL_InitSubSystem(SDL_INIT_AUDIO) == 0;
    open_ = started && Mix_OpenAudioDevice(toneRate, AUDIO_S16SYS, 2, 1024, nullptr, allowedChanges) == 0;
    missing_ = !open_;
    if (missing_) logLine(std::string("no sound: ") + SDL_GetError());
    if (missing_ && started) SDL_QuitSubSystem(SDL_INIT_AUDIO);
    if (open_) Mix_AllocateChannels(channels);
    return open_;
}

void Speaker::close() {
    if (!open_) return;
    // Playing has to end first: the chunks of tones point into the samples that sounds_ owns.
    stopAll();
    stopMusic();
    for (auto& [file, sound] : sounds_) Mix_FreeChunk(sound.chunk);
    sounds_.clear();
    Mix_CloseAudio();
    SDL_QuitSubSystem(SDL_INIT_AUDIO);
    open_ = false;
}

void Speaker::playMusic(const std::string& file, bool loop) {
    stopMusic();
    if (!open()) return;
    if (const std::string path = findFile(file); !path.empty()) music_ = Mix_LoadMUS(path.c_str());
    if (!music_) {
        if (const auto samples = tone(file); !samples.empty()) {
            // SDL reads this memory without copying it, so it stays in a member and is replaced
            // only after stopMusic has freed the old music.
            tune_ = waveFile(samples);
            music_ = Mix_LoadMUS_RW(SDL_RWFromConstMem(tune_.data(), static_cast<int>(tune_.size())), 1);
        }
    }
    // The number counts plays here, so 1 means once; in Mix_PlayChannel it counts repeats, so 0
    // means once.
    if (music_) Mix_PlayMusic(music_, loop ? -1 : 1);
}

void Speaker::stopMusic() {
    if (music_) Mix_FreeMusic(music_);
    music_ = nullptr;
}

void Speaker::pauseMusic(bool paused) {
    if (open_) paused ? Mix_PauseMusic() : Mix_ResumeMusic();
}

void Speaker::setMusicVolume(float volume) {
    if (open()) Mix_VolumeMusic(static_cast<int>(volume * MIX_MAX_VOLUME));
}

const Speaker::Sound& Speaker::sound(const std::string& file) {
    // The entry is made before loading, so a sound with neither file nor tone is kept as silence
    // and not looked for again.
    const auto [entry, isNew] = sounds_.try_emplace(file);
    Sound& sound = entry->second;
    if (!isNew) return sound;
    const std::string path = findFile(file);
    if (!path.empty()) sound.chunk = Mix_LoadWAV(path.c_str());
    if (sound.chunk) return sound;
    sound.samples = tone(file);
    if (sound.samples.empty()) return sound;
    const auto bytes = static_cast<Uint32>(sound.samples.size() * sizeof(std::int16_t));
    // The chunk uses the samples in place. They must not change or move while it exists; a map
    // leaves its entries where they are.
    sound.chunk = Mix_QuickLoad_RAW(reinterpret_cast<Uint8*>(sound.samples.data()), bytes);
    return sound;
}

void Speaker::play(int id, const std::string& file, bool loop) {
    if (!open()) return;
    Mix_Chunk* chunk = sound(file).chunk;
    // -1 asks for any free channel. If all are busy the answer is -1 too, and the effect is left
    // out.
    const int channel = chunk ? Mix_PlayChannel(-1, chunk, loop ? -1 : 0) : -1;
    if (channel >= 0) ids_[static_cast<std::size_t>(channel)] = id;
}

int Speaker::channelOf(int id) const {
    const auto found = std::ranges::find(ids_, id);
    // Channels that have played nothing hold 0, so id 0 would match them and is refused.
    return open_ && id != 0 && found != ids_.end() ? static_cast<int>(found - ids_.begin()) : -1;
}

void Speaker::pause(int id) {
    if (const int channel = channelOf(id); channel >= 0) Mix_Pause(channel);
}

void Speaker::resume(int id) {
    if (const int channel = channelOf(id); channel >= 0) Mix_Resume(channel);
}

void Speaker::stop(int id) {
    if (const int channel = channelOf(id); channel >= 0) Mix_HaltChannel(channel);
}

void Speaker::stopAll() {
    if (open_) Mix_HaltChannel(-1);
}

Speaker& speaker() {
    static Speaker ours;
    return ours;
}

}  // namespace engine
