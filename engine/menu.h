// Picture buttons: a menu on a screen, and a view of them that scrolls.
#pragma once

#include <functional>
#include <string>

#include "engine/layer.h"
#include "engine/pictures.h"

namespace engine {

// Its buttons fire when the finger is lifted over the button on which it came down.
class Menu : public Layer {
public:
    Sprite* addButton(const std::string& file, Point at, std::function<void()> onTap, int tag = noTag);
    bool enabled = true;

    bool onTouchesBegan(Point) override;
    void onTouchesEnded(Point) override;

private:
    struct Button {
        Sprite* sprite;
        std::function<void()> onTap;
    };
    std::vector<Button> buttons_;
    Sprite* pressed_ = nullptr;
};

// Shows a part of its larger content. A drag moves the content and is no tap on a button.
class ScrollView : public Layer {
public:
    enum class Direction { horizontal, vertical };
    ScrollView(Size view, Size content, Direction direction);

    Node* content() const { return content_; }  // what is added here scrolls
    Sprite* addButton(const std::string& file, Point at, std::function<void()> onTap, int tag = noTag);
    void scrollToPercent(float percent, float seconds);  // slows down towards its end; 0 is left or top
    float percent() const;
    bool buttonsOn = true;

    Size size() const override { return view_; }
    bool onTouchesBegan(Point) override;
    void onTouchesMoved(Point) override;
    void onTouchesEnded(Point) override;
    void advance(Micros) override;

private:
    struct Button {
        Sprite* sprite;
        std::function<void()> onTap;
    };
    void scrollTo(float offset);
    float range() const;

    Size view_;
    Size contentSize_;
    Direction direction_;
    Node* content_;
    std::vector<Button> buttons_;
    Sprite* pressed_ = nullptr;
    Point touchStart_;
    float offset_ = 0;
    float offsetAtTouch_ = 0;
    bool dragging_ = false;
    float glideFrom_ = 0, glideTo_ = 0;
    Micros glideTime_ = 0, glideLength_ = 0;
};

}  // namespace engine
