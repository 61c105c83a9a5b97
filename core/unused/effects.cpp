/*
 * Plays sounds and starts short actions on the nodes it is given; the functions return while these
 * actions still run. The scaling effects aim at absolute values, some at 1 and others at
 * state().minscale, so the node's normal scale decides which of them fits. The entry and exit
 * moves pick their direction from numbered tables, whose distances onScreen() converts from design
 * points.
 */
#include "core/unused/effects.h"

#include <array>

#include "core/admob_helper.h"
#include "core/game_state.h"
#include "core/publisher.h"
#include "engine/audio.h"
#include "engine/director.h"
#include "engine/platform.h"
#include "engine/saved_values.h"
#include "engine/text_format.h"

namespace game {
namespace {

// These strings go to audio().play() unchanged, so they have to match the names of the sound
// files, unusual spellings included.
constexpr std::array voices{"awesome.mp3",    "fantastic.mp3",    "how ameing.mp3", "have a so much fun.mp3",
                            "impressive.mp3", "nice work.mp3",    "perfect.mp3",    "thank you.mp3",
                            "wonderful.mp3",  "superb.mp3",       "very good.mp3",  "well done.mp3",
                            "nice going.mp3", "mind blowing.mp3", "marvelous.mp3"};

constexpr float slide = 900;  // in design points

struct Entry {
    Point way;
    Action (*eased)(Action);
    bool hops;  // slides more slowly and ends with a hop
};
constexpr std::array<Entry, 5> entries{{{{slide, 0}, easeBackIn, false},
                                        {{-slide, 0}, easeBackIn, true},
                                        {{0, slide}, easeBackInOut, false},
                                        {{0, -slide}, easeBackInOut, false},
                                        {{slide, 0}, easeBackIn, true}}};
constexpr std::array<Point, 4> exits{{{-slide, 0}, {slide, 0}, {0, -slide}, {0, slide}}};

// Kinds count from 1, so kind 1 is list[0]. The result points into the list, which therefore has
// to outlive it; any kind outside the list gives null.
template <class List>
const typename List::value_type* chosen(const List& list, int kind) {
    return kind >= 1 && kind <= static_cast<int>(list.size()) ? &list[kind - 1] : nullptr;
}

// Five steps of 0.2 seconds, one second in all: wide, tall, large both ways, wide, normal. With
// `full` = 1, the width and height go through 1.1 x 1, 1 x 1.1, 1.1 x 1.1, 1.1 x 1 and 1.
Action quiver(float full) {
    const float wide = 1.1f * full;
    return sequence(scaleTo(0.2f, wide, full), scaleTo(0.2f, full, wide), scaleTo(0.2f, wide),
                    scaleTo(0.2f, wide, full), scaleTo(0.2f, full));
}

}  // namespace

void TapSound() { playVocla("button.mp3"); }
void PutSound() { playVocla("Put in Bag.mp3"); }
void playVocla(const std::string& file) { audio().play(file); }
void Apprication() { playVocla(voices.at(randomBelow(static_cast<int>(voices.size())))); }
// The state remembers one loop only, so stop it before starting another; otherwise FryOilSFXStop()
// can no longer reach the first.
void FryOilSFX() { state().fryoil = audio().play("fry_donut.mp3", true); }
void FryOilSFXStop() { audio().stop(state().fryoil); }

void SFXSound(const std::string& file, float interval, int count) {
    Scene* scene = director().scene();
    if (scene && !scene->busy()) scene->run(repeat(count, sequence(playSound(file), wait(interval))));
}

Sprite* CreatSprite(Node* parent, const std::string& file, Point at, Scale scale, int zOrder) {
    Sprite* sprite = parent->addSprite(file, at, zOrder);
    sprite->scale = scale;
    return sprite;
}

Sprite* CreatSprite(Node* parent, const std::string& file, Rect part, Point at, Scale scale, int zOrder) {
    Sprite* sprite = CreatSprite(parent, file, at, scale, zOrder);
    sprite->showPart(part);
    return sprite;
}

Particles* SetPartical(Node* parent, const std::string& file, Point at, int zOrder) {
    return parent->addParticles(file, at, zOrder);
}

Particles* SetParticl(Node* parent, const std::string& file, Point at, bool withSound) {
    if (withSound) playVocla("particle.mp3");
    return parent->addParticles(file, at, 50);
}

void Particle(Node* parent, Point at) {
    playVocla("particle.mp3");
    parent->addParticles("starParticle.plist", at)->globalZ = 1;
}

void RoundEffect(Node* parent) {
    const Scale unit = screenScale();
    Sprite* ring = CreatSprite(parent, "round1.png", onScreen(512, 384), {4 * unit.x, 4 * unit.y}, 0);
    ring->globalZ = 50;
    // The ring removes itself as its last step, so the caller has nothing to clean up.
    ring->run(sequence(scaleTo(0.8f, 13 * unit.x, 13 * unit.y), call([ring] { ring->remove(); })));
}

// Both ends are included and the numbers have no leading zeros: the prefix "cut" with 1 and 3
// gives cut1.png, cut2.png and cut3.png.
void PlayAnimaion(Sprite* sprite, const std::string& prefix, int first, int last, float secondsPerPicture, int rounds) {
    std::vector<std::string> files;
    for (int i = first; i <= last; ++i) files.push_back(format("%s%d.png", prefix, i));
    sprite->run(frames(std::move(files), secondsPerPicture, rounds));
}

float DurationAnimaion(const Skeleton* figure, const std::string& animation) {
    return figure->animationSeconds(animation);
}

void ComeBowlEffect(Sprite* sprite, Point to) { sprite->run(jumpTo(1, to, 200)); }

void JallyEffet_Add_Child(Node* node) { node->run(quiver(1)); }
void JallyEffet(Node* node, int times) { node->run(repeat(times, quiver(state().minscale))); }

void TapEffect(Node* node) {
    node->run(sequence(scaleTo(0.3f, 1.1f * state().minscale), scaleTo(0.3f, state().minscale)));
}

void EffectMove(Node* node) {
    // This ends whatever else the node is doing, so a move that should finish has to do so before
    // this call. Both targets below are absolute, based on the position at the time of the call,
    // and so the trembling does not drift.
    node->stopActions();
    node->run(forever(sequence(moveTo(0.5f, node->position + Point{2, -2}), moveTo(0.5f, node->position))));
}

void EffectUsedScale(Node* node) { node->run(sequence(scaleTo(0.5f, 1.1f), scaleTo(0.2f, 0.95f), scaleTo(0.2f, 1))); }

void EffectSpoon(Node* node) {
    node->run(forever(sequence(scaleTo(0.2f, 1, 0.95f), scaleTo(0.2f, 0.95f, 1), scaleTo(0.2f, 1))));
}

void EffectSpoonStop(Node* node, bool trembles) {
    node->stopActions();
    // The stirring may have been stopped halfway, with one side at 0.95.
    node->scale = 1;
    if (trembles) EffectMove(node);
}

void CommonExitEffect(Node* node, int kind) {
    if (const Point* way = chosen(exits, kind)) node->position = node->position + onScreen(*way);
}

void CommonExitWithEffect(Node* node, int kind) {
    if (const Point* way = chosen(exits, kind)) node->run(moveBy(0.8f, onScreen(*way)));
}

// Each entry undoes the exit of the same kind: CommonExitEffect with kind 1 puts the node 900
// points to the left, and kind 1 here brings it back to the right. Kind 5 also undoes exit 1.
void CommonEntryEffect(Node* node, int kind, bool pulse) {
    const Entry* entry = chosen(entries, kind);
    if (!entry) return;
    const Point way = onScreen(entry->way);
    const Scale full = node->scale;
    // The target of the hop is computed now, before the slide starts. It is the point where the
    // slide will end, so the node hops on the spot.
    const Action slideIn =
        entry->hops ? sequence(entry->eased(moveBy(1.5f, way)), easeBackOut(jumpTo(1, node->position + way, 80)))
                    : sequence(wait(0.2f), entry->eased(moveBy(1, way)));
    // Kind 1 has no dip, even with `pulse`. The empty wait merely fills the place in the sequence.
    const Action dip =
        pulse && kind > 1 ? sequence(scaleTo(0.1f, full.x - 0.05f, full.y - 0.05f), scaleTo(0.1f, full)) : wait(0);
    node->run(sequence(slideIn, wait(0.2f), dip));
}

bool CheckCoin(int price, const std::string& key) {
    // Spending the last coin is allowed: 30 coins and a price of 30 leave 0. With 20 coins, the
    // result is -10 and nothing is saved.
    const int left = saved().getInt("CoinCount") - price;
    if (left < 0) return false;
    // The purchase and the payment belong together, so that neither is saved without the other.
    saved().transaction([&] {
        saved().setBool(key, true);
        saved().setInt("CoinCount", left);
    });
    return true;
}

void ShowAd(bool toggle) {
    if (toggle) {
        // The flag remembers the turn between calls: starting from false, the first call loads an
        // ad, the second does not and the third does again.
        state().ShowAddWork = !state().ShowAddWork;
        if (state().ShowAddWork) AdmobHelper::loadAdmob();
    }
    AdmobHelper::hideAd();
}

void Rateus() { openAddress(publisher().storePage); }
void Moarapp() { openAddress(publisher().developerPage); }

}  // namespace game
