// The nodes that show something: pictures, text, progress bars, skeletons and particles.
#pragma once

#include <map>
#include <string>
#include <vector>

#include "engine/node.h"

namespace engine {

class Figure;
struct FigureAnimation;
struct FigurePart;
struct ParticleLook;

class Sprite : public Node {
public:
    explicit Sprite(std::string file);
    void setPicture(const std::string& file);
    void showPart(Rect part);  // shows only this part of the picture; the sprite gets its size
    const std::string& picture() const { return file_; }
    Size size() const override { return size_; }
    void draw(Canvas&, const Transform&) override;

private:
    std::string file_;
    Size size_;
    std::optional<Rect> part_;  // in the picture's own pixels
};

struct TextStyle {
    float size = 20;
    Colour colour{};
    float outline = 0;  // its width; 0 for none
    Colour outlineColour{};
    bool bold = false;
    float width = 0;  // wraps at this width, centred; 0 keeps one line
    std::string font = "ANDIKANEWBASIC-B.TTF";
    friend bool operator==(const TextStyle&, const TextStyle&) = default;
};

class Label : public Node {
public:
    Label(std::string words, TextStyle style);
    std::string text;
    TextStyle style;
    Size size() const override;
    void draw(Canvas&, const Transform&) override;

private:
    mutable std::string measuredText_;  // size() caches the size of the last text and style
    mutable TextStyle measuredStyle_;
    mutable Size measured_;
};

enum class Fill { radial, fromLeft, fromBottom };

class ProgressBar : public Node {
public:
    ProgressBar(std::string file, Fill fill);
    void setPercentage(float value);  // kept within 0..100
    float percentage() const { return percentage_; }
    void setPicture(const std::string& file);  // the percentage stays
    const std::string& picture() const { return file_; }
    Size size() const override { return size_; }
    void draw(Canvas&, const Transform&) override;

private:
    std::string file_;
    Size size_;
    Fill fill_;
    float percentage_ = 0;
};

// A figure that plays named animations and has named slots for attachments. `position` is its root, which is also the
// origin of its children. Its hit box is the same in all animations.
class Skeleton : public Node {
public:
    explicit Skeleton(std::string file);                 // the name of a skeleton in resources/stand-ins
    void play(const std::string& animation, bool loop);  // an unknown name stops the current animation
    void attach(const std::string& slot) { attach(slot, slot); }
    void attach(const std::string& slot, const std::string& attachment) { slots_[slot] = attachment; }
    void detach(const std::string& slot) { slots_.erase(slot); }
    void wear(const std::vector<std::string>& slots) {  // attaches these and detaches all others
        slots_.clear();
        for (const std::string& slot : slots) attach(slot);
    }
    bool shows(const std::string& slot) const { return slots_.contains(slot); }
    const std::map<std::string, std::string>& slots() const { return slots_; }
    const std::string& file() const { return file_; }
    const std::string& animation() const { return animation_; }
    float animationSeconds(const std::string& animation) const;  // 0 for an unknown one

    Rect box() const override;  // the hit box
    void draw(Canvas&, const Transform&) override;
    void advance(Micros) override;

private:
    void drawParts(Canvas& canvas, const std::vector<FigurePart>& parts, const Transform& here) const;

    std::string file_;
    std::string animation_;
    const Figure* look_;
    const FigureAnimation* moves_ = nullptr;
    bool looping_ = false;
    Micros played_ = 0;  // since the animation began
    Micros age_ = 0;
    std::map<std::string, std::string> slots_;  // key: slot; value: attachment
};

class Particles : public Node {
public:
    explicit Particles(std::string file);
    void restart();
    void stop();  // particles that are already visible finish their movement
    bool emitting() const { return emitting_; }
    void setPicture(const std::string& file) { picture_ = file; }
    const std::string& file() const { return file_; }
    void draw(Canvas&, const Transform&) override;
    void advance(Micros) override;

private:
    std::string file_;
    const ParticleLook* look_;
    std::string picture_;
    bool emitting_ = true;
    Micros age_ = 0;        // since the last start
    Micros stoppedAt_ = 0;  // its age when it was stopped
};

}  // namespace engine
