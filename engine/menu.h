// Picture buttons, and a scrolling view that can hold them.
#pragma once

#include <functional>
#include <string>
#include <vector>

#include "engine/layer.h"
#include "engine/pictures.h"

namespace engine {

// Whether a touch that began at `start` and is at `now` still counts as a tap, not as a drag.
bool isTap(Point start, Point now);

// A group of buttons. A button is tapped when the finger goes down and up on it.
class Buttons {
public:
    void add(Node* button, std::function<void()> onTap) { buttons_.push_back({button, std::move(onTap)}); }
    bool press(Point at);                  // returns true if the finger came down on a button
    void cancel() { pressed_ = nullptr; }  // for example because a drag began
    void release(Point at);

private:
    struct Button {
        Node* node;
        std::function<void()> onTap;
    };
    std::vector<Button> buttons_;
    Node* pressed_ = nullptr;
};

class Menu : public Layer {
public:
    Sprite* addButton(const std::string& file, Point at, std::function<void()> onTap, int buttonTag = noTag);
    bool enabled = true;

    bool onTouchesBegan(Point at) override { return enabled && buttons_.press(at); }
    void onTouchesEnded(Point at) override { buttons_.release(at); }

private:
    Buttons buttons_;
};

// Shows a part of a larger content node and scrolls it by dragging. A drag that starts on a button does not tap it, and
// a tap does not stop an animated scroll.
class ScrollView : public Layer {
public:
    enum class Direction { horizontal, vertical };
    ScrollView(Size view, Size content, Direction direction);

    Node* content() const { return content_; }  // add scrolling nodes here; its origin is its lower left corner
    Sprite* addButton(const std::string& file, Point at, std::function<void()> onTap, int buttonTag = noTag);
    Sprite* addButton(Node* on, const std::string& file, Point at, std::function<void()> onTap);  // on the content
    void scrollToPercent(float percent, float seconds = 0);  // 0 is the left or upper end
    float percent() const;
    bool buttonsOn = true;

    Size size() const override { return view_; }
    bool clipsChildren() const override { return true; }
    bool onTouchesBegan(Point at) override;
    void onTouchesMoved(Point at) override;
    void onTouchesEnded(Point at) override;
    void advance(Micros step) override;

private:
    float range() const;          // the largest offset
    void scrollTo(float offset);  // from the left or upper end, clamped to the range

    Size view_;
    Size contentSize_;
    Direction direction_;
    Node* content_;
    Buttons buttons_;
    Point touchStart_;
    float offset_ = 0;
    float offsetAtDrag_ = 0;
    bool dragging_ = false;
    float glideFrom_ = 0;
    float glideTo_ = 0;
    Micros glideTime_ = 0;
    Micros glideLength_ = 0;  // of the animated scroll; 0 while none runs
};

}  // namespace engine
