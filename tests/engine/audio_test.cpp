/*
 * Checks that sound calls behave alike whether or not a device can be opened, and that a generated
 * tone replaces music that can't be read. SDL chooses its driver from environment variables, so
 * each test that opens a device sets them first. The resource folder is shared state too, and the
 * test that changes it puts it back.
 */
#include "engine/audio.h"

#include <SDL.h>
#include <gtest/gtest.h>

#include <algorithm>
#include <cstdlib>

#include "engine/files.h"
#include "engine/sdl/speaker.h"
#include "engine/stand_ins/tones.h"
#include "tests/engine/own_folder.h"

namespace engine {
namespace {

TEST(Audio, StaleIdsDoNothingOnAnyMachine) {
    for (const char* driver : {"dummy", "no such driver"}) {
        setenv("SDL_AUDIODRIVER", driver, 1);
        Audio sounds;
        sounds.openDevice();
        sounds.playMusic("level_bgm.mp3");
        sounds.setMusicVolume(0);
        const int frying = sounds.play("fryer.mp3", true);
        sounds.pause(frying);
        sounds.stop(frying);
        sounds.resume(frying);
        // Resuming comes after stopping and must not bring the effect back to life.
        EXPECT_EQ(sounds.effect(frying)->state, Audio::Effect::State::stopped);

        // Ids rise with each call. So many effects push the first one out of the list, and its id
        // then finds nothing.
        for (int i = 0; i < 1100; ++i) EXPECT_GT(sounds.play("coin_in.mp3"), frying);
        // Neither zero, a negative number, a forgotten id nor one that was never given out may
        // touch the newest effect, which must still be playing.
        for (const int id : {0, -1, frying, 1 << 30}) {
            sounds.pause(id);
            sounds.resume(id);
            sounds.stop(id);
        }
        EXPECT_EQ(sounds.effect(frying), nullptr);
        EXPECT_EQ(sounds.effects().back().state, Audio::Effect::State::playing);
        sounds.end();
        // Counting goes on after end(). If it began again at 1, an old id could stop somebody
        // else's sound.
        EXPECT_GT(sounds.play("button.mp3"), 1100);
        sounds.end();
    }
}

TEST(Speaker, PlaysTheToneOfADamagedMusicFile) {
    const OwnFolder own;
    ASSERT_FALSE(tone("level_bgm.mp3").empty());  // loads the tones before the resource folder changes
    ASSERT_TRUE(writeFile(own.path + "level_bgm.mp3", "no music"));
    const std::string resources = resourcePath();
    setResourcePath(own.path);
    setenv("SDL_AUDIODRIVER", "dummy", 1);
    Speaker speaker;
    speaker.playMusic("level_bgm.mp3", true);
    // The file's text is no music, so what is playing can only be the tone.
    EXPECT_TRUE(Mix_PlayingMusic());
    setResourcePath(resources);
}

TEST(Speaker, ReleasesTheAudioSystemIfTheDeviceCantBeOpened) {
    // SDL's disk driver writes the sound to a file. Its folder does not exist here, so the driver
    // is there but opening the device fails.
    setenv("SDL_AUDIODRIVER", "disk", 1);
    setenv("SDL_DISKAUDIOFILE", "/missing/sound.raw", 1);
    Speaker speaker;
    speaker.play(1, "button.mp3", false);
    EXPECT_FALSE(SDL_WasInit(SDL_INIT_AUDIO));
}

TEST(Audio, OnlyWhatMattersInPlayHasATone) {
    EXPECT_EQ(tone("fantastic.mp3").size(), 0u);
    for (const char* file :
         {"button.mp3", "coin_in.mp3", "tikki.mp3", "level_done.mp3", "fryer.mp3", "level_bgm.mp3"}) {
        const auto samples = tone(file);
        // The largest element is read without a check, so each file in this list must have
        // samples.
        const auto loudest = *std::ranges::max_element(samples);
        EXPECT_GT(loudest, 500) << file;
        EXPECT_LT(loudest, 16000) << file;
    }
}

}  // namespace
}  // namespace engine
