#include "engine/audio.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <cstdlib>

#include "engine/stand_ins/tones.h"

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
        EXPECT_EQ(sounds.effect(frying)->state, Audio::Effect::State::stopped);

        for (int i = 0; i < 1100; ++i) EXPECT_GT(sounds.play("coin_in.mp3"), frying);
        for (const int id : {0, -1, frying, 1 << 30}) {
            sounds.pause(id);
            sounds.resume(id);
            sounds.stop(id);
        }
        EXPECT_EQ(sounds.effect(frying), nullptr);
        EXPECT_EQ(sounds.effects().back().state, Audio::Effect::State::playing);
        sounds.end();
        EXPECT_GT(sounds.play("button.mp3"), 1100);
        sounds.end();
    }
}

TEST(Audio, OnlyWhatMattersInPlayHasATone) {
    EXPECT_EQ(tone("fantastic.mp3").size(), 0u);
    for (const char* file :
         {"button.mp3", "coin_in.mp3", "tikki.mp3", "level_done.mp3", "fryer.mp3", "level_bgm.mp3"}) {
        const auto samples = tone(file);
        const auto loudest = *std::ranges::max_element(samples);
        EXPECT_GT(loudest, 500) << file;
        EXPECT_LT(loudest, 16000) << file;
    }
}

}  // namespace
}  // namespace engine
