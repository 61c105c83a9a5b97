/*
 * Turns touches into button taps and scrolling. A press remembers a button, and its callback runs
 * only if the finger is lifted on the same button. In a ScrollView a touch begins as a possible
 * tap and becomes a drag once it leaves the isTap distance, which gives up the button. Dragging,
 * gliding and jumping all go through scrollTo, which keeps the offset in range.
 */
#include "engine/menu.h"

#include <algorithm>
#include <cmath>
#include <utility>

#include "engine/director.h"

namespace engine {
namespace {

// A node is hidden as soon as one of its ancestors is.
bool shown(const Node* node) {
    for (; node; node = node->parent())
        if (!node->visible) return false;
    return true;
}

}  // namespace

// The limit is a fiftieth of the shorter side: 15.36 pixels on a screen of 1024 x 768.
bool isTap(Point start, Point now) {
    const Size screen = director().visibleSize();
    return std::hypot(now.x - start.x, now.y - start.y) < std::min(screen.width, screen.height) / 50;
}

bool Buttons::press(Point at) {
    pressed_ = nullptr;
    // Goes through all buttons without stopping, so where they overlap the one added last wins.
    for (const Button& button : buttons_)
        if (shown(button.node) && button.node->hit(at)) pressed_ = button.node;
    return pressed_ != nullptr;
}

void Buttons::release(Point at) {
    Node* released = std::exchange(pressed_, nullptr);
    if (!released || !released->hit(at)) return;
    const auto button = std::ranges::find(buttons_, released, &Button::node);
    const auto onTap = button->onTap;  // a copy, because the callback may add buttons
    onTap();
}

Sprite* Menu::addButton(const std::string& file, Point at, std::function<void()> onTap, int buttonTag) {
    Sprite* button = addSprite(file, at);
    button->tag = buttonTag;
    buttons_.add(button, std::move(onTap));
    return button;
}

ScrollView::ScrollView(Size view, Size content, Direction direction)
    : view_(view), contentSize_(content), direction_(direction), content_(add(std::make_unique<Node>())) {
    scrollTo(0);
}

Sprite* ScrollView::addButton(const std::string& file, Point at, std::function<void()> onTap, int buttonTag) {
    Sprite* button = addButton(content_, file, at, std::move(onTap));
    button->tag = buttonTag;
    return button;
}

Sprite* ScrollView::addButton(Node* on, const std::string& file, Point at, std::function<void()> onTap) {
    Sprite* button = on->addSprite(file, at);
    buttons_.add(button, std::move(onTap));
    return button;
}

float ScrollView::range() const {
    // 0 if the content fits into the view, which then cannot scroll.
    return std::max(0.0f, direction_ == Direction::horizontal ? contentSize_.width - view_.width
                                                              : contentSize_.height - view_.height);
}

// Offset 0 shows the left or top end. As y grows upwards, a view 100 high with content 300 high
// puts the content at y = -200 for offset 0 and at y = 0 for the largest offset, 200.
void ScrollView::scrollTo(float offset) {
    offset_ = std::clamp(offset, 0.0f, range());
    content_->position = direction_ == Direction::horizontal ? Point{-offset_, 0}
                                                             : Point{0, view_.height - contentSize_.height + offset_};
}

void ScrollView::scrollToPercent(float percent, float seconds) {
    // Starts from the current offset, so a new glide can replace a running one without a jump.
    glideFrom_ = offset_;
    glideTo_ = range() * std::clamp(percent, 0.0f, 100.0f) / 100;
    glideTime_ = 0;
    glideLength_ = micros(seconds);
    if (glideLength_ <= 0) scrollTo(glideTo_);
}

float ScrollView::percent() const { return range() > 0 ? offset_ / range() * 100 : 0; }

void ScrollView::advance(Micros step) {
    if (glideLength_ <= 0) return;
    // Limiting the time makes the last step land exactly on the target.
    glideTime_ = std::min(glideTime_ + step, glideLength_);
    const float left = 1 - static_cast<float>(glideTime_) / static_cast<float>(glideLength_);
    // Slows down towards the end: after half the time an eighth of the way is left, so a glide
    // from 0 to 200 is at 175.
    scrollTo(glideTo_ + (glideFrom_ - glideTo_) * left * left * left);
    if (glideTime_ == glideLength_) glideLength_ = 0;
}

bool ScrollView::onTouchesBegan(Point at) {
    if (!hit(at)) return false;
    touchStart_ = at;
    dragging_ = false;
    if (buttonsOn) buttons_.press(at);
    // Accepted even where there is no button, so that a drag can start anywhere in the view.
    return true;
}

void ScrollView::onTouchesMoved(Point at) {
    // Measured in the view's own space, so the content keeps up with the finger even if the view
    // is scaled. The tap test uses screen pixels.
    const Point moved = toLocal(at) - toLocal(touchStart_);
    const float along = direction_ == Direction::horizontal ? -moved.x : moved.y;
    if (!dragging_ && isTap(touchStart_, at)) return;
    if (!dragging_) {
        // Stays set until the next touch: returning to the starting point does not make it a tap
        // again.
        dragging_ = true;
        offsetAtDrag_ = offset_;
        glideLength_ = 0;
        buttons_.cancel();
    }
    // Adds the whole distance to the offset at the start of the drag, so limits reached on the way
    // don't shift the content against the finger.
    scrollTo(offsetAtDrag_ + along);
}

void ScrollView::onTouchesEnded(Point at) {
    if (buttonsOn && !dragging_) buttons_.release(at);
    buttons_.cancel();
}

}  // namespace engine
