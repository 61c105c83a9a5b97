/*
 * Pours by running two sequences in parallel, one on the container and one on the bowl. In pour(),
 * they keep in step because both take their times from the same Pouring; in EffectUsedMove(), the
 * numbers themselves have to agree. The functions return the duration at once, while the actions
 * still hold plain pointers to the nodes, which therefore have to stay alive until the end.
 */
#include "core/unused/pouring.h"

#include "core/game_state.h"
#include "core/unused/effects.h"
#include "engine/audio.h"

namespace game {

// `pours` does not time the shakes; here it only sets how long the bowl's content fades in.
const Pouring BottleUsed{.seconds = 3.3f,
                         .approach = 1,
                         .tilt = 130,
                         .mirrored = true,
                         .pours = 1,
                         .shakes = 2,
                         .sound = "add_powder.mp3",
                         .fadesIn = true,
                         .turnsBack = 0.1f};
const Pouring WaterUsed{.seconds = 5.2f,
                        .approach = 1,
                        .tilt = 80,
                        .mirrored = true,
                        .pours = 2,
                        .full = "water3.png",
                        .empty = "water1.png",
                        .turnsBack = 0.1f};
const Pouring WaterUsed1{.seconds = 5.2f,
                         .approach = 1,
                         .tilt = 80,
                         .mirrored = false,
                         .pours = 2,
                         .full = "water3.png",
                         .empty = "water1.png",
                         .fadesIn = true,
                         .turnsBack = 0.1f};
const Pouring FlourUsed{.seconds = 4.7f,
                        .approach = 1,
                        .tilt = 75,
                        .mirrored = true,
                        .pours = 2.5f,
                        .holds = 0.5f,
                        .sound = "add_powder.mp3",
                        .turnsBack = 0.1f};
// `seconds` is not computed from the other values, so adjust it along with them. Here 1 for the
// approach, 2 for pouring and 0.5 for the jump home make 3.5; the container slides away after
// that.
const Pouring OilUsed{.seconds = 3.5f,
                      .approach = 1,
                      .tilt = 80,
                      .mirrored = true,
                      .pours = 2,
                      .full = "oil_3.png",
                      .empty = "oil_1.png"};
const Pouring CreamUsed{
    .seconds = 3.5f, .approach = 0.5f, .tilt = 80, .mirrored = false, .pours = 2, .empty = "cream_1.png"};
const Pouring MilkUsed{
    .seconds = 3.5f, .approach = 0.5f, .tilt = 80, .mirrored = false, .pours = 2, .empty = "milk_1.png"};

namespace {

constexpr int standsOnTheRight = 999;
// The values are kinds of CommonExitWithEffect() and have to match its table.
enum ExitKind { Left = 1, Right = 2 };

void flow(Node* poured, bool on) {
    if (auto* particles = dynamic_cast<Particles*>(poured)) {
        on ? particles->restart() : particles->stop();
    } else {
        poured->visible = on;
    }
}

Action show(Sprite* container, const std::string& picture) {
    return call([=] {
        if (!picture.empty()) container->setPicture(picture);
    });
}

// `trembling` may be the container, another sprite, or null for none.
Action leave(Sprite* container, ExitKind side, Sprite* trembling) {
    return sequence(wait(0.7f), call([=] {
                        CommonExitWithEffect(container, side);
                        if (trembling == container) {
                            // EffectMove() stops all actions of its node, so the container has to
                            // finish its slide of 0.8 seconds first. Another sprite can start
                            // trembling at once.
                            container->run(sequence(wait(0.8f), call([=] { EffectMove(container); })));
                        } else if (trembling) {
                            EffectMove(trembling);
                        }
                    }));
}

}  // namespace

float pour(const Pouring& how, Sprite* container, Point at, Node* poured, Sprite* bowl, Point home, bool trembles) {
    // This one flag turns the tilt, the shaking and the exit to the other side.
    const bool fromTheRight = how.mirrored && container->tag == standsOnTheRight;
    // The sound is copied because the action runs after pour() has returned, when `how` may be
    // gone.
    const Action start = call([poured, sound = how.sound] {
        flow(poured, true);
        audio().play(sound, true);
    });
    const Action stop = call([poured] {
        flow(poured, false);
        // The pouring sound loops, so it needs this stop. Other sounds that are playing end with
        // it.
        audio().stopAll();
    });
    // One shake takes 0.5 seconds, and the ingredient flows only during the first 0.2, while the
    // container moves to `at`.
    const Action shake =
        sequence(start, moveTo(0.2f, at), stop, moveTo(0.3f, at + onScreen(fromTheRight ? -20 : 20, 20)));
    const Action stream =
        how.shakes > 0 ? sequence(repeat(how.shakes, shake), wait(0.2f)) : sequence(start, wait(how.pours), stop);
    Sprite* trembling = how.shakes > 0 ? bowl : container;
    container->run(
        sequence(together(jumpTo(how.approach, at, 100), rotateTo(how.approach, fromTheRight ? how.tilt : -how.tilt)),
                 wait(how.holds), show(container, how.full), stream, show(container, how.empty),
                 rotateTo(how.turnsBack, 0), jumpTo(0.5f, home, 150), call([bowl] { Particle(bowl, bowl->centre()); }),
                 leave(container, fromTheRight ? Left : Right, trembles ? trembling : nullptr)));

    // The bowl waits for the approach and the pause, and when sprinkling also for the first shake:
    // BottleUsed gives 1 + 0 + 0.5 = 1.5 and FlourUsed 1 + 0.5 + 0 = 1.5.
    const float fillsFrom = how.approach + how.holds + (how.shakes > 0 ? 0.5f : 0);
    // Only the final opacity or scale is set here, so the caller has to prepare the bowl as
    // transparent or small.
    bowl->run(sequence(wait(fillsFrom), how.fadesIn ? fadeTo(how.pours, 255) : scaleTo(how.pours, 1)));
    return how.seconds;
}

float EffectUsedMove(Sprite* container, Point at, Node* piece, Sprite* bowl, bool trembles) {
    const float full = state().minscale;
    container->anchor = {0.5f, 0.2f};
    container->run(sequence(jumpTo(0.5f, at - onScreen(0, 60), 100), scaleTo(0.2f, full, 0.85f * full),
                            scaleTo(0.2f, full), wait(3), leave(container, Right, trembles ? container : nullptr)));
    piece->run(sequence(wait(0.5f), moveBy(1, {0, -150}), hide()));
    // The bowl reacts after 3 seconds. The wait of 0.9 covers the 0.5 + 0.2 + 0.2 of
    // EffectUsedScale(), so the stars appear at 3.9, the value returned.
    bowl->run(sequence(wait(3), playSound("whoo_came.mp3"), call([bowl] { EffectUsedScale(bowl); }), wait(0.9f),
                       call([bowl] { Particle(bowl, bowl->centre()); })));
    return 3.9f;
}

}  // namespace game
