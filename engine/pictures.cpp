/*
 * Implements the nodes that show something and the motion of figures and particles. Movement is
 * not stored step by step: advance() just adds to clocks, and draw() works out each pose from the
 * current time, so drawing twice without advancing gives the same picture. inMove() gives the pose
 * of a figure or of one of its parts, and grainOf() that of a particle; both take the elapsed part
 * of a round or lifetime from 0 to 1. The resulting transforms are chained onto the one passed to
 * draw() and given to the canvas.
 */
#include "engine/pictures.h"

#include <algorithm>
#include <cmath>
#include <numbers>

#include "engine/canvas.h"
#include "engine/sdl/lettering.h"
#include "engine/stand_ins/stand_ins.h"

namespace engine {
namespace {

constexpr Point middle{0.5f, 0.5f};
constexpr float pi = std::numbers::pi_v<float>;

template <class Shown>
Shown* place(Node& on, std::unique_ptr<Shown> node, Point at, int zOrder) {
    node->position = at;
    return on.add(std::move(node), zOrder);
}

// What is drawn is scaled first, then turned, then shifted by `by`, and last put through `base`.
// The signs of the sine are opposite to those in Node::toParent() because the turn here is
// clockwise.
Transform moved(const Transform& base, Point by, float turn = 0, Scale scale = 1) {  // turn in radians, clockwise
    const float cosine = std::cos(turn);
    const float sine = std::sin(turn);
    return base.after({cosine * scale.x, -sine * scale.x, sine * scale.y, cosine * scale.y, by.x, by.y});
}

// The transform of a figure of this height after a part (0..1) of its move.
Transform inMove(const Transform& base, Move move, float part, float height) {
    // `wave` swings to 1, back through 0 to -1 and to 0 again, while `arch` rises to 1 halfway and
    // falls back. Both end where they began, so a repeated move has no jump. A hop of a figure 100
    // high is 12 up at half time.
    const float wave = std::sin(2 * pi * part);
    const float arch = std::sin(pi * part);
    switch (move) {
        case Move::still: break;
        case Move::hop: return moved(base, {0, height * 0.12f * arch}, 0, {1 - 0.04f * wave, 1 + 0.06f * wave});
        case Move::bob: return moved(base, {0, height * 0.02f * wave}, 0, {1 - 0.01f * wave, 1 + 0.015f * wave});
        case Move::shake: return moved(base, {height * 0.03f * std::sin(8 * pi * part), 0});
        case Move::spin: return moved(base, {}, 2 * pi * part);
        case Move::pulse: return moved(base, {}, 0, 1 + 0.12f * arch);
        case Move::sway: return moved(base, {}, 0.06f * wave);
        case Move::wave: return moved(base, {}, 0.3f * wave);
        // Scaled to nothing except in the last 6 percent of the round: with a round of 5 seconds
        // it shows for 0.3 seconds.
        case Move::blink: return moved(base, {}, 0, part > 0.94f ? 1 : 0);
    }
    return base;
}

// Grows from 0 to 1.2, then shrinks to 1.
float popUpScale(float age) {
    constexpr float grown = 0.12f;
    constexpr float settled = 0.22f;
    // At an age of 0.06 the scale is 0.6, at 0.12 it peaks at 1.2, and at 0.17 it is back to 1.1.
    if (age < grown) return 1.2f * age / grown;
    return age < settled ? 1.2f - 0.2f * (age - grown) / (settled - grown) : 1;
}

struct Grain {  // a single particle
    Point at;
    float size = 1;
    float strength = 1;
};

// The particle after a part (0..1) of its lifetime. `spin` is a random-looking angle that differs for each particle.
Grain grainOf(const ParticleLook& look, float spin, float part) {
    const float aside = std::sin(spin * 3.1f);
    const Size spread = look.spread;
    const auto around = [&](float way) {
        return Point{std::cos(spin) * spread.width * way, std::sin(spin) * spread.height * way};
    };
    Grain grain;
    // Full strength for the first two thirds of the lifetime, then a linear fade: 0.3 is left at
    // 0.9.
    grain.strength = std::min(1.0f, 3 * (1 - part));
    switch (look.drift) {
        case Drift::burst:
            // Fast at first and slowing down: after half the lifetime, three quarters of the way
            // is done. `aside` varies how far each particle gets, from 0.55 of the spread to all
            // of it.
            grain.at = around((1 - (1 - part) * (1 - part)) * (0.55f + 0.45f * std::abs(aside)));
            grain.size = 1 - 0.5f * part;
            break;
        case Drift::rise: grain.at = {aside * spread.width * 0.4f * (0.5f + part), spread.height * part}; break;
        case Drift::fall: grain.at = {aside * spread.width, spread.height * (1 - 2 * part)}; break;
        case Drift::glow:
            grain.at = around(0.8f * std::abs(aside));
            // Replaces the fade above, so that the particle swells from nothing and shrinks back
            // to nothing in place.
            grain.size = grain.strength = std::sin(pi * part);
            break;
    }
    if (look.grows) grain.size *= 0.6f + part;
    return grain;
}

}  // namespace

Sprite* Node::addSprite(const std::string& file, Point at, int zOrder) {
    return place(*this, std::make_unique<Sprite>(file), at, zOrder);
}
Label* Node::addLabel(const std::string& text, const TextStyle& style, Point at, int zOrder) {
    return place(*this, std::make_unique<Label>(text, style), at, zOrder);
}
Skeleton* Node::addSkeleton(const std::string& file, Point at, int zOrder) {
    return place(*this, std::make_unique<Skeleton>(file), at, zOrder);
}
Particles* Node::addParticles(const std::string& file, Point at, int zOrder) {
    return place(*this, std::make_unique<Particles>(file), at, zOrder);
}
ProgressBar* Node::addProgressBar(const std::string& file, Fill fill, Point at, int zOrder) {
    return place(*this, std::make_unique<ProgressBar>(file, fill), at, zOrder);
}

// file_ must stay declared before size_, since members are initialised in that order and the size
// is read from the stored name.
Sprite::Sprite(std::string file) : file_(std::move(file)), size_(pictureSize(file_)) { anchor = middle; }

void Sprite::setPicture(const std::string& file) {
    // The same file still needs the work below if only a part is shown, because the whole picture
    // and its size must come back.
    if (file == file_ && !part_) return;
    file_ = file;
    size_ = pictureSize(file);
    part_.reset();
}

void Sprite::showPart(Rect part) {
    part_ = part;
    size_ = {part.width, part.height};
}

void Sprite::draw(Canvas& canvas, const Transform& toScreen) {
    // Mirrors around the left edge and then moves right by the width, so the picture stays in its
    // own box: in a width of 100, x = 30 goes to 70.
    const Transform side = flippedX ? toScreen.after({-1, 0, 0, 1, size_.width, 0}) : toScreen;
    if (!part_) return canvas.picture(file_, side, opacity);
    // Shifts the part's corner to the sprite's origin; otherwise it would appear where it lies in
    // the whole picture.
    canvas.picturePart(file_, *part_, side.after({1, 0, 0, 1, -part_->x, -part_->y}), opacity);
}

Label::Label(std::string words, TextStyle look) : text(std::move(words)), style(std::move(look)) { anchor = middle; }

Size Label::size() const {
    // `text` and `style` are public and can change without a call, so they are compared here on
    // each request.
    if (text != measuredText_ || style != measuredStyle_) {
        measured_ = textSize(text, style);
        measuredText_ = text;
        measuredStyle_ = style;
    }
    return measured_;
}

void Label::draw(Canvas& canvas, const Transform& toScreen) { canvas.text(text, style, toScreen, opacity); }

ProgressBar::ProgressBar(std::string file, Fill fill) : file_(std::move(file)), size_(pictureSize(file_)), fill_(fill) {
    anchor = middle;
}

void ProgressBar::setPercentage(float value) { percentage_ = std::clamp(value, 0.0f, 100.0f); }

void ProgressBar::setPicture(const std::string& file) {
    file_ = file;
    size_ = pictureSize(file);
}

void ProgressBar::draw(Canvas& canvas, const Transform& toScreen) {
    const float part = percentage_ / 100;
    switch (fill_) {
        // The slice takes the percentage from 0 to 100, while the two cases below scale the
        // visible size with the fraction from 0 to 1.
        case Fill::radial: canvas.pictureSlice(file_, percentage_, toScreen, opacity); break;
        case Fill::fromLeft:
            canvas.picturePart(file_, {0, 0, size_.width * part, size_.height}, toScreen, opacity);
            break;
        case Fill::fromBottom:
            canvas.picturePart(file_, {0, 0, size_.width, size_.height * part}, toScreen, opacity);
            break;
    }
}

Skeleton::Skeleton(std::string file) : file_(std::move(file)), look_(&figureStandIn(file_)) {}

void Skeleton::play(const std::string& animation, bool loop) {
    animation_ = animation;
    moves_ = look_->animation(animation);
    looping_ = loop;
    // Playing the animation that is already running starts it again from the beginning; age_ runs
    // on.
    played_ = 0;
}

float Skeleton::animationSeconds(const std::string& animation) const {
    const FigureAnimation* found = look_->animation(animation);
    return found ? found->seconds : 0;
}

Rect Skeleton::box() const {
    const Rect& own = look_->box;
    // A negative scale swaps the edges, so the smaller one is taken: from -20 to 30 at scale -1
    // gives 20 and -30, and the box begins at -30. Rotation and anchor play no part.
    const float left = std::min(own.x * scale.x, (own.x + own.width) * scale.x);
    const float bottom = std::min(own.y * scale.y, (own.y + own.height) * scale.y);
    return {position.x + left, position.y + bottom, own.width * std::abs(scale.x), own.height * std::abs(scale.y)};
}

void Skeleton::advance(Micros step) {
    played_ += step;
    age_ += step;
}

void Skeleton::draw(Canvas& canvas, const Transform& toScreen) {
    const float now = static_cast<float>(seconds(played_));
    Transform here = toScreen;
    if (moves_) {
        const float rounds = now / moves_->seconds;
        // With an animation of 2 seconds, 5 seconds are 2.5 rounds: a looping one is at 0.5, and
        // one played once stays at its end, 1.
        here = inMove(toScreen, moves_->move, looping_ ? rounds - std::floor(rounds) : std::min(rounds, 1.0f),
                      look_->box.height);
    }
    if (flippedX) here = here.after({-1, 0, 0, 1, 0, 0});
    drawParts(canvas, look_->parts, here);

    std::vector<const FigureSlot*> attached;
    for (const auto& [slot, attachment] : slots_) {
        const FigureSlot* shown = look_->attachment(attachment);
        // An attachment the look does not know falls back to the one named like the slot; if that
        // is unknown too, nothing is drawn for the slot.
        if (shown || (shown = look_->attachment(slot))) attached.push_back(shown);
    }
    // A stable sort keeps slots of equal order in the map's order, by slot name, so their overlap
    // does not change between frames.
    std::stable_sort(attached.begin(), attached.end(),
                     [](const auto* a, const auto* b) { return a->order < b->order; });
    for (const FigureSlot* slot : attached) drawParts(canvas, slot->parts, here);
    if (moves_) drawParts(canvas, moves_->parts, here);
}

void Skeleton::drawParts(Canvas& canvas, const FigureParts& parts, const Transform& here) const {
    const float now = static_cast<float>(seconds(played_));
    for (const FigurePart& part : parts) {
        Transform place = here;
        // Such a part is left out until its time in the round has come and then pops up. In a
        // looping animation it disappears and pops up again every round.
        if (part.joining) {
            const float inRound = looping_ ? std::fmod(now, moves_->seconds) : std::min(now, moves_->seconds);
            if (inRound < *part.joining) continue;
            place = moved(here, part.about, 0, popUpScale(inRound - *part.joining));
        } else if (part.move != Move::still) {
            // Uses age_ and not played_, so a part's own movement runs on smoothly when another
            // animation starts.
            const float rounds = static_cast<float>(seconds(age_)) / part.seconds;
            place = inMove(moved(here, part.about), part.move, rounds - std::floor(rounds), look_->box.height);
        }
        // The moves above work around part.about as the origin. Shifting back afterwards keeps
        // that point fixed while the part turns or grows around it.
        if (place != here) place = moved(place, {-part.about.x, -part.about.y});
        canvas.drawing(part.draw, place, opacity);
    }
}

Particles::Particles(std::string file) : file_(std::move(file)), look_(&particleStandIn(file_)) {}

void Particles::restart() {
    emitting_ = true;
    age_ = 0;
}

void Particles::stop() {
    // A second stop() keeps the first time, so particles that were held back do not appear after
    // all.
    if (emitting_) stoppedAt_ = age_;
    emitting_ = false;
}

void Particles::advance(Micros step) { age_ += step; }

void Particles::draw(Canvas& canvas, const Transform& toScreen) {
    constexpr int grains = 14;
    const float life = look_->seconds;
    const float age = static_cast<float>(seconds(age_));
    for (int i = 0; i < grains; ++i) {
        // A burst emits all particles at once and ends; the other kinds emit them one by one until they are stopped.
        const float delay = look_->drift == Drift::burst ? 0 : life * static_cast<float>(i) / grains;
        if (age < delay) continue;
        // Each particle is born again after every lifetime. With a life of 1.4 seconds, particle 3
        // is born at 0.3, 1.7 and so on; at an age of 2 it is in round 1, 0.3 seconds old, at part
        // 0.21.
        const float round = look_->drift == Drift::burst ? 0 : std::floor((age - delay) / life);
        const float born = delay + round * life;
        const float part = (age - born) / life;
        // Once stopped, births after that moment are skipped while earlier ones play to their end.
        // Since a burst stays in round 0, its part passes 1 and it ends by itself.
        if (part >= 1 || (!emitting_ && born > static_cast<float>(seconds(stoppedAt_)))) continue;

        // Multiples of the golden angle spread the particles evenly, but without a visible pattern.
        const float spin = 2.399963f * (static_cast<float>(i) + round * grains);
        const Grain grain = grainOf(*look_, spin, part);
        const Transform here = moved(toScreen, grain.at, 0.4f * std::sin(spin + 3 * part), grain.size);
        const int shown = static_cast<int>(static_cast<float>(opacity) * grain.strength);
        if (picture_.empty()) {
            canvas.drawing(look_->draw, here, shown);
        } else {
            const Size picture = pictureSize(picture_);
            // The picture's origin is its lower left corner, so half its size is taken off to
            // centre it on the particle.
            canvas.picture(picture_, here.after({1, 0, 0, 1, -picture.width / 2, -picture.height / 2}), shown);
        }
    }
}

}  // namespace engine
