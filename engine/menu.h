// Picture buttons: a menu on a screen, and a view of them that scrolls.
#pragma once

#include <functional>
#include <string>
#include <vector>

#include "engine/layer.h"
#include "engine/pictures.h"

namespace engine {

// Buttons that fire when the finger is lifted over the one on which it came down.
class Buttons {
public:
    void add(Sprite* sprite, std::function<void()> onTap) { buttons_.push_back({sprite, std::move(onTap)}); }
    bool press(Point at);  // whether a button is under the finger
    void letGo() { pressed_ = nullptr; }
    void release(Point at);

private:
    struct Button {
        Sprite* sprite;
        std::function<void()> onTap;
    };
    std::vector<Button> buttons_;
    Sprite* pressed_ = nullptr;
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

// Shows a part of its larger content. A drag moves the content and is no tap on a button; a tap does not stop the
// content where it glides.
class ScrollView : public Layer {
public:
    enum class Direction { horizontal, vertical };
    ScrollView(Size view, Size content, Direction direction);

    Node* content() const { return content_; }  // what is added here scrolls; it counts from its lower left corner
    Sprite* addButton(const std::string& file, Point at, std::function<void()> onTap, int buttonTag = noTag);
    Sprite* addButton(Node* on, const std::string& file, Point at, std::function<void()> onTap);  // on the content
    void scrollToPercent(float percent, float seconds = 0);  // 0 is left or top; slows down towards its end
    float percent() const;
    bool buttonsOn = true;

    Size size() const override { return view_; }
    bool clipsChildren() const override { return true; }
    bool onTouchesBegan(Point at) override;
    void onTouchesMoved(Point at) override;
    void onTouchesEnded(Point at) override;
    void advance(Micros step) override;

private:
    float range() const;          // how far the content can move
    void scrollTo(float offset);  // from left or top, kept within the range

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
    Micros glideLength_ = 0;  // 0 while it does not glide
};

}  // namespace engine
